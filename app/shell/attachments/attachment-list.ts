import { computed, inject, signal } from '@angular/core';
import { Store } from '@ngxs/store';
import { ChangeStickyBoxHiddenProperty, ShowStickyBox, type StickyBoxMessage } from 'app/core/feedback/sticky-box.actions';
import type { AttachmentLimits } from './attachment-limits';
import { AttachmentService, TOO_MANY_OF_TYPE, type DocumentType } from './attachment.service';

/** A chosen file; one that was sent before a reload of the page is known by its name alone. */
export interface Attachment<Type extends DocumentType = DocumentType> {
  documentType: Type;
  name: string;
  file?: File;
}

/** The files that a customer attaches to a request, checked as they are chosen. `ecl-attachments` shows them. */
export class AttachmentList<Type extends DocumentType = DocumentType> {
  private readonly service = inject(AttachmentService);
  private readonly store = inject(Store);

  private readonly held = signal<readonly Attachment<Type>[]>([]);
  private readonly waiting = signal<readonly Attachment<Type>[]>([]);
  private checked: Promise<unknown> = Promise.resolve();
  private readonly refused = new WeakSet<Attachment<Type>>();
  /** Another one for each request: what is still under way for the last one must not reach the next. */
  private request = {};

  readonly files = this.held.asReadonly();
  /** Photos that are being made smaller, and what was chosen after them. */
  readonly pending = this.waiting.asReadonly();
  readonly isEmpty = computed(() => !this.held().length && !this.waiting().length);

  constructor(private readonly limits: AttachmentLimits) {}

  /** Ends once all that was chosen is either here or refused, and tells whether all that is still awaited is here. */
  get settled(): Promise<boolean> {
    const awaited = this.waiting();
    return this.checked.then(() => !awaited.some((each) => this.refused.has(each)));
  }

  /** One file after the other, as each counts for the limits of the next. Why an earlier choice was refused is of no more use. */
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

/** The customer may change or delete the file before it is sent: its content as it was chosen is what goes. */
async function kept(outcome: File | StickyBoxMessage): Promise<File | StickyBoxMessage> {
  if (!(outcome instanceof File)) return outcome;
  const { name, type, lastModified } = outcome;
  return outcome.arrayBuffer().then(
    (content) => new File([content], name, { type, lastModified }),
    () => ({ text: 'app.attachments.unreadable', options: { name } }),
  );
}
