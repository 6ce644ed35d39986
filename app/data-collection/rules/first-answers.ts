import { CalendarDate } from 'app/core/formats/calendar-date';
import type { LcbftCustomerFile } from '../api/customer-file';
import type { LcbftComplementsModel, LcbftSituationModel } from './collection-form';
import { YesNoAnswer } from './data-collection-codes';

const yesOrNo = (isYes: unknown): string => (isYes ? YesNoAnswer.YES : YesNoAnswer.NO);

/** Whether the customer has ever updated the regulatory file. Until then, only the insurer's own data in the file are used. */
const wasUpdated = ({ actualisation }: LcbftCustomerFile): boolean => !!actualisation?.dateDerniereActualisation;

/** Returns the first answers about work and income. The income stays empty: the customer chooses it again at each update. */
export function firstSituation(file: LcbftCustomerFile): LcbftSituationModel {
  const situation = file.situationProfessionnelle ?? {};
  const { pcs, dateFinActivite, codeNAF, siret, raisonSociale } = wasUpdated(file) ? situation : {};
  return {
    professionalSituation: situation.activite?.trim() ?? null,
    nonEmployee: yesOrNo(situation.tns),
    formerNonEmployee: yesOrNo(situation.tns),
    professionalCategoryNiv2: pcs?.code?.split(';')[1] ?? null,
    professionalCategoryNiv3: pcs?.code ?? null,
    startDateOfInactivity: CalendarDate.read(dateFinActivite)?.toString() ?? null,
    nafCode: codeNAF?.code ?? null,
    siretNumber: siret?.replace(/\s/g, '') ?? null,
    socialReason: raisonSociale?.trim() || null,
    annualIncomeBracket: null,
    complementIncome: null,
  };
}

export function firstComplements(file: LcbftCustomerFile): LcbftComplementsModel {
  const { ppe, prochePPE }: Partial<LcbftCustomerFile> = wasUpdated(file) ? file : {};
  return {
    exposedPerson: wasUpdated(file) ? yesOrNo(ppe) : null,
    functionPPE: ppe?.fonction?.code ?? null,
    countryPPE: ppe?.paysExercice?.code ?? null,
    closeExposedPerson: wasUpdated(file) ? yesOrNo(prochePPE) : null,
    closeExposedPersonLastName: prochePPE?.nom ?? null,
    closeExposedPersonFirstName: prochePPE?.prenom ?? null,
    closeFunctionPPE: prochePPE?.fonction?.code ?? null,
    closeCountryPPE: prochePPE?.paysExercice?.code ?? null,
    linkWithPPE: prochePPE?.lien?.code ?? null,
    isDataAccuracyConfirmed: false,
  };
}
