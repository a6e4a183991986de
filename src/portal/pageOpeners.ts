import { ownText } from './ownTexts.ts';
import { PreLoaderConfig } from '../core/PreLoaderConfig.ts';
import { withDialogs } from './loadDialogs.ts';
import { html, whenScriptsRun } from './markup.ts';
import type { Markup } from './markup.ts';
import { clearLoginKind, page } from './page.ts';
import { callPage, callPageLater } from './pageFunctions.ts';
import { pageText } from './pageText.ts';
import { announcePage, openPage, popupStyle, popupStyleOr3D, quietly } from './portalPage.ts';
import type { Show } from './portalPage.ts';
import { EventTracking } from './tracking.ts';
import { getPlatForm } from './web/createApiRequest.ts';
import { WebHelperCalls } from './web/WebHelperCalls.ts';

/** Most titles are keys of the page texts, a few older ones are the text itself. */
const titleOf = (title: string): string => pageText(title) || title;

const inLarge =
  (title: string): Show =>
  (dialogs, fragment) =>
    dialogs.PopupBrisa3.Show(pageText(title), fragment);

const inCoins =
  (title: string): Show =>
  (dialogs, fragment) =>
    dialogs.PopupCoinV2.Show(fragment, titleOf(title));

/** The registration and sign-in dialogs forget on closing which popup asked for them. */
const inTiny =
  (title: string): Show =>
  (dialogs, fragment) =>
    dialogs.PopupBrisaTiny.Show(pageText(title), fragment, undefined, undefined, clearLoginKind);

interface Styles {
  /** For style 2 and, without a `normal`, for 4. */
  theme: Show;
  normal?: Show;
  other?: Show;
  threeD: Show;
}

/** The portal's pages look different in the theme, in the older dialogs and in the 3D client. */
const byStyle =
  ({ theme, normal = theme, other = theme, threeD }: Styles): Show =>
  (dialogs, fragment) => {
    const styles: Record<number, Show> = { 2: theme, 4: normal };
    const show = page.IS_BC3D ? threeD : (styles[page.STYLE_POPUP] ?? other);
    show(dialogs, fragment);
  };

const plain =
  (title: string, width?: number, noHeader?: number): Show =>
  (dialogs, fragment) =>
    dialogs.Popup.Show(titleOf(title), fragment, width, noHeader);

const withoutTitle = plain('', 0, 1);

const framed =
  (title: string, width: number, icon: number): Show =>
  (dialogs, fragment) =>
    dialogs.PopupInfo.Show(titleOf(title), fragment, width, undefined, undefined, undefined, icon);

/** Mail and history belong to the normal dialog, which is style 4 from then on. */
const inNormal =
  (title: string): Show =>
  (dialogs, fragment) => {
    page.STYLE_POPUP = 4;
    dialogs.PopupBrisaNormal.Show(pageText(title), fragment);
  };

/** The page brings the function that fills its list. */
const thenListEvents =
  (show: Show, then?: () => void): Show =>
  (dialogs, fragment) => {
    show(dialogs, fragment);
    void whenScriptsRun().then(() => {
      callPage('GetListEvent', 1);
      then?.();
    });
  };

const showEvents = (then?: () => void): void => {
  const show = byStyle({
    theme: inLarge('EventTitle'),
    other: withoutTitle,
    threeD: framed('EventTitle', 500, 2),
  });
  openPage('/Event/ListEvent', popupStyleOr3D(), thenListEvents(show, then));
};

const trackDeposit = (): void => EventTracking('Click', 'DEPOSIT', 'deposit_open');

const showDeposit = (): void => {
  trackDeposit();
  openPage('/Payment/Deposit', popupStyle(), (dialogs, fragment) =>
    dialogs.PopupBrisaTab.Show(pageText('PaymentCoinTitle'), fragment),
  );
};

const withdrawPage = (path: string) => (): void => {
  EventTracking('Click', 'WITHDRAW', 'withdraw_open');
  openPage(path, popupStyle(), inCoins(ownText('CashOutTitle')));
};

/** A registration form needs a new captcha as soon as its page is there; the page brings the function. */
const refreshRegisterCaptcha = (): void => void callPage('refeshRegisterCaptcha');

/** The members of the web helper that show a page of the portal in a dialog. */
export const pageOpeners = {
  /** The portal answers with an empty page when it has nothing to say. */
  CheckShowNotifiLobby(): void {
    const show: Show = (dialogs, fragment) => {
      if (String(fragment).trim()) dialogs.PopupBrisa2.Show(pageText('NotificationTitle'), fragment);
    };
    announcePage('/Account/PushNotiView', popupStyle(), show);
  },

  showPopupCashOut: withdrawPage('/DoiThuong/Index'),
  showPopupCashOutV3: withdrawPage('/DoiThuong/Fs_CashOut'),
  showPopupCashOutWave: withdrawPage('/DoiThuong/WithdrawWave'),

  showPopupCashOutHistory(): void {
    openPage('/DoiThuong/Fs_CashOutHistory', popupStyle(), inLarge('HistoryWithDrawTitle'));
  },

  showPopupShareSocial(): void {
    openPage('/Event/ShareSocial', {}, (dialogs, fragment) =>
      dialogs.Popup.Show(pageText('NotificationTitle'), fragment, 0, undefined, undefined, 350),
    );
  },

  showDeposit,
  showDepositBrisa: showDeposit,

  showDepositBrisaV3(appVersion?: number): void {
    const query = { ...popupStyle(), platformId: getPlatForm(), appVersion };
    openPage('/Payment/Deposit', query, inCoins('PaymentCoinTitle'));
  },

  /** A table game sends a player here who lacks the coins to sit down. */
  showDepositBrisaInGame: (): void => pageOpeners.showDepositBrisaV3(PreLoaderConfig.VersionNumber),

  showPopupExchangeDeposit(): void {
    openPage('/DoiThuong/PopupExchangeDeposit', {}, plain(ownText('TransactionTitle')));
  },

  showExchange(): void {
    const show = page.IS_BC3D ? framed(ownText('CashOutTitle'), 750, 3) : withoutTitle;
    openPage('/DoiThuong/Index', { type: page.IS_BC3D ? 1 : 0 }, show);
  },

  showPopupEvent: (): void => showEvents(),

  showPopupEventBrisa(): void {
    openPage('/Event/ListEvent', popupStyle(), thenListEvents(inLarge('EventTitle')));
  },

  showPopupEventGiftCode: (): void => showEvents(() => callPage('activeTabGiftCode')),

  ShowPopupEventDetail(articleId: number): void {
    pageOpeners.showPopupEvent();
    setTimeout(() => WebHelperCalls.GetListEventDetail(articleId, callPageLater('getDetailEvent')), 1000);
  },

  ShowPopUpArticleDetail(title: string, articleId: number): void {
    openPage('/event/getarticledetail', { id: articleId }, (dialogs, fragment) =>
      dialogs.PopupBrisa3.Show(title, articleFrame(fragment)),
    );
  },

  showPopupMessage(): void {
    const normal = inNormal('MailBoxTitle');
    const show = byStyle({
      theme: inLarge('MailBoxTitle'),
      normal,
      other: normal,
      threeD: framed('MailBoxTitle', 500, 1),
    });
    openPage('/Email/ListEmail', popupStyleOr3D(), show);
  },

  showPopupMessageBrisa(): void {
    openPage('/Email/ListEmail', popupStyle(), inLarge('MailBoxTitle'));
  },

  showPopupMessageDetail(mailId: number): void {
    openPage('/Email/DetailEmail', { id: mailId }, plain('MailBoxTitle'), quietly);
  },

  showPopupHistoryCoin(): void {
    const normal = inNormal('HistoryCoinTitle');
    const threeD = plain('HistoryCoinTitle');
    const show = byStyle({ theme: inLarge('HistoryCoinTitle'), normal, other: normal, threeD });
    openPage('/Account/HistoryCoin', popupStyleOr3D(), show);
  },

  showPopupHistoryCoinBrisa(): void {
    openPage('/Account/HistoryCoin', popupStyle(), inLarge('HistoryCoinTitle'), quietly);
  },

  showTransferGold(): void {
    const threeD = framed('TransferCoinTitle', 750, 3);
    const show = byStyle({ theme: inLarge('TransferCoinTitle'), other: withoutTitle, threeD });
    openPage('/DoiThuong/UserTransferGoldIndex', popupStyleOr3D(), show);
  },

  ShowProfile(userId: number): void {
    if (page.IS_BC3D)
      openPage('/Account/UserInfo', { userID: userId, type: 1 }, framed(ownText('InformationTitle'), 750, 1));
    else withDialogs((dialogs) => dialogs.showProfile(userId));
  },

  /** The page bridge replaces this member of the web helper; the app's popup controller comes back here. */
  showLogin(kind?: string | number): void {
    if (kind) page.TypeShowPopupLogin = kind;
    const inPlain =
      (width: number): Show =>
      (dialogs, fragment) =>
        dialogs.Popup.Show(pageText('LoginTitle'), fragment, width, undefined, clearLoginKind);
    const show = byStyle({ theme: inTiny('LoginTitle'), other: inPlain(583), threeD: inPlain(660) });
    openPage('/Home/Login', popupStyle(), show);
  },

  showLoginBrisa(kind?: string | number): void {
    if (kind) page.TypeShowPopupLogin = kind;
  },

  showRegisterBrisa(): void {
    openPage('/Home/Register', popupStyle(), inTiny('RegisterTitle'));
    refreshRegisterCaptcha();
  },

  showRegister(): void {
    const show: Show = (dialogs, fragment) =>
      dialogs.Popup.Show(pageText('RegisterTitle'), fragment, 583, undefined, clearLoginKind);
    openPage('/Home/Register', {}, show, quietly);
    refreshRegisterCaptcha();
  },

  showPopupPlayNow(): void {
    openPage('/Home/PlayNow', popupStyle(), inTiny('RegisterTitle'));
  },

  showPopupGuide(): void {
    const other = plain('GuideTitle');
    const normal: Show = (dialogs, fragment) => dialogs.PopupBrisaNormal.Show(pageText('GuideTitle'), fragment);
    const show = byStyle({ theme: inLarge('GuideTitle'), normal, other, threeD: other });
    openPage('/Home/ShowPopupGuide', popupStyleOr3D(), thenListEvents(show), quietly);
  },

  showPopupGuideBrisa(): void {
    openPage('/Home/ShowPopupGuide', popupStyle(), thenListEvents(inLarge('GuideTitle')), quietly);
  },

  showPopupGuideDetail(guideId: number): void {
    openPage('/Home/ShowPopupGuideDetail', { id: guideId }, withoutTitle, quietly);
  },

  showPopupEventNhapMaDuocTienBrisa(): void {
    openPage('/Event/EventNhapMaDuocTien', popupStyle(), inCoins('EventTitle'));
  },

  showPopupUpdateProfile(): void {
    openPage('/Home/ShowPopupUpdatedInfoUser', popupStyleOr3D(), (dialogs, fragment) => {
      // The older dialogs have no such page.
      if ([2, 4].includes(page.STYLE_POPUP)) inLarge('UpdateInfoTitle')(dialogs, fragment);
    });
  },

  showPopupChangePass(): void {
    openPage('/Account/ChangePassword', popupStyleOr3D(), (dialogs, fragment) =>
      dialogs.PopupBrisaTiny.Show(pageText('ChangePassWordTitle'), fragment),
    );
  },

  /** Without a receiver the form starts at its first step. */
  showSendInbox(userId: number): void {
    const show: Show = (dialogs, fragment) => {
      dialogs.PopupBrisa3.Show(pageText('SendMessTitle'), fragment);
      if (Number(userId) === 0) dialogs.SendInbox.ReSendInbox();
    };
    openPage('/Home/ShowPopupSendInbox', { uid: userId, ...popupStyle() }, show, quietly);
  },

  showHistoryMiniBossReward: (): void => withDialogs((dialogs) => dialogs.HistoryMiniBoss.Show()),
  showHistoryMiniBossRewardExchange: (): void => withDialogs((dialogs) => dialogs.HistoryMiniBoss.ShowExchange()),
};

/** Articles come without a frame of their own. */
function articleFrame(article: Markup): Markup {
  return html`<div id="detailEvent-Brisa" class="tab-content">
    <div class="tab-pane active">
      <div class="panel-content" id="event-div" style="border-radius:5px">
        <div class="inner-panel" style="height:426px;overflow-y:auto">${article}</div>
      </div>
    </div>
  </div>`;
}
