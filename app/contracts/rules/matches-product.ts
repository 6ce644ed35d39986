import type { Contract } from 'app/customer/api/customer-records';
import type { ProductTable } from './contract-codes';

/** Back ends pad some product codes with blanks. */
export const productCode = ({ csd }: Pick<Contract, 'csd'>): string => csd?.trim() ?? '';

/** Whether the contract's company, back office and product stand in the table. */
export function matchesProduct(table: ProductTable, contract: Pick<Contract, 'codeCie' | 'systemeOrigine' | 'csd'>): boolean {
  const products = table[contract.codeCie ?? ''];
  return (
    !!products && products.eligibleOriginSystem === contract.systemeOrigine && products.eligibleCsdList.includes(productCode(contract))
  );
}
