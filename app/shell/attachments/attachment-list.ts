import { computed, inject, signal } from '@angular/core';
import { Store } from '@ngxs/store';
import { ChangeStickyBoxHiddenProperty, ShowStickyBox, type StickyBoxMessage } from 'app/core/feedback/sticky-box.actions';
import type { AttachmentLimits } from './attachment-limits';
import { AttachmentService, TOO_MANY_OF_TYPE, type DocumentType } from './attachment.service';

/** A chosen file. Its content is missing if it was sent before a reload of the page. */
export interface Attachment<Type extends DocumentType = DocumentType> {
  documentType: Type;
  name: string;
  file?: File;
}

/** The files that a customer attaches to a request. They are checked when they are chosen. `ecl-attachments` shows them. */
export class AttachmentList<Type extends DocumentType = DocumentType> {
  private readonly service = inject(AttachmentService);
  private readonly store = inject(Store);

  private readonly held = signal<readonly Attachment<Type>[]>([]);
  private readonly waiting = signal<readonly Attachment<Type>[]>([]);
  private checked: Promise<unknown> = Promise.resolve();
  private readonly refused = new WeakSet<Attachment<Type>>();
  /**
   * Identifies the current request, and is replaced for each new one: a file that is still being checked for the previous request must not
   * be added to the next.
   */
  private request = {};

  readonly files = this.held.asReadonly();
  /** Files that are still being checked: photos that are being made smaller, and files chosen after them. */
  readonly pending = this.waiting.asReadonly();
  readonly isEmpty = computed(() => !this.held().length && !this.waiting().length);

  constructor(private readonly limits: AttachmentLimits) {}

  /** Waits until all chosen files are accepted or refused. Resolves to false if one that was still being checked is refused. */
  get settled(): Promise<boolean> {
    const awaited = this.waiting();
    return this.checked.then(() => !awaited.some((each) => this.refused.has(each)));
  }

  /** Adds the files one after the other, as each counts for the limits of the next. Hides the message about an earlier refusal. */
  add(files: readonly File[], documentType: Type): void {
    if (files.length) this.store.dispatch(new ChangeStickyBoxHiddenProperty(true));
    const { request } = this;
    const chosen = files.map((file) => ({ documentType, name: file.name, file }));
    this.waiting.update((all) => [...all, ...chosen]);
    for (const each of chosen) this.checked = this.checked.then(() => this.take(each, request));
  }

  remove(attachment: Attachment<Type>): void {
    this.held.update((all) => all.filter((each) => each !== attachment));
  }

  /** Begins another request, with the files that it has already. */
  restart(files: readonly Attachment<Type>[] = []): void {
    this.request = {};
    this.held.set(files);
    this.waiting.set([]);
  }

  private async take(chosen: Attachment<Type> & { file: File }, request: object): Promise<void> {
    if (request !== this.request) return;
    const { documentType, file } = chosen;
    const attached = this.held().map((each) => ({ documentType: each.documentType, file: each.file ?? new File([], each.name) }));
    const outcome = await this.service.check(file, documentType, attached, this.limits).then(kept);
    if (request !== this.request) return;
    this.waiting.update((all) => all.filter((each) => each !== chosen));
    if (outcome instanceof File) return this.held.update((all) => [...all, { ...chosen, file: outcome }]);
    this.refused.add(chosen);
    const timer = outcome.text === TOO_MANY_OF_TYPE ? this.limits.tooManyShownMs : undefined;
    this.store.dispatch(new ShowStickyBox(outcome, timer ? { timer } : undefined));
  }
}

/**
 * Copies the content of an accepted file, as the customer may change or delete the file before it is sent. Returns the message of a refusal
 * unchanged.
 */
async function kept(outcome: File | StickyBoxMessage): Promise<File | StickyBoxMessage> {
  if (!(outcome instanceof File)) return outcome;
  const { name, type, lastModified } = outcome;
  return outcome.arrayBuffer().then(
    (content) => new File([content], name, { type, lastModified }),
    () => ({ text: 'app.attachments.unreadable', options: { name } }),
  );
}
