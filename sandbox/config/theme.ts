import type { ThemeFile } from '../../src/ui/themed/loadTheme.ts';

/** Of the themed controls. They keep the looks that the app draws for them. */
export const theme: ThemeFile = { thumbSize: 20 };
