import { AnimationBuilder, createAnimation } from '@ionic/core/components';
import { whenDrawn } from './when-drawn';

const DURATION_MS = 200;

const isCovered = (): boolean => !!document.querySelector<HTMLLxLoaderElement>('lx-loader')?.isActive;
const isMotionReduced = (): boolean => matchMedia('(prefers-reduced-motion: reduce)').matches;

/** A change of page: the old one stays until the new one is whole, which then fades in over it; behind the loader, it is there at once. */
export const fadeContent: AnimationBuilder = (_, { enteringEl, leavingEl }: { enteringEl: HTMLElement; leavingEl: HTMLElement }) => {
  // On the way back, it would lie under the old one.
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
    // Ionic takes this back when the page shows again.
    leavingEl.setAttribute('aria-hidden', 'true');
    return play(options);
  };
  return change;
};
