/** Default picture of a marker, as a data URL that needs no request. */
const PIN =
  'data:image/svg+xml,<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 24 24"><path fill="%23c5281c" d="M12 24C7 17 4 13 4 8a8 8 0 0 1 16 0c0 5-3 9-8 16z"/></svg>';

/** Creates a simulated map service for tests and examples. It draws a simple pattern as its map, and records its calls. */
export function fakeMaps() {
  const calls = [];
  const note = (...call) => calls.push(call);
  const maps = [];
  return {
    calls,
    /** Options of each created map. Tests use them to move or tap the map. */
    maps,
    create(place, options) {
      let { centre } = options;
      const field = document.createElement('div');
      field.style.cssText =
        'position:relative;height:100%;overflow:hidden;background:repeating-linear-gradient(0deg,#fff 0 6px,transparent 6px 60px),repeating-linear-gradient(90deg,#fff 0 6px,transparent 6px 90px) #e8efe6';
      place.replaceChildren(field);
      const put = (point) => ({ left: `${50 + (point.lng - centre.lng) * 2000}%`, top: `${50 - (point.lat - centre.lat) * 2000}%` });
      maps.push({ ...options, field, moveTo: (point) => (centre = point) });
      note('create', centre, options.zoom);
      return {
        centre: () => centre,
        panTo: (point) => note('panTo', (centre = point)),
        jumpTo: (point) => note('jumpTo', (centre = point)),
        setZoom: (zoom) => note('setZoom', zoom),
        fit: (points) => note('fit', points),
        addMarker({ point, image, onClick }) {
          const marker = Object.assign(document.createElement('img'), { src: image ?? PIN, alt: '', onclick: onClick ?? null });
          marker.style.cssText = 'position:absolute;width:24px;height:24px;margin:-24px -12px';
          const move = (goal) => Object.assign(marker.style, put(goal));
          move(point);
          field.append(marker);
          return { move: (goal) => (note('move', goal), move(goal)), remove: () => marker.remove() };
        },
        group: () => () => undefined,
        addLine: (points, { color }) => note('addLine', points, color),
        end: () => (note('end'), field.remove()),
      };
    },
    find: async () => [{ lat: 48.85, lng: 2.35 }],
    addressesAt: async () => [
      { address: 'Bâtiment A', components: [] },
      { address: '1 rue de la Paix, Paris', components: ['Paris'] },
    ],
    predict: async (text) => ['rue de la Paix, Paris', 'place de la Paix, Lyon'].map((place) => ({ description: `${text} ${place}` })),
  };
}
