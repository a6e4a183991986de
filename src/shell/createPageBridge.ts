import { AppInfo } from '../core/AppInfo.ts';
import type { FittingRecord } from '../core/AppInfo.ts';
import { shownToMaster } from '../core/money.ts';
import { PreLoaderConfig } from '../core/PreLoaderConfig.ts';
import { withPassword } from '../lobby/signIn/ways.ts';
import type { Way } from '../lobby/signIn/ways.ts';
import { amount, id, maybe, readJson, record, some } from '../net/protocol/json.ts';
import { webReplies } from '../net/protocol/webApi.ts';
import { platform } from '../platform/Platform.ts';
import type { BrowserWindow } from '../platform/Platform.ts';
import { awards, readAwardRecords } from '../popups/rewards/AwardRecord.ts';
import { addressOf, webAddressOf } from '../portal/addresses.ts';
import { formCredentials } from '../portal/formCredentials.ts';
import { closeDialogs } from '../portal/loadDialogs.ts';
import { webKinds } from '../portal/PageBridge.ts';
import type { PageBridge } from '../portal/PageBridge.ts';
import { isPortalAddress } from '../portal/portalPage.ts';
import { tellLostSignIn } from '../portal/tellFailure.ts';
import type { PreLoader } from './PreLoader.ts';
import { PurchaseSession } from './store/PurchaseSession.ts';

declare module '../core/AppInfo.ts' {
  interface AppInfoOperations {
    /** The window that the portal's pages opened last. */
    referAppBrowser?: BrowserWindow;
  }
}

declare module '../core/PreLoaderConfig.ts' {
  interface PreLoaderConfig {
    /** Used while the portal has named no page of its own on the social network. */
    PathToMessenger?: string;
    PathToFanpage?: string;
  }
}

/** A gift that opens by itself. `Vip` is the player's new level. */
const gifts = some(record({ Award: awards, Level: maybe(amount), Coin: amount, Vip: amount }));

/**
 * The canvas app as the portal's pages see it. They fix the names and the arguments, and may write a number as a text.
 */
export function createPageBridge(preLoader: PreLoader): PageBridge {
  const { screenController, popUpController } = preLoader;

  const openSocial = (messenger: boolean, otherwise?: string): void => {
    const page = Number(PreLoaderConfig.IdFanpage);
    if (page > 0) AppInfo.openFacebookApp(page, messenger);
    else if (otherwise) AppInfo.openAppAvailability(otherwise);
  };

  const bridge: PageBridge = {
    updateCoin: (coins) => AppInfo.updateCoin(readJson(maybe(amount), coins, 'coins')),
    updateAvatar: (link) => AppInfo.updateAvatar(link),

    loginMaster(userId, email, _unused, flashVar, master) {
      const credentials = formCredentials.take();
      const Data = readJson(webReplies.GetFlashVar, { ...master, userId, email, flashVar }, 'loginMaster');
      // The portal has let the player in already, and may refuse only the keys for a phone.
      const way: Way = async (...question) => {
        const reply = credentials && !platform.isBrowser ? await withPassword(credentials)(...question) : undefined;
        return reply?.Code === 1 ? reply : { Code: 1, Message: '', Data };
      };
      void preLoader.signIn.enter(way).then(({ text }) => text !== undefined && tellLostSignIn(text));
    },

    completeUpdateProfile: () => screenController.lobbyScreen.onCompleteUpdateProfile(),
    updateNoReadMessageCount: (count) =>
      screenController.lobbyScreen.updateRemainMessageCount(readJson(amount, count, 'letters')),
    registerCallbackAfterScale: (callback: (fit: FittingRecord) => void) =>
      void AppInfo.listCallbackAfterScale.push(callback),
    joinGame(game) {
      const gameId = readJson(maybe(id), game, 'game');
      if (gameId === undefined || screenController.isLogin() || screenController.isLoading()) return;
      closeDialogs();
      popUpController.hideAllButRewards();
      if (PreLoaderConfig.miniGameConfig?.GameID === gameId) return;
      // Pages open over games too, which are left first.
      if (!screenController.isLobby()) screenController.showLobbyScreen();
      screenController.lobbyScreen.joinGame(gameId);
    },

    // The lobby has none of these; older pages still call them.
    onButtonUpdateInfoClick: () => undefined,
    rebuildFooter: () => undefined,
    rebuildMenu: () => undefined,

    updatePassword: (password) => screenController.updatePassUser(password),

    showPopupReward(reward, askedAt) {
      const [gift] = readJson(gifts, reward, 'gift');
      if (!gift) return;
      preLoader.globalCompoController.showGetReward(gift.Award, gift.Level);
      // A newer balance may be from before the reward.
      if (gift.Coin > 0 && !AppInfo.setBalance(shownToMaster(gift.Coin), askedAt))
        preLoader.requestController?.getUserCoin();
      if (gift.Vip) screenController.updateInfoVip(gift.Vip);
    },
    showPopupObtained: (record) => popUpController.showPopupObtained(readAwardRecords(record)),

    showPopupForWeb(written, linkOrText) {
      const kind = readJson(maybe(id), written, 'kind');
      const page = webAddressOf(linkOrText);
      if (kind === webKinds.notice) popUpController.showPopupNotify(linkOrText);
      else if (!page) console.warn(`This link is not opened: ${linkOrText}`);
      else if (kind === webKinds.inPlace) platform.openWindow(page, '_self');
      else if (kind === webKinds.newWindow) platform.openWindow(page, '_blank');
    },

    facebook: {
      showMessenger: () => openSocial(true, PreLoaderConfig.PathToMessenger),
      showFanpage: () => openSocial(false, PreLoaderConfig.PathToFanpage),
    },

    openLink(link, options, onExit, target) {
      const opened = AppInfo.openLink(link, options, onExit, target);
      AppInfo.referAppBrowser = opened;
      let address = addressOf(link);
      opened?.on('loadstart', (event) => (address = event.url));
      // Any page could send this; only the portal's own may sign the player in again.
      opened?.on('message', ({ data }) => {
        const asksToClose = (data as { close?: unknown } | null)?.close === true;
        if (asksToClose && opened === AppInfo.referAppBrowser && isPortalAddress(address)) bridge.reLogin();
      });
    },
    reLogin() {
      AppInfo.referAppBrowser?.close();
      AppInfo.referAppBrowser = undefined;
      // The page may have signed somebody else in.
      void preLoader.signIn.enter(undefined, 0);
    },

    showSpinner: () => platform.showSpinner(),
    hideSpinner: () => platform.hideSpinner(),
    iapHelper: { order: (product) => PurchaseSession.createSession(product as string) },
  };
  return bridge;
}
