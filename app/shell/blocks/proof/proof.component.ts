import { Component, inject, input } from '@angular/core';
import { toSignal } from '@angular/core/rxjs-interop';
import { NavigationEnd, Router } from '@angular/router';
import { TranslatePipe } from '@ngx-translate/core';
import { filter, map, startWith } from 'rxjs';
import { CalendarDate } from 'app/core/formats/calendar-date';
import { WayBackService } from 'app/shell/way-back.service';

/** What makes the end of a request a proof, on paper too: its contract, if it is about one, and the day on which it was sent. */
@Component({
  selector: 'ecl-proof',
  imports: [TranslatePipe],
  styles: `
    :host {
      display: block;
      margin-top: 0.8rem;
      color: var(--color-grey-800);
      font-size: var(--typescale-medium-description-font-size);
      line-height: var(--typescale-medium-description-line-height);
    }
  `,
  template: `
    @if (sentAt(); as moment) {
      @if (contract(); as contract) {
        <p>{{ 'app.proof.contract' | translate: { name: contract.libelle1Contrat ?? '', number: contract.numero } }}</p>
      }
      <p>{{ 'app.proof.date' | translate: { date: dayOf(moment) } }}</p>
    }
  `,
})
export class ProofComponent {
  readonly contract = input<{ libelle1Contrat?: string; numero: string }>();

  private readonly router = inject(Router);
  private readonly wayBack = inject(WayBackService);
  private readonly address = this.router.url;

  /** The page that was left after one request may come back for the next. */
  protected readonly sentAt = toSignal(
    this.router.events.pipe(
      filter((event) => event instanceof NavigationEnd),
      startWith(undefined),
      map(() => this.wayBack.sentAt(this.address)),
    ),
  );

  protected readonly dayOf = (moment: number) => CalendarDate.at(new Date(moment)).format('DD MMMM YYYY');
}
