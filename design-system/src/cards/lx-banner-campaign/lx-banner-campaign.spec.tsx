/*
 * Renders the campaign banner with its real carousel and button, drives them through their shadow
 * roots and compares the events that reach the banner's host.
 */
import type Swiper from 'swiper';
import { expect, h, it, render } from '@stencil/vitest';
import '../../inputs/lx-primary-button/lx-primary-button';
import '../../navigation/lx-swiper/lx-swiper';
import './lx-banner-campaign';

const find = (root: Element, part: string) => root.shadowRoot!.querySelector<HTMLElement>(part)!;

it('lx-banner-campaign reports the slide shown and the slide whose button was tapped, and a tap on its bullets only once', async () => {
  const slides = [{ title: 'Été' }, { title: 'Hiver', buttonText: 'Voir' }];
  const { root, spyOnEvent } = await render(<lx-banner-campaign bannerSlideItems={slides} />);
  const [slide, button, bullets] = ['slideChangeEvent', 'buttonClicked', 'bottomBulletsClicked'].map(spyOnEvent);
  const swiper = find(root, 'lx-swiper') as HTMLLxSwiperElement;
  // A duration of 0 skips the transition.
  ((await swiper.getSwiperController()) as Swiper).slideTo(1, 0);
  // The first slide has no `buttonText`, so the first button found belongs to index 1.
  find(root, 'lx-primary-button').shadowRoot!.querySelector('button')!.click();
  find(swiper, '.bullets').click();
  expect([slide, button].map(({ events }) => events.map(({ detail }) => detail))).toEqual([[1], [1]]);
  // The banner stops the carousel's event and sends its own with that event as detail, hence one
  // entry, not two.
  expect(bullets.events.map(({ detail }) => detail.type)).toEqual(['bottomBulletsClicked']);
});
