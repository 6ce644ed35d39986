/*
 * Turns the reason for refusing an exceptional deposit into a dialog, and the customer's choice in
 * it into a navigation. The reason's code selects an entry of a table, from which the analytics
 * page name, the translation keys and the buttons are derived. The page view is sent before the
 * dialog opens. Navigation waits for the dialog's answer and depends on the role that it returns.
 */
import type { ModalService } from 'app/core/modals/modal.service';
import type { TrackingService } from 'app/core/tracking/tracking.service';
import { NavigateContactPage } from 'app/home/state/help-navigation.actions';
import { DEFAULT_ELIGIBILITY_ERROR_KEY, IneligibilityReason, depositPageView } from 'app/individual-retirement/rules/deposit-codes';
import { NavigateToFastFormPage } from 'app/online-forms/state/fast-form-navigation.actions';
import type { ExceptionalDepositEligibility } from '../api/retirement-records';
import { ProductFamily } from '../rules/product-family';

interface Refusal {
  /** Part of the translation and analytics keys. */
  key: string;
  /** End of the page's name in analytics. */
  page: string;
  hasSecondText?: boolean;
  /** What the customer can do about it. The first way gets the main button. */
  ways: ('contact' | 'requests')[];
}

/**
 * A new reason needs an entry here and translations under its key: title, part1 and, with
 * `hasSecondText`, part2. With empty `ways`, the dialog is given no buttons.
 */
const REFUSALS = new Map<string | undefined, Refusal>([
  [IneligibilityReason.IBAN_ABSENT, { key: 'iban', page: 'Iban_manquant', hasSecondText: true, ways: ['requests', 'contact'] }],
  [IneligibilityReason.MOBILE_ABSENT, { key: 'phone', page: 'coordonnees_tel_manquantes', hasSecondText: true, ways: ['contact'] }],
  [
    IneligibilityReason.PLAFOND_ATTEINT,
    { key: 'ceiling', page: 'afficher_coordonnees_montant_maximum_atteint', hasSecondText: true, ways: ['contact'] },
  ],
  [IneligibilityReason.VERSEMENT_EN_COURS, { key: 'active_deposit', page: 'versement_en_cours', hasSecondText: true, ways: [] }],
  [
    IneligibilityReason.CONTRAT_INACTIF,
    { key: 'inactive_contract', page: 'coordonnees_tel_manquantes', hasSecondText: true, ways: ['contact'] },
  ],
]);
/**
 * Used if a cause is given but its code has no entry in the map.
 */
const OTHER_REFUSAL: Refusal = { key: 'unknown_error', page: 'par_defaut', ways: ['contact'] };
/** Shown if the request has failed or the refusal has no reason. */
const NO_ANSWER: Refusal = { key: DEFAULT_ELIGIBILITY_ERROR_KEY, page: 'par_defaut', ways: ['contact'] };

const TEXTS = 'individual.retirement.error_modal';

/** Shows why no exceptional deposit is possible, and what the customer can do about it. */
export async function openEligibilityErrorModal(
  modals: ModalService,
  tracking: TrackingService,
  dispatch: (action: object) => unknown,
  contractId: string,
  cause: ExceptionalDepositEligibility['causeInegibilite'],
): Promise<void> {
  const { key, page, hasSecondText, ways } = cause ? (REFUSALS.get(cause.codeMotifIneligibilite) ?? OTHER_REFUSAL) : NO_ANSWER;
  tracking.sendTrackRouteForData(depositPageView(`popin_erreur_${page}`));
  const buttons = ways.map((role, at) => {
    // The wording of the contact button depends on its position. For `iban` it comes second, so it
    // is a link tracked as "exceptional-deposit.contact-intermediary". For `phone` it comes first,
    // so it is the main button, tracked as "exceptional-deposit.phone.display-contact".
    const contact = at > 0 ? ['grey_link', 'contact-intermediary'] : ['redirect.contact', `${key}.display-contact`];
    const [text, event] = role === 'requests' ? ['redirect.fast', 'go-to-online-request'] : contact;
    return { role, text: `${TEXTS}.${text}`, tracking: `exceptional-deposit.${event}`, isLink: at > 0 };
  });
  const paragraphs = ['part1', ...(hasSecondText ? ['part2'] : [])].map((part) => `${TEXTS}.${key}.${part}`);
  const { role } = await modals.openText({ title: `${TEXTS}.${key}.title`, paragraphs, buttons });
  // With a role other than "contact" and "requests", nothing is dispatched.
  if (role === 'contact') dispatch(new NavigateContactPage(true));
  if (role === 'requests') {
    tracking.sendTrackEvent(`exceptional-deposit.${key}.display-contact`);
    dispatch(new NavigateToFastFormPage({ branchId: ProductFamily.RETRAITE_INDIVIDUELLE, contractId }));
  }
}
