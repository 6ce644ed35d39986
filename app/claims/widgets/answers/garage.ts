/** A garage as the partner's map tells of it. */
export interface Garage {
  id: string;
  name: string;
  address1: string;
  address2: string;
  zip: string;
  city: string;
  tel: string;
  darvaCode: string;
  sidexa: string;
}

/** In place of the name of an approved garage. */
export const NON_APPROVED_GARAGE_LABEL = 'Garage non agréé';

/** What nine questions ask of an approved garage, in their order. */
export const answersOf = ({ id, name, address1, address2, zip, city, tel, darvaCode, sidexa }: Garage): string[] => [
  id,
  name,
  ...[address1, address2, zip, city].map((text) => (text ?? '').toUpperCase()),
  (tel ?? '').replace(/(\d\d)(?=\d)/g, '$1 '),
  darvaCode,
  sidexa,
];

/** The same questions of a customer who prefers another garage. */
export const ANSWERS_WITHOUT_GARAGE = ['', NON_APPROVED_GARAGE_LABEL, ...Array<string>(7).fill('')];
