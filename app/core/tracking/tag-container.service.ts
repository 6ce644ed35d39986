import { Injectable, inject } from '@angular/core';
import { DocumentRefService } from 'app/core/device/document-ref.service';

/** What a container's script puts under its element's id in `window.tagContainers`. */
interface TagContainer {
  capture(event: string, element: EventTarget | null, record: object): void;
  reload(options: object): void;
  /** Lets the visitor choose which cookies may be set. */
  showPrivacyCenter(): void;
}

/** A container's script, and where it goes in the page. */
export interface ContainerScript {
  id: string;
  uri: string;
  node: 'head' | 'body';
}

declare global {
  interface Window {
    tagContainers?: Record<string, TagContainer | undefined>;
    /** What the containers know of the page and its visitor. */
    tc_vars: Record<string, unknown>;
  }
}

/**
 * The outside scripts that carry the analytics. What is asked of one before it has loaded waits, in order and with the variables of its
 * moment; a script that can't be had is never missed.
 */
@Injectable({ providedIn: 'root' })
export class TagContainerService {
  private readonly document = inject(DocumentRefService).document;
  private readonly containers: Promise<TagContainer | undefined>[] = [];

  addContainer({ id, uri, node }: ContainerScript): void {
    const script = Object.assign(this.document.createElement('script'), { id, src: uri });
    this.containers.push(
      new Promise((resolve) => {
        script.onload = script.onerror = () => resolve(window.tagContainers?.[id]);
      }),
    );
    this.document[node].append(script);
  }

  clearVariables(): void {
    window.tc_vars = {};
  }

  setVariables(variables: object): void {
    Object.assign(window.tc_vars, variables);
  }

  captureEvent(event: string, element: EventTarget | null, record: object): void {
    this.ask((container) => container.capture(event, element, record));
  }

  reload(options: object): void {
    this.ask((container) => container.reload(options));
  }

  showPrivacyCenter(): void {
    void this.containers[0]?.then((container) => container?.showPrivacyCenter());
  }

  private ask(question: (container: TagContainer) => void): void {
    const variables = { ...window.tc_vars };
    for (const container of this.containers) {
      void container.then((script) => {
        const current = window.tc_vars;
        window.tc_vars = variables;
        try {
          if (script) question(script);
        } finally {
          window.tc_vars = current;
        }
      });
    }
  }
}
