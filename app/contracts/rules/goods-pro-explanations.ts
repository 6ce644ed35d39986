const ACTIVITY = 'contract.mrc.myActivity';
const SITES = 'contract.mrc.mySites';

/** Returns the translation keys of numbered lines. "1 23" stands for two paragraphs, the second with two lines. */
const numbered = (key: string, numbers: string): string[][] =>
  numbers.split(' ').map((lines) => Array.from(lines, (number) => `${key}.tooltip.content${number}`));
const single = (title: string) => ({ title, paragraphs: [[`${title}.tooltip.content`]] });

/** Explanations of the figures in a professional contract, with a translation key for each line of each paragraph. */
export const GOODS_PRO_EXPLANATIONS = {
  'ca-global-ht': { ...single(`${ACTIVITY}.ca.global`), tracking: 'contracts.mrc.tooltip.globalCA' },
  'work-force': {
    title: `${ACTIVITY}.global.workforce`,
    paragraphs: numbered(`${ACTIVITY}.global.workforce`, '12'),
    tracking: 'contracts.mrc.tooltip.global.workforce',
  },
  'fire-guarantee': {
    title: `${SITES}.fire.guarantee.value`,
    paragraphs: numbered(`${SITES}.fire.guarantee`, '1 2345 6 7'),
    tracking: 'contracts.mrc.tooltip.fire.guarantee',
  },
  'precious-goods': { ...single(`${SITES}.precious.goods`), tracking: 'contracts.mrc.tooltip.precious.goods' },
  'occupant-quality': { ...single(`${SITES}.occupant.quality`), tracking: 'contracts.mrc.tooltip.occupant.quality' },
  'theft-protection': {
    title: `${SITES}.theft.protection`,
    paragraphs: numbered(`${SITES}.theft.protection`, '1 2'),
    tracking: 'contracts.mrc.tooltip.theft.protection',
  },
  'trade-background': { ...single(`${SITES}.trade.background`), tracking: 'contracts.mrc.tooltip.trade.background' },
} as const;

export type ExplainedFigure = keyof typeof GOODS_PRO_EXPLANATIONS;
