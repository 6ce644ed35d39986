/*
 * Keeps the control of a file question in step with a list of attachments. The control's value
 * fills the list in `ngOnInit()`. When the list's files change, an effect calls `answer()`, which
 * writes them back to the control, and `AskedFormQuestion` hands them over from there.
 * `ngOnInit()` also replaces the question's `settle()`, so that the questionnaire waits for the
 * list before it hands over the answers.
 */
import { CUSTOM_ELEMENTS_SCHEMA, Component, OnInit, computed, effect, inject, input, untracked } from '@angular/core';
import { toObservable, toSignal } from '@angular/core/rxjs-interop';
import { TranslatePipe } from '@ngx-translate/core';
import { Store } from '@ngxs/store';
import { startWith, switchMap } from 'rxjs';
import { translator } from 'app/core/i18n/translator';
import { start } from 'app/core/state/start';
import { AddFilesComponent } from 'app/shell/attachments/add-files.component';
import { formLimits } from 'app/shell/attachments/attachment-limits';
import { AttachmentList } from 'app/shell/attachments/attachment-list';
import { AttachmentsComponent } from 'app/shell/attachments/attachments.component';
import { QuestionInputType } from '../../rules/question-input-type';
import { FileInputGetIvoDocumentDownloadUrls } from '../../state/fast.actions';
import * as FastSelectors from '../../state/fast.selectors';
import type { AskedFormQuestion } from './asked-question';

/** A document type without a label, as the question already tells what the documents are. */
const DOCUMENT = { type: 0, label: '' };

/** A question that is answered with one or several files. Some questions require a paper form, which can be downloaded here. */
@Component({
  selector: 'ecl-file-question',
  imports: [AddFilesComponent, AttachmentsComponent, TranslatePipe],
  schemas: [CUSTOM_ELEMENTS_SCHEMA],
  host: { role: 'group', '[attr.aria-label]': 'question().libelle' },
  styleUrl: './file-question.component.scss',
  templateUrl: './file-question.component.html',
})
export class FileQuestionComponent implements OnInit {
  private readonly store = inject(Store);
  private readonly text = translator();

  readonly asked = input.required<AskedFormQuestion>();

  /**
   * The size limit is read once, as a snapshot: a limit that changes later doesn't reach this
   * list.
   */
  protected readonly list = new AttachmentList(formLimits(this.store.selectSnapshot(FastSelectors.currentFormAttachmentSizeLimit)));
  protected readonly question = computed(() => this.asked().question());
  protected readonly isMultiple = computed(() => this.question().typeReponse === QuestionInputType.MultipleFiles);
  /** Suffix of the translation keys if several files are allowed. */
  protected readonly plural = computed(() => (this.isMultiple() ? '.plural' : ''));
  /**
   * The inner call returns a signal for the current `lienFichier`, and the last pair of brackets
   * reads it, so the value follows both the link and the state.
   */
  protected readonly paperForm = computed(() => this.store.selectSignal(FastSelectors.ivoDocument(this.question().lienFichier))());

  private readonly changes = toSignal(toObservable(this.asked).pipe(switchMap(({ control }) => control.events.pipe(startWith(null)))));
  protected readonly messages = computed((): string[] => {
    // The state of a control isn't a signal. Reading its events here makes the messages follow
    // when the control is touched, changed or validated.
    this.changes();
    const { control, checks } = this.asked();
    const failed = control.touched || control.dirty ? checks().filter(({ error }) => control.hasError(error)) : [];
    return failed.map(({ message, values }) => this.text(message, values));
  });

  constructor() {
    effect(() => {
      if (this.question().lienFichier) untracked(() => start(this.store, new FileInputGetIvoDocumentDownloadUrls()));
    });
    effect(() => {
      // Read only to make the effect depend on the list. `answer()` runs untracked, so the signals
      // it reads don't trigger the effect as well.
      this.list.files();
      untracked(() => this.answer());
    });
  }

  ngOnInit(): void {
    this.asked().settle = async () => {
      const isWhole = await this.list.settled;
      // The effect may not have run yet for the latest files, so the control is updated here,
      // before the questionnaire hands over the answers.
      this.answer();
      return isWhole;
    };
    this.list.restart(this.given().map((file) => ({ documentType: DOCUMENT, name: file.name, file })));
  }

  protected add(files: File[]): void {
    this.list.add(files, DOCUMENT);
  }

  private given(): readonly File[] {
    // An unanswered question holds an empty string, which counts as no files.
    return (this.asked().control.value || []) as readonly File[];
  }

  private answer(): void {
    const files = this.list.files().flatMap(({ file }) => file ?? []);
    const given = this.given();
    // Compares the files by identity and order. Without this check, an unchanged list would mark
    // the control as dirty and be sent again. If b is removed from [a, b], the lengths 1 and 2
    // differ, so [a] is set.
    if (files.length === given.length && files.every((file, at) => file === given[at])) return;
    const { control } = this.asked();
    control.markAsDirty();
    control.setValue(files);
  }
}
