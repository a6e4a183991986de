import { AppInfo } from '../../core/AppInfo.ts';
import type { PopUpControllerPort } from '../../core/ports/popups.ts';

/** The popups of the running game, or the shell's when there is none. */
export const openPopups = (): PopUpControllerPort =>
  AppInfo.gameMovie?.popupController ?? AppInfo.preLoader.popUpController;
