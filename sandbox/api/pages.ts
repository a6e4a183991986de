import { playerCaptchaFits } from '../pages/parts.ts';
import { changePassword } from '../site/changePassword.ts';
import { dayOf, siteEvents } from '../site/events.ts';
import { inLanguage } from '../lang/Texts.ts';
import { toLanguage } from '../site/Localized.ts';
import type { Mail } from '../site/Mails.ts';
import { coins, dateText, say } from '../site/say.ts';
import { siteOf } from '../site/Site.ts';
import { cardAmount, cardKinds, topUp } from '../site/topUp.ts';
import type { SiteText } from '../lang/site.ts';
import { Refusal, successWith } from './ApiMethod.ts';
import type { ApiCall, ApiMethod, ApiMethods } from './ApiMethod.ts';
import { numberArgument, textArgument } from './arguments.ts';
import { signedIn } from './player.ts';

const languageOf = ({ envelope }: ApiCall) => toLanguage(envelope['Lang']);
const t = (call: ApiCall, key: SiteText, ...values: (string | number)[]): string =>
  say(languageOf(call), key, ...values);

/** Wrong names and passwords are no failure of the call: the form shows the list. */
const homeLogin = (call: ApiCall) => {
  const player = siteOf(call.portal).accounts.signIn(textArgument(call, 'UserName'), textArgument(call, 'Password'));
  if (!player) return { IsSuccess: false, ErrorList: [t(call, 'login_wrong')] };
  call.signIn.start(player);
  return { IsSuccess: true, ErrorList: [] };
};

const updatePassword: ApiMethod = (call) => {
  const [before, after] = [textArgument(call, 'OldPass'), textArgument(call, 'NewPass')];
  const fault = changePassword(call.portal, signedIn(call), languageOf(call), before, after);
  if (fault) throw new Refusal(2, fault);
  throw successWith(t(call, 'password_changed'));
};

const mailRecord = (call: ApiCall, { id, from, title, text, date, read }: Mail) => ({
  MessId: id,
  Title: inLanguage(title, languageOf(call)),
  Message: inLanguage(text, languageOf(call)),
  SenderNickName: from,
  ProfileLink: '',
  DateSent: dateText(date),
  IsRead: read,
});

/** One page of a list, counted from 1. */
const pageOf = <T>(list: T[], page: number, size: number): T[] => list.slice((page - 1) * size, page * size);

const mailPage: ApiMethod = (call) => {
  const mails = siteOf(call.portal).mails.of(signedIn(call).id);
  const shown = pageOf(mails, numberArgument(call, 'PageNumber'), numberArgument(call, 'PageSize'));
  return shown.map((mail) => mailRecord(call, mail));
};

const inbox = (call: ApiCall) => {
  const { mails } = siteOf(call.portal);
  const { id } = signedIn(call);
  return {
    TotalItem: mails.of(id).length,
    NotAlreadyReadCount: mails.unread(id),
    ListItem: pageOf(mails.of(id), numberArgument(call, 'StartIndex'), 10).map((mail) => mailRecord(call, mail)),
  };
};

const coinHistory: ApiMethod = (call) => {
  const entries = siteOf(call.portal).history.of(signedIn(call).id);
  const shown = pageOf(entries, numberArgument(call, 'PageIndex') + 1, numberArgument(call, 'PageLenght'));
  return shown.map(({ id, date, amount, balance }) => ({
    ID: id,
    Date: dateText(date),
    Amount: amount,
    Coin: balance,
  }));
};

const eventList: ApiMethod = (call) => {
  const shown = pageOf(siteEvents, numberArgument(call, 'PageNumber'), numberArgument(call, 'PageSize'));
  return shown.map((event) => ({
    Id: event.id,
    Title: inLanguage(event.title, languageOf(call)),
    Summary: inLanguage(event.summary, languageOf(call)),
    Date: dateText(dayOf(event)).slice(0, 5),
  }));
};

const eventDetail: ApiMethod = (call) => {
  const event = siteEvents.find(({ id }) => id === numberArgument(call, 'ArticleId'));
  if (!event) throw new Refusal(0, t(call, 'nothing_yet'));
  return { Title: inLanguage(event.title, languageOf(call)), Content: inLanguage(event.text, languageOf(call)) };
};

const chargeCard: ApiMethod = (call) => {
  const player = signedIn(call);
  const [serial, pin] = [textArgument(call, 'SerialCard'), textArgument(call, 'PinCard')];
  const kind = cardKinds[numberArgument(call, 'CardType')];
  if (!playerCaptchaFits(call.portal, player, textArgument(call, 'Captcha')))
    throw new Refusal(0, t(call, 'captcha_wrong'));
  const outcome = topUp(call.portal, player, { kind, serial, pin });
  if (outcome !== 'paid') throw new Refusal(0, t(call, outcome));
  throw successWith(t(call, 'code_paid', coins(cardAmount)));
};

/** The methods behind the dialogs: accounts, mails, history, events and cards. */
export const pagesApi = {
  HomeLogin: homeLogin,
  UpdateInfoChangePassord: updatePassword,
  NoReadMessageCount: (call) => siteOf(call.portal).mails.unread(signedIn(call).id),
  UpdateAlreadyRead: (call) => {
    for (const mail of siteOf(call.portal).mails.of(signedIn(call).id)) mail.read = true;
  },
  GetMessageInboxUserPaging: mailPage,
  GetMessageDetail: (call) => {
    const mail = siteOf(call.portal).mails.open(signedIn(call).id, numberArgument(call, 'MessId'));
    if (!mail) throw new Refusal(0, t(call, 'no_mails'));
    return mailRecord(call, mail);
  },
  Inbox: inbox,
  GetListHistoryCoin: coinHistory,
  GetListHistoryCoinCashOut: coinHistory,
  GetListEvent: eventList,
  GetListEventDetail: eventDetail,
  CalendarEvent: (call) =>
    siteEvents.map((event) => ({
      Id: event.id,
      Title: inLanguage(event.title, languageOf(call)),
      Date: dateText(dayOf(event)),
    })),
  GetListBannerADV: ({ envelope }) =>
    ['welcome', 'vip'].map((name) => ({ Thumbnail: `/content/banners/${toLanguage(envelope['Lang'])}/${name}.webp` })),
  ChargeCard: chargeCard,
} satisfies ApiMethods;
