/*
 * Loads the details of one legal-protection claim and derives the page's lists from them. The id
 * in the route selects two signals, the claim itself and its detail. Once the claim is in the
 * store, an effect requests the detail, and the computed lists, empty until then, fill when it
 * arrives. A download goes back to the store as an action, built from the claim and the pressed
 * row.
 */
import { CUSTOM_ELEMENTS_SCHEMA, Component, computed, effect, inject, untracked } from '@angular/core';
import { ActivatedRoute } from '@angular/router';
import { Store } from '@ngxs/store';
import type { ClaimContactPerson, ClaimContactRole, JuridicProtectionAction } from 'app/claims/api/claim-records';
import { GetJuridicProtectionClaimDetailForDetailPage } from 'app/claims/state/claims.actions';
import * as ClaimsSelectors from 'app/claims/state/claims.selectors';
import { ClaimFactsComponent } from 'app/claims/widgets/claim-facts/claim-facts.component';
import { shortDate } from 'app/core/formats/calendar-date';
import { ClaimDetailJuridicProtectionPageDownloadDocument } from 'app/documents/state/documents.actions';
import { InfoLinesComponent, whenSet } from 'app/shell/blocks/info-lines/info-lines.component';
import { SectionComponent } from 'app/shell/blocks/section/section.component';
import { SCREEN_IMPORTS } from 'app/shell/screen-imports';

/** The people shown on the page, in this order. Others involved in the dispute aren't shown. */
const ROLES: [role: ClaimContactRole, label: string][] = [
  ['gestionnaire', 'claims.juridic.protection.contact.manager'],
  ['avocatAssure', 'claims.juridic.protection.insured.lawyer'],
  ['avocatPostulant', 'claims.juridic.protection.applicant.lawyer'],
  ['avocatTiers', 'claims.juridic.protection.third.party.lawyer'],
  ['avocatCassation', 'claims.juridic.protection.cassation.lawyer'],
  ['expert1', 'claims.juridic.protection.expert1'],
  ['expert2', 'claims.juridic.protection.expert2'],
];

/**
 * The name is joined from the parts that are set: with `prenom` missing and `nom` 'Roy', `filter`
 * leaves 'Roy' without a leading blank.
 */
const linesOf = (label: string, { prenom, nom, telephone, fax, courriel }: ClaimContactPerson) => [
  { label, value: [prenom, nom].filter(Boolean).join(' '), icon: 'products/e12-man-agent' },
  { label: 'claims.juridic.protection.contact.phone', value: whenSet(telephone), icon: 'products/g12-phone' },
  { label: 'claims.juridic.protection.contact.fax', value: whenSet(fax), icon: 'f64-printer' },
  { label: 'claims.juridic.protection.contact.email', value: whenSet(courriel), icon: 'f05-envelope' },
];

/** Shows a claim on a legal-protection contract: payments, documents and contacts. */
@Component({
  selector: 'ecl-claim-detail-juridic-protection',
  imports: [ClaimFactsComponent, InfoLinesComponent, SCREEN_IMPORTS, SectionComponent],
  schemas: [CUSTOM_ELEMENTS_SCHEMA],
  templateUrl: './claim-juridic-protection.page.html',
})
export class ClaimJuridicProtectionDetailPage {
  private readonly store = inject(Store);
  /**
   * Read once from the snapshot, and declared before the two selectors below, which are built with
   * it.
   */
  private readonly id = inject(ActivatedRoute).snapshot.paramMap.get('claimId') ?? '';
  private readonly detail = this.store.selectSignal(ClaimsSelectors.juridicProtectionClaim(this.id));

  protected readonly claim = this.store.selectSignal(ClaimsSelectors.claimById(this.id));
  protected readonly payments = computed(() => this.detail()?.reglementsEPJ ?? []);
  /**
   * Actions without a file and confidential ones are left out here, and `download` relies on the
   * former.
   */
  protected readonly documents = computed(() =>
    (this.detail()?.actionsEPJ ?? []).filter(({ document, confidentielle }) => document && !confidentielle),
  );
  protected readonly people = computed(() => {
    // The fallback object lets the list be empty until the detail has arrived.
    const { sinistreEPJ } = this.detail() ?? {};
    // `flatMap` drops a role with nobody in it, as its empty array adds nothing.
    return ROLES.flatMap(([role, label]) => {
      const person = sinistreEPJ?.[role];
      return person ? [{ role, lines: linesOf(label, person) }] : [];
    });
  });
  protected readonly shortDate = shortDate;

  constructor() {
    // Reduces the claim to a boolean, so the effect runs again only when the claim appears or
    // disappears. Were the claim itself tracked, each new object for it in the store would send
    // another request, which is also why the effect reads it with `untracked`.
    const isKnown = computed(() => !!this.claim());
    effect(() => {
      if (isKnown()) this.store.dispatch(new GetJuridicProtectionClaimDetailForDetailPage(untracked(this.claim)!));
    });
  }

  /**
   * `documents` has dropped actions without a file, so `document` is set for its rows. The claim
   * must be in the store.
   */
  protected download({ document }: JuridicProtectionAction): void {
    const { contrat, id } = this.claim()!;
    const payload = { contractNumber: contrat.numero, claimId: id, documentName: document! };
    this.store.dispatch(new ClaimDetailJuridicProtectionPageDownloadDocument(payload));
  }
}
