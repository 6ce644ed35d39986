/*
 * Checks the spelling of the listed families against ProductFamily at compile time, then exports
 * the same array as plain strings, so that callers can look up an unchecked family name with
 * includes() but can't change the list through its type.
 */
import type { ProductFamily } from './product-family';

const FAMILIES: ProductFamily[] = [
  'auto-moto',
  'auto-moto-pro',
  'caravaning',
  'habitation',
  'plaisance',
  'plaisance-pro',
  'accidents-vie',
  'dependance',
  'obseques',
  'prevoyance-sante',
  'prevoyance-auto',
  'protection-juridique',
  'protection-juridique-pro',
  'responsabilite-civile',
  'responsabilite-civile-pro',
  'biens-professionnels',
  'risques-agricoles',
  'vehicules-professionnels',
  'constructions',
  'risques-industriels',
  'multirisques',
  'pertes-exploitation',
  'habitation-multirisques-immeuble',
  'assurance-scolaire',
  'prevoyance',
  'protection-numerique',
];

/** Families whose contracts can have claims. */
export const CLAIMS_AVAILABLE_FAMILIES: readonly string[] = FAMILIES;
