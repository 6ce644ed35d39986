import { recorded } from '../recorded/recorded.ts';
import type { Call, Routes } from '../http/router.ts';
import { bankHolidays } from './bank-holidays.ts';
import { STREETS } from './streets.ts';

/** Proposes the streets that contain every typed word, with the typed house number in front. */
function searchAddress({ query }: Call) {
  const [, number = '', typed] = /^(\d+(?: BIS| TER)? )?(.*)$/.exec(query.get('adresse')!.trim())!;
  const words = typed.split(' ');
  const found = STREETS.filter((street) => words.every((word) => street.join(' ').includes(word)));
  const adrList = found.map(([street, codePostal, localite]) => ({ ad3: number + street, ad4: '', codePostal, localite }));
  return { headers: { 'content-type': 'text/javascript; charset=utf-8' }, body: `callBackFunc(${JSON.stringify({ adrList })})` };
}

/** Accepts known streets ("O"), refuses an address without a postcode ("R"), and asks the customer about all others ("L"). */
function validateAddress({ body }: Call) {
  const { ligne4, codePostal, libelleLocalite } = JSON.parse(body).validerAdresseDemandeElt as Record<string, string>;
  const isKnown = STREETS.some(([street, postcode]) => ligne4.toUpperCase().endsWith(street) && postcode === codePostal);
  const normalisation = isKnown ? 'O' : /^\d{5}$/.test(codePostal) ? 'L' : 'R';
  return {
    body: {
      validerAdresseRetourElt: {
        normalisation,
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
    return { body: Object.assign({}, ...[year - 1, year, year + 1, year + 2].map(bankHolidays)) };
  },
};

export default routes;
