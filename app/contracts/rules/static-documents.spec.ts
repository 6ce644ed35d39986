/*
 * Checks which documents are offered for a contract, depending on its family, company code, origin
 * system and product code. Each case compares the full list of names, so an extra document fails
 * as well as a missing one.
 */
import type { Contract } from 'app/customer/api/customer-records';
import { staticDocumentsOf } from './static-documents';

/**
 * The product code is optional, and the boat has none.
 */
const contract = (familleProduit: string, codeCie: string, systemeOrigine: string, csd?: string) =>
  ({ categorieFamille: { familleProduit }, codeCie, systemeOrigine, csd }) as Contract;

describe('documents that come with the app', () => {
  it.each([
    ['a savings contract', contract('epargne', '60', '02', '121 '), 'DirectDebitMandate PaymentSlip ArbitrationRequest'],
    ['no collective retirement contract', contract('retraite-collective', '60', '02', '300'), ''],
    ['a boat', contract('plaisance-pro', '99', '10'), 'BoatersGuide SeaReport EnglishSeaReport AmicableReport'],
    ['a group contract for health', contract('sante-salarie', '67', '04', '6001'), 'DirectDebitMandate HealthEducationalSheet'],
    ['a pet', contract('assurance-chiens-chats', '01', '10', '2465'), 'DirectDebitMandate DeathDeclarationForm CareSheet'],
  ])('are offered for %s', (_, given, names) => {
    const offered = staticDocumentsOf(given).map(({ name }) => name.replace('documents.static.', ''));
    // Joining the names also fixes their order, and an empty text means that nothing is offered.
    expect(offered.join(' ')).toBe(names);
  });
});
