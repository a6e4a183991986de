import { loadCode } from '../core/utilities/loadCode.ts';
import { PortalAddresses } from './addresses.ts';
import { ClientHelper, HTML5WebHelper, MiniGameHTML5 } from './ClientHelper.ts';
import { ClientInstantHelper } from './ClientInstantHelper.ts';
import { ClientWebHelper } from './ClientWebHelper.ts';
import { ItemUserClientWebHelper } from './features/ItemUserClientWebHelper.ts';
import { UserInfoClientWebHelper } from './features/UserInfoClientWebHelper.ts';
import { GetInfoGuild } from './guildOverview.ts';
import { Jackpot2 } from './Jackpot2.ts';
import { Loading } from './Loading.ts';
import { useDialogs } from './loadDialogs.ts';
import { LuckySpinWebHelper } from './LuckySpinWebHelper.ts';
import { methodName } from './methodName.ts';
import { resetPageValues } from './page.ts';
import { loadPageTexts } from './pageTexts.ts';
import { createApiRequest, getPlatForm, PLATFORM } from './web/createApiRequest.ts';
import { WebAPIController } from './WebAPIController.ts';

/** Result codes of the portal's social sign-in, for its pages. */
const OAuthCode = { Success: 0, Failed: 1, NewAccount: 2, SMS: 3, SecureCode: 4, InactiveUser: 5 };

/** What the canvas app and the portal's pages find on the page's global object from the start. */
const pageObjects = {
  /** Older pages look there for the addresses below. */
  global: globalThis,
  ClientWebHelper,
  ClientInstantHelper,
  LuckySpinWebHelper,
  Jackpot2,
  ItemUserClientWebHelper,
  UserInfoClientWebHelper,
  ClientHelper,
  HTML5WebHelper,
  MiniGameHTML5,
  // The rest of it comes with the dialogs.
  GuildClientWebHelper: { GetInfoGuild },
  WebAPIController,
  Loading,
  methodName,
  createApiRequest,
  getPlatForm,
  PLATFORM,
  OAuthCode,
};

/** Puts the page layer in place. Runs once, before the canvas app starts. */
export function installPortal(): void {
  resetPageValues();
  Object.assign(globalThis, pageObjects);
  for (const name of ['ApiRoot', 'ApiRootUrl', 'ApiUrl', 'ApiMobileUrl'] as const) {
    Object.defineProperty(globalThis, name, { get: () => PortalAddresses[name], configurable: true });
  }
  useDialogs(async () => {
    const dialogs = await loadCode(() => import('./dialogs/index.ts'));
    dialogs.installDialogs();
    return dialogs;
  });
  void loadPageTexts('km');
}
