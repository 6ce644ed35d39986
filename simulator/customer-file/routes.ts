/*
 * Serves the regulatory file of a customer, accepts a new version and lists the labels for its
 * codes. The file is put together at each request from the customer's record, common initial data
 * and what the customer has sent. Sent data are kept by customer object, so they are found again
 * only through that same object.
 */
import type { Customer } from '../customers/customers.ts';
import type { Routes } from '../http/router.ts';
import { customerIn } from '../identity-provider/tokens.ts';
import { nomenclatures } from './nomenclatures.ts';

const FILE = '/apigee/vuccl/api/v1/dossiers-clients/{client}';

/** Data that customers have sent since the simulator started. */
const updates = new WeakMap<Customer, { situationProfessionnelle: object }>();

/** Initial data of every customer. They are about the customer "particulier", who frames pictures. */
const known = {
  situationProfessionnelle: {
    activite: 'EN_ACTIVITE',
    tns: true,
    pcs: { code: '2;21;211f;' },
    codeNAF: { code: '47.78C' },
    siret: '00000000000034',
    raisonSociale: 'Atelier Aubertin',
  },
  actualisation: { dateDerniereActualisation: '2025-03-14' },
};

/**
 * Later spreads win, so sent fields replace the initial ones. The professional situation is merged
 * one level deep: sending only activite keeps the initial siret, but a sent pcs replaces the whole
 * pcs. Before the first update, spreading undefined adds nothing.
 */
function fileOf(customer: Customer): object {
  const { infosGeneralesClient: general, adresse } = customer.clientReferent;
  const updated = updates.get(customer);
  return {
    numeroClient: general.idRce,
    identite: { civilite: { code: general.civiliteCient }, nom: general.nom, prenom: general.prenom },
    adresses: [
      {
        types: ['PRINCIPALE', 'FISCALE'],
        rue: adresse.adresseData,
        codePostal: adresse.codePostal,
        ville: adresse.ville,
        pays: { code: 'FR' },
      },
    ],
    ...known,
    ...updated,
    situationProfessionnelle: { ...known.situationProfessionnelle, ...updated?.situationProfessionnelle },
  };
}

/** The regulatory file that customers with savings have to keep up to date. */
const routes: Routes = {
  [`GET ${FILE}/actualisation`]: async ({ request }) => ({ body: { statut: (await customerIn(request)).dossierClient } }),
  [`GET ${FILE}`]: async ({ request }) => ({ body: fileOf(await customerIn(request)) }),
  [`PUT ${FILE}`]: async ({ request, body }) => {
    const customer = await customerIn(request);
    const today = new Date().toISOString().slice(0, 10);
    // Replaces any earlier update instead of merging with it. The date comes last, so it overrides
    // one in the body.
    updates.set(customer, { ...JSON.parse(body), actualisation: { dateDerniereActualisation: today } });
    customer.dossierClient = 'ACTUALISE';
    return { body: {} };
  },
  'GET /apigee/vuccl/api/v1/nomenclatures/{nom}': async ({ request, values }) => {
    await customerIn(request);
    // An unknown list gives no elements rather than an error.
    return { body: { elements: Object.entries(nomenclatures[values['nom']] ?? {}).map(([code, libelle]) => ({ code, libelle })) } };
  },
};

export default routes;
