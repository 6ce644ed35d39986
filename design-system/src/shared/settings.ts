/** The folder with the files that the elements load, and the path of the showcase. */
export const DesignSystemEnvironment = { assetsBasePath: './assets', basePathWeb: '/elements' } as const;

/** The kinds of events that form controls send. The event of the kind "change" is `lxChange`, and so on; only `update` has no prefix. */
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
  /** Start of the slot, as "HH:mm". */
  hour: string;
  selected: boolean;
}

/** The file types that have an icon: MIME types, and file extensions, which some phones give instead. */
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

/** The status of a point on a trip, as coded in the trip's data. */
export const TripPointStatus = { TRIPSTART: 'd', ORANGE: 'F', YELLOW: 'M', GREEN: 'A', TRIPEND: 'a' } as const;
