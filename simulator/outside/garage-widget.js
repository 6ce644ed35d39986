// Replaces the partner's garage locator, and offers the calls that the app makes. Shows three garages in a list and on a plain map.
{
  // `place` is a percentage from the left and the top of the map, so [31, 38] lies left of the
  // middle and above it.
  const GARAGES = [
    {
      id: 'G69-1041',
      name: 'Carrosserie des Tilleuls',
      address1: '27 rue de la Forge',
      address2: '',
      zip: '69003',
      city: 'LYON',
      tel: '0465710611',
      darvaCode: '69D1041',
      sidexa: 'S691041',
      place: [31, 38],
    },
    {
      id: 'G69-1187',
      name: 'Garage du Pont Neuf',
      address1: '4 quai des Arts',
      address2: 'Bâtiment B',
      zip: '69007',
      city: 'LYON',
      tel: '0465710627',
      darvaCode: '69D1187',
      sidexa: 'S691187',
      place: [55, 66],
    },
    {
      id: 'G69-1302',
      name: 'Atelier Mobilité Villeurbanne',
      address1: '112 avenue des Platanes',
      address2: '',
      zip: '69100',
      city: 'VILLEURBANNE',
      tel: '0465710638',
      darvaCode: '69D1302',
      sidexa: 'S691302',
      place: [74, 29],
    },
  ];

  // The margin of minus half the width and height centres a marker on its point instead of hanging
  // it from its corner.
  const STYLE = `
    .garages { display: flex; flex-wrap: wrap; height: 100%; overflow: auto; font-size: 1.4rem; line-height: 1.5; color: #222; }
    .garages ol { flex: 1 1 26rem; margin: 0; padding: 0; list-style: none; }
    .garages li button { display: block; width: 100%; padding: 1.2rem 1.6rem; border: 0; border-bottom: 1px solid #ddd;
      background: #fff; color: inherit; font: inherit; text-align: left; cursor: pointer; }
    .garages li button[aria-pressed='true'] { box-shadow: inset 0.4rem 0 var(--color-brand-primary-01); background: var(--color-brand-tint); }
    .garages strong { display: block; }
    .garages .map { position: relative; flex: 2 1 30rem; min-height: 22rem;
      background: #e9eef0 repeating-linear-gradient(35deg, transparent 0 7rem, #fff 7rem 7.8rem); }
    .garages .map span { position: absolute; width: 2.8rem; height: 2.8rem; margin: -1.4rem; border-radius: 50%;
      background: var(--color-brand-primary-01); color: #fff; line-height: 2.8rem; text-align: center; }
    .garages .map span.chosen { outline: 0.4rem solid color-mix(in srgb, var(--color-brand-primary-01) 40%, transparent); }`;

  // Create it, register handlers with `on`, then call `initDisplay` to draw. The selection lives
  // in `#selected`, and `#mark` copies it to the list and the map, so a change of selection must
  // be followed by `#mark`.
  class Widget {
    SELECT_POI_EVENT = 'selectPoi';
    CLEAR_SELECT_POI_EVENT = 'clearSelectPoi';
    #element;
    #handlers = [];
    #selected;

    constructor(element, options) {
      if (!options?.appId || !options.appCode) throw new Error('The garage locator needs its application and code');
      this.#element = element;
    }

    onReady(callback) {
      // Defers the callback until the calling code has finished, even though nothing has to load.
      setTimeout(callback);
    }

    initDisplay() {
      const rows = GARAGES.map(
        ({ id, name, address1, zip, city }, index) =>
          `<li><button type="button" data-id="${id}"><strong>${index + 1}. ${name}</strong>${address1}<br>${zip} ${city}</button></li>`,
      );
      const points = GARAGES.map(
        ({ id, place: [x, y] }, index) => `<span data-id="${id}" style="left:${x}%;top:${y}%">${index + 1}</span>`,
      );
      // A row and its marker carry the same `data-id`, which lets one click listener and `#mark`
      // treat both alike.
      this.#element.innerHTML = `<style>${STYLE}</style><div class="garages"><ol>${rows.join('')}</ol><div class="map" aria-hidden="true">${points.join('')}</div></div>`;
      this.#element.addEventListener('click', this.#choose);
      // Sets `aria-pressed` on the rows from the start, and shows a garage chosen with
      // `displayPoi` before the drawing.
      this.#mark();
    }

    on(event, handler) {
      this.#handlers.push({ event, handler });
    }

    /**
     * Marks the garage without telling the handlers; `#choose` does that itself after a click.
     */
    displayPoi(id) {
      this.#selected = id;
      this.#mark();
    }

    clearSelection() {
      this.#selected = undefined;
      this.#mark();
      this.#tell(this.CLEAR_SELECT_POI_EVENT);
    }

    destroy() {
      this.#element.removeEventListener('click', this.#choose);
      this.#element.innerHTML = '';
    }

    /**
     * An arrow function in a field keeps `this` when called as a listener, and gives `destroy` the
     * same reference to remove. A click outside a row or marker finds no garage and leaves the
     * selection as it is.
     */
    #choose = ({ target }) => {
      const garage = GARAGES.find(({ id }) => id === target.closest('[data-id]')?.dataset.id);
      if (!garage) return;
      this.displayPoi(garage.id);
      this.#tell(this.SELECT_POI_EVENT, garage);
    };

    #mark() {
      for (const part of this.#element.querySelectorAll('[data-id]')) {
        const isSelected = part.dataset.id === this.#selected;
        part.classList.toggle('chosen', isSelected);
        // The boolean is written as 'true' or 'false', the text that the style's selector tests.
        if (part.localName === 'button') part.setAttribute('aria-pressed', isSelected);
      }
    }

    #tell(event, garage) {
      // When the selection is cleared, handlers get the event with an undefined garage.
      for (const known of this.#handlers) if (known.event === event) known.handler({ type: event }, garage);
    }
  }

  window.evermaps = { customer: { assercar: { select: { client: { Widget } } } } };
}
