/** A garage as the partner's map returns it. */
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

/** Answer in place of the name if the customer prefers a garage that isn't approved. */
export const NON_APPROVED_GARAGE_LABEL = 'Garage non agréé';

/** Returns the answers to the nine questions about an approved garage, in their order. */
export const answersOf = ({ id, name, address1, address2, zip, city, tel, darvaCode, sidexa }: Garage): string[] => [
  id,
  name,
  ...[address1, address2, zip, city].map((text) => (text ?? '').toUpperCase()),
  (tel ?? '').replace(/(\d\d)(?=\d)/g, '$1 '),
  darvaCode,
  sidexa,
];

/** Answers to the nine questions if the customer prefers a garage that isn't approved. */
export const ANSWERS_WITHOUT_GARAGE = ['', NON_APPROVED_GARAGE_LABEL, ...Array<string>(7).fill('')];
