import type { Page } from './Page.ts';

/** The portal's pages and form actions by path, as "/Account/PushNotiView". Each area adds its own table. */
export const pages: Record<string, Page> = {
  // An empty answer: no notice to show.
  '/Account/PushNotiView': () => '',
};
