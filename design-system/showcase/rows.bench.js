// Measures what list rows cost: the time from adding a thousand rows to the page until they are painted, as elements and as plain HTML that
// looks the same. The page needs the design tokens and the elements.
const COUNT = 1000;
const ROUNDS = 24;

const makeElement = (label, value) =>
  Object.assign(document.createElement('lx-list-item-grey-title-1'), {
    padding: true,
    disableCursorPointer: true,
    subtitle: label,
    title: value,
  });

/** Returns a function that creates plain rows: copies of what an element renders, with the same style rules. */
async function plainRows() {
  const model = makeElement('Libellé', 'Valeur');
  document.body.append(model);
  await model.componentOnReady();
  const { adoptedStyleSheets, firstElementChild } = model.shadowRoot;
  const rules = adoptedStyleSheets.flatMap(({ cssRules }) => Array.from(cssRules, ({ cssText }) => cssText));
  const sheet = new CSSStyleSheet();
  sheet.replaceSync(rules.join('\n').replaceAll(':host', '.plain-row'));
  document.adoptedStyleSheets.push(sheet);
  model.remove();

  return (label, value) => {
    const row = document.createElement('div');
    row.className = 'plain-row';
    row.append(firstElementChild.cloneNode(true));
    row.querySelector('.subtitle').textContent = label;
    row.querySelector('.title').textContent = value;
    return row;
  };
}

/** Resolves after the next frame. */
const painted = () =>
  new Promise((done) =>
    requestAnimationFrame(() => {
      const { port1, port2 } = new MessageChannel();
      port1.onmessage = done;
      port2.postMessage('');
    }),
  );

async function time(make) {
  const list = document.createElement('div');
  list.append(...Array.from({ length: COUNT }, (_, at) => make(`Date d’effet ${at}`, `01/03/${at}`)));
  const start = performance.now();
  document.body.append(list);
  do await painted();
  while (!list.lastChild.offsetHeight);
  const taken = performance.now() - start;
  list.remove();
  await painted();
  return taken;
}

/** Returns the mean without the shortest and the longest quarter of the times, as other work of the computer slows some rounds down. */
const mean = (times) => {
  const middle = times.sort((a, b) => a - b).slice(ROUNDS / 4, -ROUNDS / 4);
  return middle.reduce((sum, each) => sum + each) / middle.length;
};

/** Returns the mean times for elements and for plain rows, in milliseconds. The rounds of the two alternate. */
export async function benchRows() {
  // Clears the page and its grid layout, so that only the rows are measured.
  document.body.style.display = 'block';
  document.body.replaceChildren();

  await customElements.whenDefined('lx-list-item-grey-title-1');
  const makePlain = await plainRows();
  const element = [];
  const plain = [];
  for (let round = 0; round < ROUNDS; round++) {
    element.push(await time(makeElement));
    plain.push(await time(makePlain));
  }
  return { element: mean(element), plain: mean(plain) };
}
