import { EnvironmentInjector, Injectable, InputSignal, Type, inject, reflectComponentType } from '@angular/core';
import { NavigationStart, Router } from '@angular/router';
import { Store } from '@ngxs/store';
import { type Later, later } from 'app/core/platform/later';
import { loadElements } from 'app/design-system/register-elements';
import type { TextModal } from 'app/shell/modals/text.modal';
import { innermostFocus } from '../device/innermost-focus';
import { codeLoader } from '../feedback/code-loader';
import { PauseLoader } from '../feedback/loader.actions';
import { ModalOpened } from './modal.actions';

const createModal = later(() => import('./create-modal').then((m) => m.createModal));

/** The values of a modal's inputs. */
type InputsOf<Modal> = {
  [Name in keyof Modal as Modal[Name] extends InputSignal<unknown> ? Name : never]?: Modal[Name] extends InputSignal<infer Value>
    ? Value
    : never;
};

interface ModalOptions {
  /** If false, a tap beside the modal doesn't close it. Escape and the phone's back button still do. */
  closesOnTapBeside?: boolean;
  /** Makes the modal wider on large windows. */
  isWide?: boolean;
  /** Set for a modal that opens by itself: it doesn't cancel one that the customer has just asked for. */
  isUnasked?: boolean;
  /** Hides the loader while the modal is open: for a question within a longer operation, which the loader would cover. */
  pausesLoader?: boolean;
}

/** How a modal was closed: the role and data that it gave, or the role "close" if there is no answer. */
export interface ModalClosing {
  role?: string;
  data?: unknown;
}

/**
 * Opens modals, whose code is lazy-loaded, and returns how they were closed:
 * `const { role } = await this.modals.open(later(() => import('./x.modal').then((m) => m.XModal)), { amount: 3 })`.
 * A modal has `ecl-modal` as its root and closes itself by `inject(IonModalToken).dismiss(data, role)`.
 */
@Injectable({ providedIn: 'root' })
export class ModalService {
  private readonly injector = inject(EnvironmentInjector);
  private readonly router = inject(Router);
  private readonly store = inject(Store);
  private readonly loadCode = codeLoader();
  /** Modals that are on screen or about to open, by selector and inputs. */
  private readonly opened = new Set<string>();
  /** Modals that were requested and aren't on screen yet. */
  private readonly awaited = new Set<AbortController>();

  /**
   * Opens a modal. The same one doesn't open twice, for example after a second tap. Of several modals that the customer requests at the
   * same time, only the one whose code is loaded first opens. The others count as closed without an answer.
   */
  async open<Modal>(load: () => Promise<Type<Modal>>, inputs: InputsOf<Modal> = {}, options: ModalOptions = {}): Promise<ModalClosing> {
    // A modal belongs to the page under it, so a navigation closes it: after a logout, its content must not be visible.
    const page = new AbortController();
    this.awaited.add(page);
    const navigation = this.router.events.subscribe((event) => event instanceof NavigationStart && page.abort());
    // Closes an open menu, which would keep the focus.
    this.store.dispatch(new ModalOpened());
    try {
      const code = await this.loadCode(() => Promise.all([createModal(), load()]));
      if (!code || page.signal.aborted) return { role: 'close' };
      const [create, component] = code;
      const content = `${reflectComponentType(component)!.selector} ${JSON.stringify(inputs)}`;
      if (this.opened.has(content)) return { role: 'close' };
      this.opened.add(content);
      if (!options.isUnasked) for (const other of this.awaited) if (other !== page) other.abort();
      const created = create(this.injector, {
        component,
        componentProps: inputs,
        cssClass: ['modal-window', options.isWide ? 'modal-window--wide' : ''],
        animated: !matchMedia('(prefers-reduced-motion: reduce)').matches,
      }).finally(() => this.awaited.delete(page));
      return await this.show(created, page.signal, options).finally(() => this.opened.delete(content));
    } finally {
      navigation.unsubscribe();
      this.awaited.delete(page);
    }
  }

  /** Preloads a modal's code, in case the device is offline when the modal is opened. */
  prefetch(load: Later<unknown>): void {
    void Promise.all([createModal.ahead(), load.ahead()]);
    loadElements('lx-link-with-icon', 'lx-primary-button');
  }

  /** Opens a modal with a title, some paragraphs and buttons: `openText({ title: 'a.title', paragraphs: ['a.text'] })`. */
  openText(texts: InputsOf<TextModal>, options?: ModalOptions): Promise<ModalClosing> {
    return this.open(
      later(() => import('app/shell/modals/text.modal').then((m) => m.TextModal)),
      texts,
      options,
    );
  }

  private async show(
    created: Promise<HTMLIonModalElement>,
    page: AbortSignal,
    { closesOnTapBeside = true, pausesLoader }: ModalOptions,
  ): Promise<ModalClosing> {
    const modal = await created;
    if (page.aborted) {
      modal.remove();
      return { role: 'close' };
    }
    page.onabort = () => void modal.dismiss(undefined, 'close');
    if (!closesOnTapBeside) modal.addEventListener('ionBackdropTap', (tap) => tap.stopImmediatePropagation(), { capture: true });
    const openedFrom = innermostFocus();
    if (pausesLoader) this.store.dispatch(new PauseLoader(true));
    await modal.present();
    const { data, role } = await modal.onDidDismiss();
    if (pausesLoader) this.store.dispatch(new PauseLoader(false));
    // Moves the focus back to where it was. If that is inside a custom element, Ionic would move it to the first button there.
    if (!page.aborted && openedFrom?.isConnected) openedFrom.focus();
    return { data, role: role === 'backdrop' ? 'close' : role };
  }
}
