import type { Customer } from '../customers/customers.ts';
import { Refusal } from '../http/answer.ts';
import { recording } from '../recorded/recorded.ts';

/** The recorded annuity of each status. */
const RECORDED: Record<string, string> = { '02': 'R4670037', '03': 'R7410037', '05': 'S1140022', '07': 'S1140021' };

const isoDay = (date?: string | null) => date && date.replace(/^(..)(..)(....)$/, '$3-$2-$1');

export function annuityDetails({ rentes = [], clientReferent }: Customer, number: string): unknown {
  const annuity = rentes.find(({ idRente }) => idRente === number);
  if (!annuity) throw new Refusal(404, { message: `The customer has no annuity ${number}` });
  const { civiliteCient, dateNaissance } = clientReferent.infosGeneralesClient;
  const [, month, year] = /^..(..)..(..)$/.exec(dateNaissance!)!;
  return {
    ...(recording(`contract-details/annuity-details/${RECORDED[annuity.statutCode]}`) as object),
    numeroRente: number,
    numeroRentier: annuity.idRentier,
    numeroContrat: annuity.idContrat,
    numeroSS: `${civiliteCient === '01' ? 1 : 2}${year}${month}9999900117`,
    dateEffetRente: isoDay(annuity.dateEffet),
    dateFinRente: isoDay(annuity.dateFin),
  };
}
