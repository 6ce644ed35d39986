import { type Customer, socialSecurityNumber } from '../customers/customers.ts';
import { Refusal } from '../http/answer.ts';
import { recording } from '../recorded/recorded.ts';

/** Number of the recorded annuity for each status. */
const RECORDED: Record<string, string> = { '02': 'R4670037', '03': 'R7410037', '05': 'S1140022', '07': 'S1140021' };

/**
 * Fields that differ from the recorded annuities. The payments of the first annuity are suspended; the last one is reduced, and its back
 * office is closed.
 */
const DIFFERENCES: Record<string, object> = {
  S0910003: { codeStatutReglement: '04', dateEffetContrat: '1996-03-01' },
  S0910004: { dateEffetContrat: '1996-03-01' },
  R1210002: { tauxReversion: 0, nomPrenomBeneficiaire: null, reduitRente: true, servicePendixOff: true, libelleCodeFractionnement: '01' },
};

const isoDay = (date: string): string => date.replace(/^(..)(..)(....)$/, '$3-$2-$1');

export function annuityDetails(customer: Customer, number: string) {
  const annuity = customer.rentes?.find(({ idRente }) => idRente === number);
  if (!annuity) throw new Refusal(404, { message: `The customer has no annuity ${number}` });
  const contract = customer.contrats.find(({ numero }) => numero === annuity.idContrat);
  return {
    ...(recording(`contract-details/annuity-details/${RECORDED[annuity.statutCode]}`) as { montantRevalorisation: number }),
    numeroRente: number,
    numeroRentier: annuity.idRentier,
    numeroContrat: annuity.idContrat,
    numeroSS: socialSecurityNumber(customer),
    ...(contract && { dateEffetContrat: isoDay(contract.dateEffet) }),
    dateEffetRente: isoDay(annuity.dateEffet),
    dateFinRente: annuity.dateFin ? isoDay(annuity.dateFin) : null,
    ...DIFFERENCES[number],
  };
}
