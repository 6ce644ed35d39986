/*
 * Renders a fixed list of radio buttons to try out its layout under strain. The data is constant
 * and no choice is handled here, so what happens on a click is up to `lx-radio-buttons-list`.
 */
import { Component, h } from '@stencil/core';

const SENTENCE = 'If you have bought your car as a new one and have driven it for more than 200,000 km, choose this package please.';
const PACKAGE = { text: 'Up to 3.000€ purchasing price', subtext: '124,99 € / year incl. 19% TVA', checked: false };

/**
 * The sentence has 113 characters. Nine of them make 1017, cut to 950, so the long text ends in
 * the middle of the ninth, without spaces between the repetitions.
 */
const PACKAGES = [
  { id: 1, text: SENTENCE.repeat(9).slice(0, 950), subtext: 'dsd', value: 'one', checked: false, tooltipActive: false },
  { ...PACKAGE, id: 2, value: 'two', tooltipActive: false },
  { ...PACKAGE, id: 3, value: 'three', tooltipActive: true },
  { ...PACKAGE, id: 4, value: 'four', tooltipActive: true },
];

/** A page with one question, one of whose answers is far longer than the others. */
@Component({ tag: 'test-page', styleUrl: 'test-page.scss' })
export class TestPage {
  render() {
    return (
      <div class="test-page">
        <lx-radio-buttons-list
          inputTitle="Please choose a package first"
          radioButtonList={PACKAGES}
          tooltipActive
          tooltipText="Für Dokumente, die üblicherweise an den Versicherungsnehmer geschickt werden, keine Kopien oder Sonderanforderungen"
          iconOne="info-red"
          iconTwo="info-outline-red"
          noEllipsis
          dividerFullWidth
          padding
          disabled={false}
        />
      </div>
    );
  }
}
