import { AnimationBuilder, createAnimation } from '@ionic/core/components';
import { whenDrawn } from './when-drawn';

const DURATION_MS = 200;

const isCovered = (): boolean => !!document.querySelector<HTMLLxLoaderElement>('lx-loader')?.isActive;
const isMotionReduced = (): boolean => matchMedia('(prefers-reduced-motion: reduce)').matches;

/**
 * Transition between two pages: the old page stays until the new one is complete, which then fades in above it. Behind the loader, the new
 * page appears at once.
 */
export const fadeContent: AnimationBuilder = (_, { enteringEl, leavingEl }: { enteringEl: HTMLElement; leavingEl: HTMLElement }) => {
  // On the way back, the new page would otherwise be under the old one.
  enteringEl.style.zIndex = '101';
  const change = createAnimation()
    .addElement(enteringEl)
    .easing('ease-out')
    .beforeRemoveClass('ion-page-invisible')
    .fromTo('opacity', '0.01', '1');
  const play = change.play.bind(change);
  change.play = async (options) => {
    await whenDrawn(enteringEl);
    change.duration(isCovered() || isMotionReduced() ? 0 : DURATION_MS);
    // Hides the old page from screen readers. Ionic removes the attribute when the page is shown again.
    leavingEl.setAttribute('aria-hidden', 'true');
    return play(options);
  };
  return change;
};
