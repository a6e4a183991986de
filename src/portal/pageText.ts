import { inChosenLanguage } from '../core/inChosenLanguage.ts';
import type { ByLanguage } from '../core/inChosenLanguage.ts';
import { page } from './page.ts';

/** Says that an answer was lost. The same bad line may have kept the portal's texts away. */
const failure: ByLanguage = {
  km: 'មានកំហុសកើតឡើងពេលកំពុងដំណើរការ',
  en: 'An error occurred during processing',
  th: 'เกิดข้อผิดพลาดระหว่างดำเนินการ',
};

/** A text of the dialogs in the player's language, read each time it is shown, for the table changes with the language. */
export const pageText = (key: string): string =>
  page.Language[key] ?? (key === 'NotifiMess3' ? inChosenLanguage(failure) : '');
