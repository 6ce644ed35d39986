/**
 * Puts a round handle on a red front line and a grey back line; `call` names the method and the
 * position in percent.
 */
const line = (slot, color) => `<div slot="${slot}" style="height: 4.4rem; border-radius: 2.2rem; background: ${color}"></div>`;

export default [
  {
    title: 'Une poignée à faire glisser',
    ground: 'sheet',
    props: [
      {
        html: `${line('frontline', '#c5281c')}<div slot="slider" style="width: 4.4rem; height: 4.4rem; border-radius: 50%; background: #2b2624"></div>${line('backline', '#e4e1de')}`,
        call: ['slideToPercentage', 30],
      },
    ],
  },
];
