import { Injectable, inject } from '@angular/core';
import { DocumentRefService } from 'app/core/device/document-ref.service';

/** What a container's script puts into `window.tagContainers`, under its element's id. */
interface TagContainer {
  capture(event: string, element: EventTarget | null, record: object): void;
  reload(options: object): void;
  /** Opens the dialog in which the visitor chooses which cookies may be set. */
  showPrivacyCenter(): void;
}

/** A container's script and its place in the page. */
export interface ContainerScript {
  id: string;
  uri: string;
  node: 'head' | 'body';
}

declare global {
  interface Window {
    tagContainers?: Record<string, TagContainer | undefined>;
    /** Variables about the page and its visitor, which the containers read. */
    tc_vars: Record<string, unknown>;
  }
}

/**
 * Loads the external scripts that send the analytics. Calls made before a script has loaded wait for it. They are then made in order, each
 * with the variables that were set at the time of the call. If a script can't be loaded, its calls are dropped.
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
