import { page } from './page.ts';

/** The page layer's one busy indicator. Before the canvas app has started there is none. */
export const Loading = {
  Show(): void {
    page.ClientHtmlGameHelper?.showSpinner();
  },
  Hide(): void {
    page.ClientHtmlGameHelper?.hideSpinner();
  },
  Opacity(): void {},
};
