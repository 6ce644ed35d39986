/*
 * Runs `customerVariables` on a table of cases, each with a title, a customer view and the
 * variables expected from it. Small helpers build the views, so that a row shows just the members
 * that matter to it.
 */
import type { VisionClient } from '../api/customer-records';
import { customerVariables } from './customer-variables';

describe('the tag containers receive', () => {
  // Supplies a sales network, because without one the result is empty. `general` is spread after
  // it, `more` goes beside the general data, and `rest` goes beside `clientReferent`.
  const customer = (general: object, more: object = {}, rest: object = {}): object => ({
    clientReferent: { infosGeneralesClient: { reseau: { libelle: 'Agents' }, ...general }, ...more },
    ...rest,
  });
  // Takes both null and undefined as a label, because the two would sort differently if the code
  // didn't treat them alike.
  const contract = (libelleProduitTranscode: string | null | undefined, familleProduit: string, more = {}) => ({
    categorieFamille: { libelleProduitTranscode, familleProduit },
    ...more,
  });
  // What a customer with nothing but a network gives. Rows for other markets spread it first and
  // then override `marche`; "ENT" has no entry of its own and keeps "particulier".
  const network = { reseau: 'Agents', marche: 'particulier' };

  // The row with hashes also holds a mobile number, which must not come out in any form. In the
  // last row, the labels "z", undefined, null, "A" and "a" become "A;a;z;;": capitals sort before
  // small letters, and the two missing labels go last as empty texts.
  it.each<[string, object, object]>([
    ['nothing without a network', { clientReferent: { infosGeneralesClient: { idRce: '1' } }, listeContrats: [] }, {}],
    ['a professional', customer({ profil: 'PRO', codeIntermediaire: 'A1' }), { ...network, marche: 'professionnel', agency_id: 'A1' }],
    ['a small company', customer({ profil: 'PE' }), { ...network, marche: 'entreprise' }],
    ['a company', customer({ profil: 'ENT' }), network],
    [
      'hashes in place of personal data',
      customer({ idRce: 'abc', nom: 'Durand' }, { contactPerso: { mail: 'a@b.example', telPortable: '0600000000' } }),
      {
        ...network,
        id_client: 'ba7816bf8f01cfea414140de5dae2223b00361a396177a9cb410ff61f20015ad',
        email: 'ebb18a030bf15174f5714e24d63af1a81355c951ea7389bd2a9bd18e3d0c2477',
      },
    ],
    [
      'the office of the first intermediary',
      customer({}, {}, { listeIntermediaires: [{ bureau: { idPointVente: '7' } }, {}] }),
      { ...network, sales_point_id: '7' },
    ],
    ['no office', customer({}, {}, { listeIntermediaires: [{ bureau: null }, { bureau: { idPointVente: '7' } }] }), network],
    [
      'a member of the wellness programme',
      customer({}, { donneesAffilie: { identifiantAffiliePulsaria: '1' } }),
      { ...network, pulsaria_status: 'programme_active' },
    ],
    ['no member', customer({}, { donneesAffilie: {} }), { ...network, pulsaria_status: 'programme_non_active' }],
    [
      'no contracts',
      customer({}, {}, { listeContrats: [] }),
      {
        ...network,
        product_name_holding: '',
        product_categories_holding: '',
        affiliate: 'non_affilie',
        management_type: 'gestion_deleguee',
      },
    ],
    [
      'contracts',
      customer(
        {},
        {},
        {
          listeContrats: [
            contract('z', 'sante-salarie', { systemeOrigine: '04', contractType: '13', enDelegationPrestation: true }),
            contract(undefined, 'auto-moto', { enDelegationFraisMedicaux: true }),
            contract(null, 'sante'),
            contract('A', 'epargne'),
            contract('a', 'epargne'),
          ],
        },
      ),
      {
        ...network,
        product_name_holding: 'A;a;z;;',
        product_categories_holding: 'auto-moto;epargne;epargne;sante;sante-salarie',
        affiliate: 'affilie',
        management_type: 'gestion_directe',
      },
    ],
  ])('%s', async (_, view, variables) => expect(await customerVariables(view as VisionClient)).toEqual(variables));
});
