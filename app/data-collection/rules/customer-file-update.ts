/*
 * Turns the answers of the three steps into the update that is sent to the back end. The steps are
 * checked first, in their order, and nothing is built until each one is present and valid. The
 * form models are then mapped to the back end's names: codes are wrapped in references, dates and
 * amounts are converted from text, and details that depend on a "yes" are left out otherwise.
 */
import { parseAmount } from 'app/core/formats/amounts';
import { CalendarDate } from 'app/core/formats/calendar-date';
import type { LcbftCodeRef, LcbftCustomerFileUpdate } from '../api/customer-file';
import type { LcbftDataCollectionForm, LcbftFormName } from './collection-form';
import { OTHER_NATURE_CODE, OTHER_ORIGIN_CODE, YesNoAnswer } from './data-collection-codes';

/**
 * The order decides which step firstMissingForm() reports when several are incomplete. A step that
 * was never opened has no slot and counts as missing.
 */
const FORMS: LcbftFormName[] = ['situationForm', 'patrimonyForm', 'complementsForm'];

/** Returns the first step whose answers are missing or incomplete. */
export const firstMissingForm = (forms: LcbftDataCollectionForm): LcbftFormName | undefined => FORMS.find((name) => !forms[name]?.isValid);

/**
 * A null answer still gives a reference, with an empty code. Where the whole property should be
 * absent instead, as for codeNAF, the caller has to test the answer first.
 */
const ref = (code: string | null): LcbftCodeRef => ({ code: code ?? '' });
/** Returns the amount in whole euros. The field only drops the decimals when it loses the focus. */
const amountIn = (text: string | null) => (text ? Math.trunc(parseAmount(text)) : undefined);

/** Returns the data of the update, or undefined while a step is incomplete. */
export function buildCustomerData(numeroClient: string, forms: LcbftDataCollectionForm): LcbftCustomerFileUpdate | undefined {
  // This check is what justifies the non-null assertions below: once it has passed, all three
  // slots exist.
  if (firstMissingForm(forms)) return undefined;
  const [situation, patrimony, complements] = [forms.situationForm!.model, forms.patrimonyForm!.model, forms.complementsForm!.model];
  const { YES } = YesNoAnswer;
  // Either "yes" sets tns, so a former self-employed person counts too. The end date goes from the
  // form's notation to the back end's, for example from 30/06/2019 to 2019-06-30, and is undefined
  // if there is none. Answers about an exposed person are only sent after a "yes", even if the
  // model still holds some. Only the chosen assets and origins are listed, and a chosen asset
  // without a percentage is sent as 0.
  return {
    numeroClient,
    situationProfessionnelle: {
      tns: [situation.nonEmployee, situation.formerNonEmployee].includes(YES),
      codeNAF: situation.nafCode ? ref(situation.nafCode) : undefined,
      pcs: ref(situation.professionalCategoryNiv3),
      siret: situation.siretNumber,
      raisonSociale: situation.socialReason,
      dateFinActivite: CalendarDate.read(situation.startDateOfInactivity)?.format('YYYY-MM-DD'),
      trancheRevenusFoyer: ref(situation.annualIncomeBracket),
      precisionRevenusFoyer: amountIn(situation.complementIncome),
    },
    ppe:
      complements.exposedPerson === YES ? { fonction: ref(complements.functionPPE), paysExercice: ref(complements.countryPPE) } : undefined,
    prochePPE:
      complements.closeExposedPerson === YES
        ? {
            nom: complements.closeExposedPersonLastName ?? '',
            prenom: complements.closeExposedPersonFirstName ?? '',
            lien: ref(complements.linkWithPPE),
            fonction: ref(complements.closeFunctionPPE),
            paysExercice: ref(complements.closeCountryPPE),
          }
        : undefined,
    patrimoine: {
      trancheEstimationFoyer: ref(patrimony.amountBracket),
      precisionEstimationFoyer: amountIn(patrimony.amountComplement),
      repartition: patrimony.distributions
        .filter(({ distributionChoice }) => distributionChoice)
        .map(({ distributionId, distributionPercentage }) => ({ nature: ref(distributionId), taux: distributionPercentage ?? 0 })),
      precisionAutreNature: patrimony.distributions.find(({ distributionId }) => distributionId === OTHER_NATURE_CODE)
        ?.distributionComplement,
      origine: patrimony.origins.filter(({ originChoice }) => originChoice).map(({ originId }) => ref(originId)),
      precisionAutreOrigine: patrimony.origins.find(({ originId }) => originId === OTHER_ORIGIN_CODE)?.originOther,
    },
  };
}
