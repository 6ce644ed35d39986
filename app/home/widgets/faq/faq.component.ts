/*
 * Shows the questions, search results and filter chips held in `FaqState`, which it reads as
 * signals. Control goes back in two ways: a tapped chip is dispatched to the store from here,
 * while a search is only emitted, and the page around this component has to start it. The new
 * state then returns through the same signals.
 */
import { CUSTOM_ELEMENTS_SCHEMA, Component, computed, inject, input, output } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { Store } from '@ngxs/store';
import { DeviceService } from 'app/core/device/device.service';
import { innermostFocus } from 'app/core/device/innermost-focus';
import { translator } from 'app/core/i18n/translator';
import { ActionDirective } from 'app/design-system/action.directive';
import { AccordionRowComponent } from 'app/shell/blocks/accordion/accordion-row.component';
import { AccordionGroupDirective } from 'app/shell/blocks/accordion/accordion.directives';
import { StateBoxComponent } from 'app/shell/blocks/state-box/state-box.component';
import { FaqFilterID, FaqSelectFilter } from '../../state/faq.actions';
import { FaqState } from '../../state/faq.state';
import { FaqQuestionsComponent } from './faq-questions.component';

/**
 * Search and filters for the questions and answers. Content inside the element is shown below the questions, unless they have failed to
 * load.
 */
@Component({
  selector: 'ecl-faq',
  imports: [AccordionGroupDirective, AccordionRowComponent, ActionDirective, FaqQuestionsComponent, StateBoxComponent, TranslatePipe],
  schemas: [CUSTOM_ELEMENTS_SCHEMA],
  styleUrl: './faq.component.scss',
  templateUrl: './faq.component.html',
})
export class FaqComponent {
  /** Prefix that keeps ids unique while another FAQ page is still in the document. */
  readonly idPrefix = input.required<string>();
  /** Analytics key of the search button. */
  readonly searchTracking = input.required<string>();
  /**
   * Emits the search text, which may be empty. No search action is dispatched here, as the state
   * has a separate one for each FAQ page.
   */
  readonly searched = output<string>();

  private readonly device = inject(DeviceService);
  private readonly store = inject(Store);
  private readonly text = translator();

  /**
   * Templates can reach only members of the class, so the constant is exposed here.
   */
  protected readonly Filter = FaqFilterID;
  protected readonly isOnError = this.store.selectSignal(FaqState.isOnError);
  protected readonly selectedFilterId = this.store.selectSignal(FaqState.selectedFilterId);
  protected readonly categories = this.store.selectSignal(FaqState.categories);
  protected readonly top5 = this.store.selectSignal(FaqState.top5);
  protected readonly searchStatus = this.store.selectSignal(FaqState.searchStatus);
  protected readonly results = this.store.selectSignal(FaqState.searchResult);
  private readonly filterButtons = this.store.selectSignal(FaqState.filterButtons);
  /**
   * Adds a label to each chip by its id, so 'TOP5' uses the key 'faq.filters.TOP5'. A new filter
   * id needs a translation under the same prefix.
   */
  protected readonly filters = computed(() =>
    this.filterButtons().map((button) => ({ ...button, text: this.text(`faq.filters.${button.id}`) })),
  );

  protected searchByKey(text = ''): void {
    this.searched.emit(text);
    // Closes the phone's keyboard, which would cover the answers.
    if (this.device.isMobile()) innermostFocus()?.blur();
  }

  /**
   * The data come in the `detail` of a custom event. An event without it is ignored, so a plain
   * DOM event with the same name does nothing. `active` is passed on unchanged, because the state
   * uses it to recognise a repeated tap, which isn't tracked.
   */
  protected selectFilter({ detail }: Event & { detail?: { filter: FaqSelectFilter['payload'] } }): void {
    if (detail) this.store.dispatch(new FaqSelectFilter({ id: detail.filter.id, active: detail.filter.active }));
  }
}
