/** Splits a text of codes separated by white space. */
const codes = (list: string): readonly string[] => list.trim().split(/\s+/);

/** Code of WZ, one of the two systems that manage savings contracts. */
export const WZ_ORIGIN_SYSTEM = '12';
/** Code of the back office for property and casualty insurance. */
export const IARD_ORIGIN_SYSTEM = '10';

/** States in which an active retirement contract has the badge "En réduction". */
export const RETIREMENT_CONTRACT_ORANGE_PASTIL: readonly string[] = [
  'EN_REDUCTION_NON_EN_COURS',
  'EN_REDUCTION_SINIS_CONTR_REDUIT_REGLT_DIFF',
  'EN_REDUCTION_EN_REDUCTION',
  'EN_REDUCTION_REDUIT',
];
/** Role in a retirement contract that allows no online actions. */
export const RETIREMENT_NO_ACTION_ROLE = 'S';
/** Value of `optionSortie` for a retirement contract without a commitment to an annuity. */
export const EXIT_OPTION_WITHOUT_ANNUITY_COMMITMENT = 'Sans engagement de sortie en rente';

export const MONTHLY_PERIODICITIES: readonly string[] = ['MENSUEL', 'MENSUEL_M', 'VRAI_MENSUEL', 'FAUX_MENSUEL_BLOQUE'];
export const QUARTERLY_PERIODICITIES: readonly string[] = ['TRIMESTRIEL', 'TRIMESTRIEL_T', 'QUADRIMESTRIEL'];

/** Types of vehicles in a motor contract. */
export const VEHICLE_TYPE_FOUR_WHEELS = 'vehiculeQuatreRoues';
export const VEHICLE_TYPE_TWO_WHEELS = 'vehiculeDeuxRoues';
export const VEHICLE_TYPE_CARAVAN = 'caravane';
export const VEHICLE_TYPE_TRAILER = 'remorque';

/** Types of home contracts, derived from the product's label. */
export const HOME_CONTRACT_KIND_CASAVEL = 'CASAVEL';
export const HOME_CONTRACT_KIND_DOMICILE = 'DOMICILE';
export const HOME_CONTRACT_KIND_HABITATION = 'HABITATION';
export const CASAVEL_PRODUCT_LABELS: readonly string[] = ['Casavel Occupant', 'Casavel PNO'];
export const DOMICILE_PRODUCT_LABEL = 'Multirisques';

/** Codes of the guarantees in a Casavel contract: for goods, services and persons. */
export const CASAVEL_GOODS_GUARANTEE_CODES: readonly string[] = [
  'HI57',
  'ATAT',
  'HZ57',
  'HT57',
  'HE57',
  'PCAP',
  'HA57',
  'HB57',
  'HV57',
  'HL57',
  'HN57',
];
export const CASAVEL_SERVICE_GUARANTEE_CODES: readonly string[] = ['HC57', 'HF57'];
export const CASAVEL_PERSONAL_GUARANTEE_CODES: readonly string[] = codes(
  'HR57 HD57 HJ57 HK57 HS57 SASC GREM C083 C084 C087 C081 C082 C097 C127 C128 C129',
);

/** Products by company code, with the back office that manages them. */
export type ProductTable = Partial<Record<string, { eligibleOriginSystem: string; eligibleCsdList: readonly string[] }>>;

const GOODS_PRO_PRODUCTS = { eligibleOriginSystem: IARD_ORIGIN_SYSTEM, eligibleCsdList: ['457P', '457N', '257P', '257N', '257M', '257F'] };

/** Products whose contracts have the page for professional goods. */
export const GOODS_PRO_ELIGIBLE_PRODUCTS: ProductTable = { '76': GOODS_PRO_PRODUCTS, '01': GOODS_PRO_PRODUCTS };

/** Products with a key information document. */
export const PRIIPS_ELIGIBLE_PRODUCTS: ProductTable = {
  '67': { eligibleOriginSystem: '11', eligibleCsdList: ['859', '869', '870'] },
  '60': { eligibleOriginSystem: WZ_ORIGIN_SYSTEM, eligibleCsdList: ['9101', '9102', '9105'] },
};

/** Products whose funds can be followed on a partner's site. */
export const FUND_PERFORMANCE_ELIGIBLE_PRODUCTS: ProductTable = {
  '60': {
    eligibleOriginSystem: '02',
    eligibleCsdList: codes(`
      10 11 12 13 14 28 29 107 108 112 113 114 115 116 117 121 122 127 130 131 132 133 135 136 137 138 139 140 141 142 143 146 148 154
      155 156 157 158 162 163 164 165 166 167 169 170 171 172 173 174 175 176 177 178 179 180 184 185 186 187 189 191 192 193 195 198
      199 200 201 203 204 428 448
    `),
  },
  '32': {
    eligibleOriginSystem: '02',
    eligibleCsdList: codes('154 199 200 201 347 348 349 387 388 389 428 448'),
  },
};

/** Health products sold under a collective agreement. */
export const COLLECTIVE_AGREEMENTS: Record<string, readonly string[]> = {
  '(INDUS) CCN  HCR': ['6001', '6002'],
  '(INDUS) CCN Coiffure': ['6003', '6004'],
  '(INDUS) CCN Restauration rapide': ['6009', '6010'],
  '(INDUS) CCN Commerce de détail non alimentaire': ['6015', '6016'],
  '1-20 Non responsable': ['693', '694'],
  '1-20 Responsable': ['6200', '6201'],
  'CCN Auto': ['695', '696'],
  'FM 1-20 100% SANTE Rac 0': ['6300', '6301'],
  'CCN HCR 100% SANTE Rac 0': ['6302', '6303'],
};

/** Home products migrated from another back office. In their contracts, 0 stands for an unknown amount. */
export const FUE_MIGRATED_HABITATION_CSD_LIST: readonly string[] = ['259F', '259V', '259W', '259X', '259Y'];

/** A private customer's digital protection contract gives access to the service only if it begins on this day or later. */
export const CYBER_PROTECTION_START_DATE = '12092022';

/** Entries of a certificate's details that name the beneficiary. */
export const BENEFICIARY_NAME_CODE = 'NOM_BENEF';
export const BENEFICIARY_FIRSTNAME_CODE = 'PRENOM_BENEF';
