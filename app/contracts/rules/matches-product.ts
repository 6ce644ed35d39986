import type { Contract } from 'app/customer/api/customer-records';
import type { ProductTable } from './contract-codes';

/** Returns the product code without the spaces with which some back ends pad it. */
export const productCode = ({ csd }: Pick<Contract, 'csd'>): string => csd?.trim() ?? '';

/** Returns whether the table contains the contract's product, for its company and back office. */
export function matchesProduct(table: ProductTable, contract: Pick<Contract, 'codeCie' | 'systemeOrigine' | 'csd'>): boolean {
  const products = table[contract.codeCie ?? ''];
  return (
    !!products && products.eligibleOriginSystem === contract.systemeOrigine && products.eligibleCsdList.includes(productCode(contract))
  );
}
