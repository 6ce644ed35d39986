/**
 * Example props for a row of three badges. `item` ties the circle's shadow to `isActive`, so the
 * third badge ("Animaux") is dimmed and also has no shadow.
 */
const item = (icon, textLabel, secondLabel, isActive) => ({
  icon,
  textLabel,
  secondLabel,
  isActive,
  circleColor: 'var(--color-brand-tint)',
  hasCircleShadow: isActive,
});

export default [
  {
    title: 'Atteint et à atteindre',
    ground: 'sheet wide',
    props: [
      {
        ext: '.svg',
        padding: true,
        statusBadgeItems: [
          item('a09-car-insurance', 'Conduite', '120', true),
          item('a44-home-liability', 'Habitation', '45', true),
          item('a14-pet-insurance', 'Animaux', '0', false),
        ],
      },
    ],
  },
];
