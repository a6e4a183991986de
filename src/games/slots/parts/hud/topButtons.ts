import { AppInfo } from '../../../../core/AppInfo.ts';
import { ClientWebHelper } from '../../../../portal/ClientWebHelper.ts';
import { page } from '../../../../portal/page.ts';
import { slot } from '../../framework/slot.ts';

declare module '../../../../core/PreLoaderConfig.ts' {
  interface PreLoaderConfig {
    /** Switches of the top bar's buttons, in games that read them. */
    ConfigButtonTop?: Record<string, { Enable: boolean | number } | undefined>;
  }
}

export interface TopButton {
  name: string;
  frame: string;
  /** Its frame lies in the game's button atlas, not in the top atlas. */
  isInButtonAtlas?: boolean;
  action?: () => void;
}

/** The buttons that a top bar can have. A game changes one by spreading it. */
export const topButtons = {
  buy: { name: 'btnBuy', frame: 'btnBuy', action: () => ClientWebHelper.showDepositBrisa() },
  settings: {
    name: 'btnGameSetting',
    frame: 'BtnSetting',
    action: () => slot().componentController.compoSetting?.show(),
  },
  home: { name: 'btnHome', frame: 'btnHome', action: () => AppInfo.onRequestBackToLobby() },
  mail: { name: 'btnMail', frame: 'btnMail', action: () => ClientWebHelper.showPopupMessage() },
  guide: { name: 'a.nodeGuide', frame: 'BtnGuide', action: () => slot().popupController.showPopupTutorialThanThu() },
  otherGames: { name: 'a.nodeOther', frame: 'btnMinigame' },
  event: { name: 'btnEvent', frame: 'btnEvent', action: () => ClientWebHelper.showPopupEvent() },
  gift: {
    name: 'btnGift',
    frame: 'BtnGift',
    isInButtonAtlas: true,
    action: () => ClientWebHelper.showPopupEventGiftCode(),
  },
  fanPage: { name: 'btnFB', frame: 'btnFanPage', action: () => page.ClientHtmlGameHelper?.facebook.showFanpage() },
} satisfies Record<string, TopButton>;
