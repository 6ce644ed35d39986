/*
 * Supplies the frame around the steps of the update with its title, the list of steps, the texts
 * for leaving and the tracking keys. It holds no answers and no navigation logic itself.
 */
import { Component } from '@angular/core';
import { COLLECTION_STEPS } from 'app/data-collection/rules/collection-steps';
import { FunnelFrameComponent } from 'app/shell/frames/funnel-frame/funnel-frame.component';

/** The update of the regulatory customer file, in five steps. */
@Component({
  selector: 'ecl-lcbft-data-collection-form-page',
  imports: [FunnelFrameComponent],
  template: `
    <ecl-funnel-frame
      header="lcbftDataCollection.form.page.title"
      [hasLogoBack]="true"
      [steps]="steps"
      [exit]="exit"
      [tracking]="tracking"
    />
  `,
})
export class LcbftCollectionFormPage {
  /**
   * `Object.values` keeps the order in which the steps are declared, so moving an entry in
   * `COLLECTION_STEPS` changes the order given to the frame.
   */
  protected readonly steps = Object.values(COLLECTION_STEPS);
  protected readonly exit = {
    title: 'lcbftDataCollection.form.cancel.modal.title',
    message: 'lcbftDataCollection.form.cancel.modal.content',
    stay: 'lcbftDataCollection.form.cancel.modal.back',
    leave: 'lcbftDataCollection.form.cancel.modal.cancel',
  };
  /**
   * `{step}` is passed on literally, as these are ordinary strings and not template literals.
   */
  protected readonly tracking = {
    back: 'lcbftDataCollection.{step}.click.back',
    cancel: 'lcbftDataCollection.{step}.click.cancel',
  };
}
