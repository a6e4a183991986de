import type * as dialogs from './dialogs/index.ts';
import { askForLostPageTexts } from './pageTexts.ts';

export type Dialogs = typeof dialogs;

let load: (() => Promise<Dialogs>) | undefined;
let loaded: Promise<Dialogs> | undefined;

/** The dialogs are a download of their own, fetched when the first one opens. */
export function useDialogs(loader: () => Promise<Dialogs>): void {
  load = loader;
  loaded = undefined;
}

export function loadDialogs(): Promise<Dialogs> {
  if (!load) return Promise.reject(new Error('the portal layer is not installed'));
  askForLostPageTexts();
  loaded ??= load();
  // A download that broke off is tried again by the next dialog.
  loaded.catch(() => (loaded = undefined));
  return loaded;
}

/** Closes all that are open, without loading them for it. */
export function closeDialogs(): void {
  loaded?.then((dialogs) => dialogs.closeAllDialogs()).catch(() => undefined);
}

/** They lie above the canvas, and would cover its notices. */
export function hideDialogs(isHidden: boolean): void {
  loaded?.then((dialogs) => (dialogs.dialogLayer().hidden = isHidden)).catch(() => undefined);
}

/** Whether one of them covers the canvas. */
export const isDialogOpen = (): boolean => document.querySelector('#portalDialogs .modal-in') !== null;

export function withDialogs(use: (dialogs: Dialogs) => void): void {
  loadDialogs()
    .then(use)
    .catch((reason: unknown) => console.error('The dialogs could not be loaded:', reason));
}
