/*
 * Answers lookups of reference tables, postal addresses and public holidays. Tables come from
 * recordings, whereas addresses and holidays are computed for each request. Search and validation
 * both rely on proposals, so they agree on which addresses exist.
 */
import { recorded } from '../recorded/recorded.ts';
import type { Call, Routes } from '../http/router.ts';
import { bankHolidays } from './bank-holidays.ts';
import { proposals } from './proposals.ts';

function searchAddress({ query }: Call) {
  const adrList = proposals(query.get('adresse')!).map(([ad3, codePostal, localite]) => ({ ad3, ad4: '', codePostal, localite }));
  // The body is a script that calls callBackFunc with the result, hence the JavaScript content
  // type.
  return { headers: { 'content-type': 'text/javascript; charset=utf-8' }, body: `callBackFunc(${JSON.stringify({ adrList })})` };
}

/** Accepts every address that the search proposes ("O"), and asks the customer about all others ("L"). */
function validateAddress({ body }: Call) {
  const { ligne4, codePostal, libelleLocalite } = JSON.parse(body).validerAdresseDemandeElt as Record<string, string>;
  // With a five-digit postcode and a town, proposals returns at least the typed address, so only a
  // text containing INTROUVABLE gets "L".
  const isKnown = proposals(`${ligne4} ${codePostal} ${libelleLocalite}`).length > 0;
  return {
    body: {
      validerAdresseRetourElt: {
        normalisation: isKnown ? 'O' : 'L',
        typeRetour: '00',
        nombreProposition: 0,
        adresse: { ligne2: '', ligne3: '', ligne4, ligne5: '', codePostal, libelleLocalite },
        retour: isKnown ? { code: '0', libelle: 'Adresse valide' } : { code: '1', libelle: 'Adresse inconnue' },
      },
    },
  };
}

const routes: Routes = {
  'GET /oapi/oapi-eci-ws/api/common/rce/t3/listeParamsTable/{table}': recorded('references/reference-table/{table}'),
  'GET /apigee/refpostal/rest/v1/recherche': searchAddress,
  'POST /apigee/refpostal/v4/valideradresse': validateAddress,
  'GET /calendar/jours-feries/metropole.json': () => {
    const year = new Date().getFullYear();
    // Every key contains its year, so the merged years can't overwrite each other.
    return { body: Object.assign({}, ...[year - 1, year, year + 1, year + 2].map(bankHolidays)) };
  },
};

export default routes;
