import { describe, expect, it } from '@stencil/vitest';
import { cleanMarkup } from './markup';

const hit = '<img src=x onerror=hit()>';

describe('markup from outside', () => {
  it.each([
    // Texts, ordinary markup and harmless styles are kept.
    ['<ul><li>Un <b class="a" part="b">mot</b></li></ul>', '<ul><li>Un <b class="a" part="b">mot</b></li></ul>'],
    ['<a href="tel:3456" target="_blank">3456</a>', '<a target="_blank" href="tel:3456" rel="noopener">3456</a>'],
    ['<p style="color: red; position: fixed; background: url(x)">x</p>', '<p style="color: red;">x</p>'],
    ['<section>un <font>mot</font></section>', 'un mot'],
    // Markup that could run code or load files is removed, and so are ids and names, which scripts could mistake for parts of the page.
    [`a${hit}<svg onload=hit()></svg><iframe src="/"></iframe><b id="body" name="cookie">b</b>`, 'a<b>b</b>'],
    [
      '<a href=" java\tscript:hit()">a</a><a href="&#1;JaVaScRiPt&colon;hit()">b</a><a href="data:text/html,c">c</a>',
      '<a>a</a><a>b</a><a>c</a>',
    ],
    // Markup that browsers would read differently when they parse the result again is made harmless.
    [`<math><mtext><table><mglyph><style><!--</style><img title="--&gt;${hit}">`, ''],
    [`<noscript><p title="</noscript>${hit}">`, '<p></p>'],
    [`<svg></p><style><a id="</style>${hit}">`, '<p></p>"&gt;'],
  ])('is made harmless: %s', (markup, expected) => {
    const clean = cleanMarkup(markup);
    expect(clean).toBe(expected);
    const page = document.createElement('div');
    page.innerHTML = clean;
    expect(page.innerHTML).toBe(clean);
  });
});
