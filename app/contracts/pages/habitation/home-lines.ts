/*
 * Translates a home contract and its detail record into one flat list of labels and values for all
 * product lines. The product type is determined first and narrows the record down to the
 * residences that apply; the lines are then written in a fixed order, and those that don't concern
 * the type get no value. Labels may be translation keys or finished texts. Amounts, texts and the
 * residence itself come from the services that the caller passes in, so the code holds no state
 * and needs no injection.
 */
import { euro } from 'app/core/formats/amounts';
import { capitalize } from 'app/core/formats/string-utils';
import type { Translator } from 'app/core/i18n/translator';
import type { Contract } from 'app/customer/api/customer-records';
import type { InfoLine } from 'app/shell/blocks/info-lines/info-lines.component';
import type { ContractDetail } from '../../api/contract-detail-records';
import type { ContractDetailsService } from '../../state/contract-details.service';
import type { HabitationViewService } from '../../state/habitation-view.service';

/**
 * Passed in by the caller, which lets the function run outside an injection context, in a computed
 * signal or a test.
 */
interface Helpers {
  view: HabitationViewService;
  details: ContractDetailsService;
  text: Translator;
}

/** Formats an amount in euros. Returns any other text unchanged. */
const inEuros = (amount: string | undefined): string | undefined =>
  amount && Number.isFinite(Number(amount)) ? euro(Number(amount)) : amount;

/** Returns the lines about the home and its cover. Each product line fills different ones; lines without a value are hidden. */
export function homeLines(contract: Contract, detail: ContractDetail, { view, details, text }: Helpers): InfoLine[] {
  const type = view.getHabitationType(contract);
  // Kept apart from the fallback below: the residence line needs to know whether there really is a
  // residence, while the other reads only need an object.
  const held = view.residenceOf(detail, type);
  const residence = held ?? {};
  const isCasavel = type === 'CASAVEL';
  const { detailContratFuePavra: pavra, detailContratCasavel: casavel } = detail;
  // Set for DOMICILE only, although HABITATION reads its features from the same record. Every line
  // that starts from it is therefore empty for the other types.
  const domicile = type === 'DOMICILE' ? pavra?.residence : undefined;
  // Depends on the presence of the Casavel record, not on the type; the lines for that product
  // also check isCasavel.
  const older = casavel?.residence;
  // Keeps a missing key away from the translator and returns undefined, so that the fallbacks
  // work.
  const named = (key: string | null | undefined): string | undefined => (key ? text(key) : undefined);
  const yesOrNo = (answer: boolean): string => text(`mrh.maResidence.${answer ? 'oui' : 'non'}`);
  // The two lines about insured amounts share this choice. A contract with neither residence gets
  // neither line.
  const insured = domicile ?? older;
  // DOMICILE stores a translation key here, the others a text that can serve as the label
  // directly, such as "Résidence principale".
  const main = type === 'DOMICILE' ? named(residence.libelleResidence) : residence.typeResidence;

  // For DOMICILE an outbuilding surface of 24 gives the text with 24 in place of {0}, and 0 or a
  // missing one gives the "no" text. For Casavel the description itself becomes the label, with
  // "yes" beside it. An amount such as "120,60 €" is not a number for inEuros and passes
  // unchanged. A feature may have one value or several, which flat and join reduce to one text.
  // The last step turns null into undefined, the only empty value besides a text that InfoLine is
  // given here.
  return [
    { label: main ?? '', value: view.getMainResidenceValue(residence, type) },
    { label: 'contract.occ.state', value: view.getOccupantStatus(detail, type) },
    { label: 'contract.formule', value: view.getFormule(detail, type) },
    { label: 'contract.lodgment.nature', value: domicile && view.getLodgmentNature(detail)?.trim() },
    { label: 'contract.cotisation', value: inEuros(view.getHabitationContribution(detail, type)) },
    { label: capitalize(text('mrh.maresidence.etage')), value: domicile?.etage && capitalize(text(domicile.etage)) },
    domicile
      ? {
          label: domicile.libelleDependances || 'mrh.maResidence.libelle.dependance.au.dela.de.100',
          value: domicile.surfaceDependances
            ? text('mrh.maresidence.dependancesOui').replace('{0}', String(domicile.surfaceDependances))
            : text('mrh.maresidence.dependancesNon'),
        }
      : { label: older?.dependance ?? '', value: older?.dependance && yesOrNo(true) },
    { label: 'mrh.maResidence.dependance.moins.5', value: domicile?.dependanceMoins5 },
    { label: 'mrh.maResidence.dependance.plus.5', value: domicile?.dependancePlus5 },
    { label: 'contract.insured.movable.capital', value: insured && inEuros(view.getCapital(insured, type)) },
    { label: 'contract.theft.worth.object', value: insured && inEuros(view.getValuablesWorthAmount(insured, type)) },
    { label: 'mrh.pavra.maresidence.presence.vol', value: domicile && view.getTheftPrevention(domicile) },
    {
      label: 'mrh.pavra.maresidence.presence.biens.agricoles',
      value: domicile?.valeurParticulariteAgricole?.value && capitalize(text(domicile.valeurParticulariteAgricole.value)),
    },
    {
      label: (type === 'HABITATION' ? residence.libelleResidence : residence.typeResidence) || 'mrh.maresidence.residence',
      value: held && view.getResidence(held, type),
    },
    { label: 'contract.casavel.protection.vol', value: isCasavel ? older?.protectionVol : undefined },
    { label: 'contract.casavel.alarm', value: isCasavel && older ? yesOrNo(!!older.clause18) : undefined },
    { label: 'contract.casavel.telesecurity', value: isCasavel && older?.clause18 ? yesOrNo(true) : undefined },
    { label: 'contract.casavel.clauses', value: isCasavel ? older?.clauses?.join(',') : undefined },
    { label: 'contract.payment', value: details.getPaymentMethodLabel(contract, detail.informationGenerale?.modePaiement) },
    ...(type === 'HABITATION' ? (pavra?.residence?.residence ?? []) : []).map((entry) => ({
      label: entry.libelle ?? '',
      value: [details.getResidenceValByType(entry, contract)].flat().join(', '),
    })),
  ].map(({ label, value }) => ({ label, value: value ?? undefined }));
}
