import { platform } from './Platform.ts';

const INDEX_SHOW = { TOP: 1, CENTER: 2, BOT: 3 } as const;
const TIME_SHOW = { SHORT: 1, LONG: 2 } as const;

/** The phone's own short message over the app. */
export const ToastGame = {
  INDEX_SHOW,
  TIME_SHOW,

  /** What the last value does is up to the phone's service. */
  showToast(text: string, position = 0, duration = 0, extra = 0): void {
    platform.call?.('ToastGame', 'show', [text, position || INDEX_SHOW.BOT, duration || TIME_SHOW.SHORT, extra || 50]);
  },
};
