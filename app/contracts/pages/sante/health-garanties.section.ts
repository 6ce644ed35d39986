/*
 * Wraps the list of guarantees as a section of the health contract page, without any logic.
 */
import { Component } from '@angular/core';
import { HealthGuarantiesListComponent } from './health-guaranties-list.component';

@Component({
  selector: 'ecl-health-garanties-section',
  imports: [HealthGuarantiesListComponent],
  template: `<ecl-health-guaranties-list />`,
})
export class HealthGarantiesSectionComponent {}
