import { AnimationBuilder, createAnimation } from '@ionic/core/components';

const DURATION_MS = 200;

const hasHeader = (page: Element): boolean => !!page.querySelector('ecl-navigation-header');

/** A change of page: the new one takes the old one's place at once, so that the header seems to stand still, and its content fades in. */
export const fadeContent: AnimationBuilder = (_, { enteringEl, leavingEl }: { enteringEl: HTMLElement; leavingEl: HTMLElement }) => {
  const content = hasHeader(enteringEl) && hasHeader(leavingEl) ? enteringEl.querySelector('ion-content') : null;
  return createAnimation()
    .duration(DURATION_MS)
    .easing('ease-out')
    .addAnimation([
      createAnimation().addElement(enteringEl).beforeRemoveClass('ion-page-invisible'),
      createAnimation().addElement(leavingEl).fromTo('opacity', '0', '0'),
      createAnimation()
        .addElement(content ?? enteringEl)
        .fromTo('opacity', '0.01', '1'),
    ]);
};
