/**
 * Fills a 32rem frame with twelve paragraphs, enough text to scroll the title away, first plain
 * and then with the floating button.
 */
const page = {
  componentText: 'Mes remboursements',
  description: 'Mis à jour le 12/12/2026',
  style: { height: '32rem', background: 'var(--color-white)' },
  html: `<div style="padding: 1.6rem">${'<p>Consultation du 01/12/2026 : 26,50 € remboursés.</p>'.repeat(12)}</div>`,
};

export default [{ title: 'Une page à faire défiler', props: [page, { ...page, fabButton: true, presence: true, colorDot: '#26713a' }] }];
