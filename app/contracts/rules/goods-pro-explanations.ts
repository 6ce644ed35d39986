const ACTIVITY = 'contract.mrc.myActivity';
const SITES = 'contract.mrc.mySites';

const numbered = (key: string, count: number): string[] => Array.from({ length: count }, (_, at) => `${key}.tooltip.content${at + 1}`);
const single = (title: string) => ({ title, paragraphs: [`${title}.tooltip.content`] });

/** What a figure of a professional contract means, by the line that shows it: translation keys. */
export const GOODS_PRO_EXPLANATIONS = {
  'ca-global-ht': { ...single(`${ACTIVITY}.ca.global`), tracking: 'contracts.mrc.tooltip.globalCA' },
  'work-force': {
    title: `${ACTIVITY}.global.workforce`,
    paragraphs: numbered(`${ACTIVITY}.global.workforce`, 2),
    tracking: 'contracts.mrc.tooltip.global.workforce',
  },
  'fire-guarantee': {
    title: `${SITES}.fire.guarantee.value`,
    paragraphs: numbered(`${SITES}.fire.guarantee`, 7),
    tracking: 'contracts.mrc.tooltip.fire.guarantee',
  },
  'precious-goods': { ...single(`${SITES}.precious.goods`), tracking: 'contracts.mrc.tooltip.precious.goods' },
  'occupant-quality': { ...single(`${SITES}.occupant.quality`), tracking: 'contracts.mrc.tooltip.occupant.quality' },
  'theft-protection': {
    title: `${SITES}.theft.protection`,
    paragraphs: numbered(`${SITES}.theft.protection`, 2),
    tracking: 'contracts.mrc.tooltip.theft.protection',
  },
  'trade-background': { ...single(`${SITES}.trade.background`), tracking: 'contracts.mrc.tooltip.trade.background' },
} as const;

export type ExplainedFigure = keyof typeof GOODS_PRO_EXPLANATIONS;
