import { AnimationBuilder, createAnimation } from '@ionic/core/components';
import { whenDrawn } from './when-drawn';

const DURATION_MS = 200;

const hasHeader = (page: Element): boolean => !!page.querySelector('ecl-navigation-header');

/**
 * A change of page: the old one stays until the new one is whole. Then it takes the old one's place at once, so that the header seems to
 * stand still, and its content fades in.
 */
export const fadeContent: AnimationBuilder = (_, { enteringEl, leavingEl }: { enteringEl: HTMLElement; leavingEl: HTMLElement }) => {
  const content = hasHeader(enteringEl) && hasHeader(leavingEl) ? enteringEl.querySelector('ion-content') : null;
  const change = createAnimation()
    .duration(DURATION_MS)
    .easing('ease-out')
    .addAnimation([
      createAnimation().addElement(enteringEl).beforeRemoveClass('ion-page-invisible'),
      // It is taken away a moment after the animation, and must not be seen again until then.
      createAnimation().addElement(leavingEl).fromTo('opacity', '0', '0').afterStyles({ visibility: 'hidden' }),
      createAnimation()
        .addElement(content ?? enteringEl)
        .fromTo('opacity', '0.01', '1'),
    ]);
  // It may come back without an animation, as the home page does.
  leavingEl.addEventListener('ionViewWillEnter', () => leavingEl.style.removeProperty('visibility'), { once: true });
  const play = change.play.bind(change);
  change.play = async (options) => {
    await whenDrawn(enteringEl);
    return play(options);
  };
  return change;
};
