import { EnvironmentInjector, Injectable, InputSignal, Type, inject, reflectComponentType } from '@angular/core';
import { NavigationStart, Router } from '@angular/router';
import { Store } from '@ngxs/store';
import { type Later, later } from 'app/core/platform/later';
import { loadElements } from 'app/design-system/register-elements';
import type { TextModal } from 'app/shell/modals/text.modal';
import { innermostFocus } from '../device/innermost-focus';
import { codeLoader } from '../feedback/code-loader';
import { ModalOpened } from './modal.actions';

const createModal = later(() => import('./create-modal').then((m) => m.createModal));

/** The values of a modal's inputs. */
type InputsOf<Modal> = {
  [Name in keyof Modal as Modal[Name] extends InputSignal<unknown> ? Name : never]?: Modal[Name] extends InputSignal<infer Value>
    ? Value
    : never;
};

interface ModalOptions {
  /** False: a tap beside the modal leaves it open. Escape and the phone's back button close it all the same. */
  closesOnTapBeside?: boolean;
  /** More room on large windows. */
  isWide?: boolean;
  /** It opens by itself: what the customer has just asked for still comes. */
  isUnasked?: boolean;
}

/** How a modal was closed: "close" without an answer, else the role and data that the modal gave. */
export interface ModalClosing {
  role?: string;
  data?: unknown;
}

/**
 * Opens modals, whose code comes with the first opening, and tells how they were closed:
 * `const { role } = await this.modals.open(later(() => import('./x.modal').then((m) => m.XModal)), { amount: 3 })`.
 * A modal has `ecl-modal` at its root and closes itself by `inject(IonModalToken).dismiss(data, role)`.
 */
@Injectable({ providedIn: 'root' })
export class ModalService {
  private readonly injector = inject(EnvironmentInjector);
  private readonly router = inject(Router);
  private readonly store = inject(Store);
  private readonly loadCode = codeLoader();
  /** What is on screen or on its way there. */
  private readonly opened = new Set<string>();
  /** Asked for, and not on screen yet. */
  private readonly awaited = new Set<AbortController>();

  /**
   * At a second tap, the same modal doesn't open again: the repeat counts as closed without an answer. So does another one that was asked
   * for while nothing was on screen yet.
   */
  async open<Modal>(load: () => Promise<Type<Modal>>, inputs: InputsOf<Modal> = {}, options: ModalOptions = {}): Promise<ModalClosing> {
    // What a modal shows belongs to the page under it: after a logout, nobody may read on.
    const page = new AbortController();
    this.awaited.add(page);
    const navigation = this.router.events.subscribe((event) => event instanceof NavigationStart && page.abort());
    // An open menu would keep the focus.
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

  /** Fetches a modal's code ahead, for a tap where there may be no network. */
  prefetch(load: Later<unknown>): void {
    void Promise.all([createModal.ahead(), load.ahead()]);
    loadElements('lx-link-with-icon', 'lx-primary-button');
  }

  /** A title, some paragraphs and up to two buttons: `openText({ title: 'a.title', paragraphs: ['a.text'] })`. */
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
    { closesOnTapBeside = true }: ModalOptions,
  ): Promise<ModalClosing> {
    const modal = await created;
    if (page.aborted) {
      modal.remove();
      return { role: 'close' };
    }
    page.onabort = () => void modal.dismiss(undefined, 'close');
    if (!closesOnTapBeside) modal.addEventListener('ionBackdropTap', (tap) => tap.stopImmediatePropagation(), { capture: true });
    const openedFrom = innermostFocus();
    await modal.present();
    const { data, role } = await modal.onDidDismiss();
    // Ionic would focus the first button of the element that has drawn this one.
    if (!page.aborted && openedFrom?.isConnected) openedFrom.focus();
    return { data, role: role === 'backdrop' ? 'close' : role };
  }
}
