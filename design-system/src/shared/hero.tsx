import { EventEmitter, h } from '@stencil/core';
import type { Agent, QuickAction } from '../navigation/lx-quick-action-bar/lx-quick-action-bar';
import { resend } from './events';
import { words } from './words';

export interface PersonBadge {
  badgeTitle?: string;
  /** URL of a picture in the badge. */
  badgeIcon?: string;
  /** Background of the badge: "red", "green", "orange", "transparent" or "white". */
  badgeBgColor?: string;
  /** Whether the beacon is active. A badge without `badgeTitle` says so. */
  beaconActive?: boolean;
}

const BADGE_COLORS: Record<string, string> = {
  red: '#F1644A',
  green: '#7ED321',
  orange: '#FF9F00',
  transparent: 'transparent',
  white: 'white',
};

/** Returns the CSS colour for the name in `badgeBgColor`, or "" for an unknown name. */
export const badgeColor = (name = '') => BADGE_COLORS[name] ?? '';

export const personBadge = ({ badgeTitle, badgeIcon, badgeBgColor, beaconActive }: PersonBadge, tapped: EventEmitter<MouseEvent>) => (
  <button type="button" class={{ badge: true, white: badgeBgColor === 'white' }} onClick={tapped.emit}>
    <lx-badge
      badgeText={badgeTitle || (beaconActive ? words.beaconActive : words.beaconInactive)}
      badgeImage={badgeIcon}
      backgroundColor={badgeColor(badgeBgColor)}
    />
  </button>
);

/** The arrows of a carousel that fills the red background. */
export const groundArrows = {
  names: ['ios-arrow-dropleft', 'ios-arrow-dropright'] as [string, string],
  size: 'min(3.938rem, 12vw)',
  color: 'white',
};

/** Marks the person at this index as selected, and the others as not selected. Frozen objects stay as they are. */
export const selectPerson = (people: { selected?: boolean }[], at: number) =>
  people.forEach((person, index) => {
    if (!Object.isFrozen(person)) person.selected = index === at;
  });

/** Returns the style that shows a picture in place of the red background. */
export const groundPicture = (address: string) => ({ backgroundImage: address ? `url(${JSON.stringify(address)})` : undefined });

interface WithQuickActions {
  ctas: QuickAction[];
  isCtaAnimationPresent: boolean;
  isLazyLoadingActive: boolean;
  clickedCta: EventEmitter<unknown>;
  clickedAgent: EventEmitter<unknown>;
}

/** Draws the quick actions over the lower edge of the background. */
export const quickActions = (element: WithQuickActions, agents: Agent[], isAgentAnimationPresent: boolean) => (
  <lx-quick-action-bar
    ctas={element.ctas}
    agents={agents}
    isCtaAnimationPresent={element.isCtaAnimationPresent}
    isAgentAnimationPresent={isAgentAnimationPresent}
    isLazyLoadingActive={element.isLazyLoadingActive}
    onClickedCta={resend(element.clickedCta)}
    onClickedAgent={resend(element.clickedAgent)}
  />
);
