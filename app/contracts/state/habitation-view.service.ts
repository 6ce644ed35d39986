/*
 * Derives display texts for home contracts from contract details that come in two shapes,
 * `detailContratFuePavra` and `detailContratCasavel`. A caller first gets the product line from
 * the contract, then passes it to the other methods, as it decides which shape is read and how
 * values are formatted. Some methods take the whole detail, others the residence that
 * `residenceOf` has picked from it. The service keeps no contract data, so the calls don't affect
 * each other.
 */
import { Injectable } from '@angular/core';
import { translator } from 'app/core/i18n/translator';
import { capitalize } from 'app/core/formats/string-utils';
import type { Contract } from 'app/customer/api/customer-records';
import type { ContractDetail, HomeResidence } from '../api/contract-detail-records';
import * as codes from '../rules/contract-codes';
import { getContributionAmount } from '../rules/contract-helper';

export type HomeContractType =
  typeof codes.HOME_CONTRACT_KIND_CASAVEL | typeof codes.HOME_CONTRACT_KIND_DOMICILE | typeof codes.HOME_CONTRACT_KIND_HABITATION;

const { HOME_CONTRACT_KIND_CASAVEL: CASAVEL, HOME_CONTRACT_KIND_DOMICILE: DOMICILE, HOME_CONTRACT_KIND_HABITATION: HABITATION } = codes;

type Detail = ContractDetail | undefined;
type Text = string | undefined;

/** Number of months that a premium covers, by periodicity. With any other periodicity, it covers six months. */
const MONTHS_OF_PREMIUM: [periodicities: readonly string[], months: number][] = [
  [codes.MONTHLY_PERIODICITIES, 1],
  [['ANNUEL', 'ANNUEL_A'], 12],
  [['QUADRIMESTRIEL'], 4],
  [codes.QUARTERLY_PERIODICITIES, 3],
];

/**
 * Leaves out missing and empty parts, so that no double spaces appear: "12", undefined and "Paris"
 * give "12 Paris".
 */
const joined = (...parts: (string | null | undefined)[]): string => parts.filter(Boolean).join(' ');

/** Returns what the pages of home contracts show. Most methods return undefined if there is no value. */
@Injectable({ providedIn: 'root' })
export class HabitationViewService {
  private readonly translate = translator();

  /** Returns the product line. There are three, whose details differ. */
  getHabitationType({ categorieFamille }: Contract): HomeContractType {
    // A contract without a family or label is still classified, by the same comparisons as the
    // others.
    const label = categorieFamille?.libelleProduitTranscode ?? '';
    if (codes.CASAVEL_PRODUCT_LABELS.includes(label)) return CASAVEL;
    // HABITATION is the fallback, so a label that is not recognised also ends up here.
    return label === codes.DOMICILE_PRODUCT_LABEL ? DOMICILE : HABITATION;
  }

  /** Returns the insured home. Its place in the details depends on the product line. */
  residenceOf(detail: Detail, type: HomeContractType): HomeResidence | undefined {
    const { detailContratFuePavra: pavra, detailContratCasavel: casavel } = detail ?? {};
    // A contract of another line than CASAVEL still gets the Casavel residence if its own block is
    // missing.
    return type !== CASAVEL && pavra ? pavra.residence : casavel?.residence;
  }

  getOccupantStatus(detail: Detail, type: HomeContractType): Text {
    const { detailContratFuePavra: pavra, detailContratCasavel: casavel } = detail ?? {};
    // The block is chosen before its value is read. If the block is there but has no value, the
    // Casavel one is not tried.
    if (type !== CASAVEL && pavra) return capitalize(this.text(pavra.residence?.qualiteProprietaire));
    return casavel ? capitalize(this.text(casavel.residence?.natureOccupation)) : undefined;
  }

  getFormule(detail: Detail, type: HomeContractType): Text {
    const { detailContratFuePavra: pavra, detailContratCasavel: casavel } = detail ?? {};
    // Only DOMICILE reads its formula from this block. HABITATION goes on to the Casavel block,
    // unlike in `residenceOf`.
    if (type === DOMICILE && pavra) return this.text(pavra.residence?.valeurFormule);
    return casavel?.residence?.formule ? this.text(casavel.residence.formule) : undefined;
  }

  /** Returns a description such as "Maison De 5 pièces principales d'une surface développée de 120 m²". */
  getLodgmentNature(detail: Detail): Text {
    const residence = detail?.detailContratFuePavra?.residence;
    if (!residence) return undefined;
    const { typeDomicile, veranda, nbPieces, surface } = residence;
    const rooms = nbPieces === 1 ? 'mrh.maresidence.piecePrincipale' : 'mrh.maresidence.piecesPrincipales';
    // Each fragment brings its own trailing space, so they are joined without a separator. A
    // missing veranda, number of rooms or surface simply drops its fragment.
    return [
      `${this.text(typeDomicile)} `,
      veranda ? `${this.text(veranda)} ` : '',
      nbPieces && nbPieces > 0 ? `${this.text('contract.mrh.from')} ${nbPieces} ${this.text(rooms)} ` : '',
      surface ? this.text('mrh.maresidence.surface', { surface }) : '',
    ].join('');
  }

  /** Returns the monthly premium in euros, as a text with only the number. */
  getHabitationContribution(detail: Detail, type: HomeContractType): Text {
    const { informationGenerale, detailContratCasavel } = detail ?? {};
    if (!informationGenerale) return undefined;
    const { cotisationTTC, periodicite = '' } = informationGenerale.contract;
    // For these lines the amount is taken as yearly, whatever the periodicity: 240 gives "20.00".
    // Zero is a valid premium and gives "0.00"; only a missing amount gives undefined.
    if (type !== CASAVEL) return cotisationTTC === undefined || cotisationTTC === null ? undefined : (cotisationTTC / 12).toFixed(2);
    // For Casavel, in contrast, zero counts as no premium.
    if (!detailContratCasavel?.cotisationTTC) return undefined;
    // The Casavel amount covers one period, so it is divided by that period's months: 120 gives
    // "10" with ANNUEL and "30" with QUADRIMESTRIEL. The first list that contains the periodicity
    // wins.
    const [, months] = MONTHS_OF_PREMIUM.find(([periodicities]) => periodicities.includes(periodicite)) ?? [[], 6];
    return String(getContributionAmount(detailContratCasavel.cotisationTTC) / months);
  }

  getCapital({ montantCapitalMobilier, capitalMobilier }: HomeResidence, type: HomeContractType): Text {
    return this.insuredAmount(type, montantCapitalMobilier, capitalMobilier);
  }

  getValuablesWorthAmount({ montantVolObjetValeur, objetsValeur }: HomeResidence, type: HomeContractType): Text {
    return this.insuredAmount(type, montantVolObjetValeur, objetsValeur);
  }

  getTheftPrevention({ valeurPreventionVol: level }: HomeResidence): Text {
    // A level of zero or an empty one counts as no prevention, so the sentence is never shown
    // without its level.
    return level
      ? `${this.text('mrh.maResidence.preventionVolTexte')} ${level} ${this.text('mrh.maResidence.preventionVolCG')}`
      : undefined;
  }

  /** Returns the address on one line. */
  getMainResidenceValue({ voie, rue, numeroEtRue, codePostal, ville }: HomeResidence, type: HomeContractType): Text {
    // The parts and their order differ by line. HABITATION shows no postcode, and CASAVEL has
    // number and street in a single field.
    switch (type) {
      case HABITATION:
        return joined(voie, rue, ville);
      case DOMICILE:
        return joined(rue, voie, codePostal, ville);
      case CASAVEL:
        return joined(numeroEtRue, codePostal, ville);
    }
  }

  getResidence({ typeResident, investisseur, surface, qualite }: HomeResidence, type: HomeContractType): Text {
    if (type === CASAVEL) return joined(qualite, this.text('mrh.maResidence.particularitesUsageExclusif'));
    // Only HABITATION goes past this line, and only for a resident who isn't an investor.
    if (type !== HABITATION || !typeResident || investisseur) return undefined;
    // The sentence is kept even if the surface is unknown or not positive; a dash then takes the
    // number's place.
    return this.text('mrh.maresidence.surface', { surface: surface && surface > 0 ? surface : '-' });
  }

  /**
   * Only DOMICILE uses its own amount, with two decimals: 1500 gives "1500.00". If that is missing
   * or zero, the other value is shown as it is. There zero counts as a value and gives "0".
   */
  private insuredAmount(type: HomeContractType, ofDomicile: number | null | undefined, other: string | number | null | undefined): Text {
    if (type === DOMICILE && ofDomicile) return ofDomicile.toFixed(2);
    return other === undefined || other === null ? undefined : String(other);
  }

  /**
   * Gives an empty text for a missing key instead of asking for its translation, so callers can
   * pass optional fields directly.
   */
  private text(key: string | null | undefined, values?: Record<string, unknown>): string {
    return key ? this.translate(key, values) : '';
  }
}
