import { AppInfo } from '../../core/AppInfo.ts';
import { WebAPIController } from '../../portal/WebAPIController.ts';

declare module '../../core/AppInfo.ts' {
  interface PlayerProfile {
    /** What is in the player's bag. */
    myListItem?: unknown[];
  }
}

/** The portal names the items in the player's language, so a new language needs them anew. */
export function loadBag(): void {
  WebAPIController.callAPIBag<unknown[]>(({ Data }) => {
    AppInfo.MyInfo.myListItem = Data;
  });
}
