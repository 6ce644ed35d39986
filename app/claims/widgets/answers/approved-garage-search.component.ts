/*
 * Shows a garage locator and writes the chosen garage, or the refusal of one, into the questions
 * that follow. These questions are also the memory of the component: the refusal is read back from
 * them at the start, and the known garage once the widget reports itself. Choosing and declining
 * both fill in the answers first and then post the survey, so that the engine receives them.
 */
import { CUSTOM_ELEMENTS_SCHEMA, Component, ElementRef, OnInit, computed, signal, viewChild } from '@angular/core';
import { GarageLocatorComponent, GarageWidget } from 'app/contracts/widgets/garage-locator/garage-locator.component';
import { translator } from 'app/core/i18n/translator';
import { ActionDirective } from 'app/design-system/action.directive';
import { buildListItemWithUrl } from 'app/design-system/list-item-helper';
import { AnswerControl } from './asked-question';
import { ANSWERS_WITHOUT_GARAGE, Garage, NON_APPROVED_GARAGE_LABEL, answersOf } from './garage';

/** Searches for an approved garage and answers the next nine questions with its data. The customer can also decline an approved garage. */
@Component({
  selector: 'ecl-approved-garage-search',
  imports: [ActionDirective, GarageLocatorComponent],
  schemas: [CUSTOM_ELEMENTS_SCHEMA],
  styleUrls: ['./heading.scss', './garage-search.scss'],
  template: `
    <h2>{{ words().libelle }}</h2>
    @if (isSearching()) {
      <div class="locator"><ecl-assercar widgetVersion="COMPLET" (widgetOutput)="follow($event.widget)" /></div>
    } @else {
      <lx-primary-button secondary eclAction="claims.auto.garage.button.search" (buttonClicked)="isSearching.set(true)" />
    }
    <div #consent class="consent">
      <lx-checkbox-rectangular-error-handling
        [arrayText]="consentText"
        [black]="true"
        [checked]="isDeclined()"
        (onChange)="decline($event.detail)"
      />
    </div>
  `,
})
export class ApprovedGarageSearchComponent extends AnswerControl implements OnInit {
  private readonly consent = viewChild.required<ElementRef<HTMLElement>>('consent');
  /**
   * The order matters: the first question holds the garage's id, the second the label that marks a
   * refusal.
   */
  private readonly about = computed(() => this.survey.after(this.asked(), ANSWERS_WITHOUT_GARAGE.length));
  private widget?: GarageWidget;

  protected readonly consentText = [buildListItemWithUrl(translator()('claims.auto.garage.unselect.text'), '', false)];
  protected readonly isDeclined = signal(false);
  protected readonly isSearching = signal(true);

  ngOnInit(): void {
    // Read here and not in the constructor, as a required input has no value before
    // initialization.
    const isDeclined = this.about()[1]?.control.value === NON_APPROVED_GARAGE_LABEL;
    this.isDeclined.set(isDeclined);
    this.isSearching.set(!isDeclined);
  }

  protected follow(widget: GarageWidget): void {
    this.widget = widget;
    // Registered before the known garage is displayed, so no selection is missed. `choose` ignores
    // the garage that is already the answer.
    widget.on(widget.SELECT_POI_EVENT, (_, garage) => void this.choose(garage as Garage));
    const known = this.about()[0]?.control.value;
    if (known) widget.displayPoi(String(known), { displayProximityPois: true });
  }

  protected async decline(isDeclined: boolean): Promise<void> {
    this.isDeclined.set(isDeclined);
    this.isSearching.set(!isDeclined);
    // The empty list clears all these answers. Taking back the refusal sends nothing yet; the next
    // choice does.
    this.answer(isDeclined ? ANSWERS_WITHOUT_GARAGE : []);
    if (!isDeclined) return;
    // The locator leaves the page when the search closes, so the reference is dropped, and
    // `follow` receives another widget after reopening. There is none if the customer had already
    // declined at the start.
    this.widget?.clearSelection();
    this.widget = undefined;
    await this.survey.post(undefined, true);
  }

  private async choose(garage: Garage): Promise<void> {
    if (garage.id === this.about()[0]?.control.value) return;
    this.answer(answersOf(garage));
    this.isDeclined.set(false);
    // Scrolls only after a reply of the engine, not after a failed request.
    if (await this.survey.post()) this.consent().nativeElement.scrollIntoView({ behavior: 'smooth' });
  }

  private answer(answers: readonly string[]): void {
    // Questions beyond the end of the list get an empty text, so nothing of a former garage
    // remains.
    this.about().forEach(({ control }, at) => control.setValue(answers[at] ?? ''));
  }
}
