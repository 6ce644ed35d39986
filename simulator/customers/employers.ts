/** Companies with group contracts: the second part of such a contract's number tells whose it is. */
export const employers: Record<string, string> = {
  '08125': 'ATELIER AUBERTIN',
  '02946': 'MAISON VERDELUNE',
  '04417': 'MENUISERIE KERBRAT',
  '05120': 'TRANSPORTS LANNIER',
  '00001': 'ORVANTIS',
};
