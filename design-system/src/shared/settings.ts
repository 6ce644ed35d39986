/** Where the page keeps what the elements load, and the address of the showcase. */
export const DesignSystemEnvironment = { assetsBasePath: './assets', basePathWeb: '/elements' } as const;

/** The names of the form controls' input events: `lxChange` for "change", and so on; `update` alone has no prefix. */
export const InputEventType = {
  CHANGE: 'change',
  FOCUS: 'focus',
  BLUR: 'blur',
  UPDATE: 'update',
  KEY_DOWN: 'keyDown',
  KEY_UP: 'keyUp',
  KEY_PRESS: 'keyPress',
  CLICK: 'click',
  INPUT: 'input',
  SLIDE_CHANGE: 'slideChange',
} as const;
export type InputEventType = (typeof InputEventType)[keyof typeof InputEventType];

export interface HourSlot {
  /** "HH:mm" */
  hour: string;
  selected: boolean;
}

/** The file types that have an icon: a MIME type, or an extension as some phones give it. */
export const FileMimeType = {
  pdf: 'application/pdf',
  pdfMobile: '.pdf',
  word: 'application/msword',
  word2013: 'application/vnd.openxmlformats-officedocument.wordprocessingml.document',
  wordMobile: '.docx',
  wordMobileBis: '.doc',
  excel: 'application/vnd.ms-excel',
  excelMobile: '.xlsx',
  excel2013: '.xls',
  androidApp: 'application/vnd.android.package-archive',
  androidAppFromMobile: '.apk',
  audio: 'audio/mp3',
  audioMobile: '.mp3',
} as const;

export const PercentageColor = { RED: 'red', ORANGE: 'orange', GREEN: 'green', GREY: 'grey' } as const;

/** The status of a point on a trip, as the trip's data writes it. */
export const TripPointStatus = { TRIPSTART: 'd', ORANGE: 'F', YELLOW: 'M', GREEN: 'A', TRIPEND: 'a' } as const;
