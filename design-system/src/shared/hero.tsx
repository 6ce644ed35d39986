import { EventEmitter, h } from '@stencil/core';
import type { Agent, QuickAction } from '../navigation/lx-quick-action-bar/lx-quick-action-bar';
import { resend, tap } from './events';
import { words } from './words';

export interface PersonBadge {
  badgeTitle?: string;
  /** Address of a picture in the badge. */
  badgeIcon?: string;
  /** "red", "green", "orange", "transparent" or "white". */
  badgeBgColor?: string;
  /** Decides the text of a badge without title. */
  beaconActive?: boolean;
}

const BADGE_COLORS: Record<string, string> = {
  red: '#F1644A',
  green: '#7ED321',
  orange: '#FF9F00',
  transparent: 'transparent',
  white: 'white',
};

/** The colour that a badge's record names; none for any other word. */
export const badgeColor = (name = '') => BADGE_COLORS[name] ?? '';

export const personBadge = ({ badgeTitle, badgeIcon, badgeBgColor, beaconActive }: PersonBadge, tapped: EventEmitter<MouseEvent>) => (
  <button type="button" class={{ badge: true, white: badgeBgColor === 'white' }} onClick={tap(tapped)}>
    <lx-badge
      badgeText={badgeTitle || (beaconActive ? words.beaconActive : words.beaconInactive)}
      badgeImage={badgeIcon}
      backgroundColor={badgeColor(badgeBgColor)}
    />
  </button>
);

/** The arrows of a carousel over the whole ground. */
export const groundArrows = {
  names: ['ios-arrow-dropleft', 'ios-arrow-dropright'] as [string, string],
  size: 'min(3.938rem, 12vw)',
  color: 'white',
};

/** Marks the record of the person who is shown, and no other; not where the page keeps them from changes. */
export const selectPerson = (people: { selected?: boolean }[], at: number) =>
  people.forEach((person, index) => {
    if (!Object.isFrozen(person)) person.selected = index === at;
  });

/** A picture in place of the red ground. */
export const groundPicture = (address: string) => ({ backgroundImage: address ? `url(${JSON.stringify(address)})` : undefined });

interface WithQuickActions {
  ctas: QuickAction[];
  isCtaAnimationPresent: boolean;
  isLazyLoadingActive: boolean;
  clickedCta: EventEmitter<unknown>;
  clickedAgent: EventEmitter<unknown>;
}

/** Quick actions over the lower edge of the ground. */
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
