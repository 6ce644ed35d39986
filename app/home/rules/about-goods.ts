/**
 * Query parameters of the contact page for a question about a claim, insured goods or savings. The health centre then only comes first for
 * customers who have nothing but health contracts.
 */
export const ABOUT_GOODS = { sujet: 'biens' };
