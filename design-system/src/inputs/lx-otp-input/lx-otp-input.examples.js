/**
 * Sample property sets for the field of a one-time code, on white and red grounds. Later spreads
 * win, so `clear` is `code` with a cleared background, and `407` fills three of six boxes.
 */
const code = { numbers: 6, positioning: 'left', placeholder: '', fillToLeft: true };
const clear = { ...code, isBackground: true, clearBackground: true };

export default [
  {
    title: 'Code reçu par SMS',
    ground: 'white',
    props: [
      { ...clear, prefilledValues: '407' },
      { ...clear, isMasked: true, prefilledValues: '407123' },
      { ...clear, prefilledValues: '407123', showError: true, typeError: 'Le code est incorrect. Il vous reste deux essais.' },
      { numbers: 4, isBlackVersion: true },
    ],
  },
  {
    title: 'Sur un fond rouge',
    ground: 'red',
    props: [
      { ...code, prefilledValues: '407' },
      { numbers: 6, showError: true, typeError: 'Le code est incorrect.' },
    ],
  },
];
