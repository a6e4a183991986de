import { page } from './page.ts';

/** A text of the dialogs in the player's language, read each time it is shown, for the table changes with the language. */
export const pageText = (key: string): string => page.Language[key] ?? '';
