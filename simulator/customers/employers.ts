/** Companies with group contracts, by the second part of a group contract's number. */
export const employers: Record<string, string> = {
  '08125': 'ATELIER AUBERTIN',
  '02946': 'MAISON VERDELUNE',
  '04417': 'MENUISERIE KERBRAT',
  '05120': 'TRANSPORTS LANNIER',
  '00001': 'ORVANTIS',
};
