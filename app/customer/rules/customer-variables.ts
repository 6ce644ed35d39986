import { isContractUnderDirectManagement, isHealthOrPrevoyanceAffiliatedContract } from 'app/contracts/rules/group-contracts';
import type { Contract, VisionClient } from '../api/customer-records';

const MARKETS: Record<string, string> = { PE: 'entreprise', PRO: 'professionnel' };

/**
 * Returns the customer's data for the tag containers, with hashes in place of identifying data. Returns no data while the customer's sales
 * network is unknown.
 */
export async function customerVariables(customer: VisionClient): Promise<Record<string, string>> {
  const { infosGeneralesClient, contactPerso, donneesAffilie } = customer.clientReferent;
  if (!infosGeneralesClient?.reseau) return {};
  const { reseau, profil = '', codeIntermediaire, idRce } = infosGeneralesClient;
  const variables = {
    reseau: reseau.libelle,
    marche: MARKETS[profil] ?? 'particulier',
    agency_id: codeIntermediaire,
    sales_point_id: customer.listeIntermediaires?.[0]?.bureau?.idPointVente,
    id_client: await sha256(idRce),
    email: await sha256(contactPerso?.mail),
    ...(customer.listeContrats && contractVariables(customer.listeContrats)),
    pulsaria_status: donneesAffilie && (donneesAffilie.identifiantAffiliePulsaria ? 'programme_active' : 'programme_non_active'),
  };
  return Object.fromEntries(Object.entries(variables).filter((entry): entry is [string, string] => typeof entry[1] === 'string'));
}

function contractVariables(contracts: Contract[]) {
  // Replaces null with undefined: `sort` puts undefined last, but null where the text "null" would be.
  const sorted = (values: (string | null | undefined)[]) =>
    values
      .map((value) => value ?? undefined)
      .sort()
      .join(';');
  return {
    product_name_holding: sorted(contracts.map(({ categorieFamille }) => categorieFamille?.libelleProduitTranscode)),
    product_categories_holding: sorted(contracts.map(({ categorieFamille }) => categorieFamille?.familleProduit)),
    affiliate: contracts.some(isHealthOrPrevoyanceAffiliatedContract) ? 'affilie' : 'non_affilie',
    management_type: contracts.some(isContractUnderDirectManagement) ? 'gestion_directe' : 'gestion_deleguee',
  };
}

/** Returns the hash in hexadecimal digits, or undefined for an empty text or a browser that can't compute it. */
async function sha256(text: string | null | undefined): Promise<string | undefined> {
  if (!text || !crypto.subtle) return undefined;
  const digest = await crypto.subtle.digest('SHA-256', new TextEncoder().encode(text));
  return Array.from(new Uint8Array(digest), (byte) => byte.toString(16).padStart(2, '0')).join('');
}
