import { AppInfo } from '../../src/core/AppInfo.ts';
import { ClientInstantHelper } from '../../src/portal/ClientInstantHelper.ts';
import { ClientWebHelper } from '../../src/portal/ClientWebHelper.ts';
import { forgetPlayer } from '../../src/portal/forgetPlayer.ts';
import { page } from '../../src/portal/page.ts';
import { callPage } from '../../src/portal/pageFunctions.ts';
import { WebHelperCalls } from '../../src/portal/web/WebHelperCalls.ts';
import { PageRecorder, visitPages } from './PageRecorder.ts';
import type { Fields } from './PageRecorder.ts';

type Chapters = Record<string, (visit: PageRecorder) => Promise<unknown>>;

/** Accounts stay as long as the local portal runs. */
const season = Date.now().toString(36);
const digits = String(Date.now()).slice(-8);

async function start(): Promise<PageRecorder> {
  const visit = await PageRecorder.start();
  visit.names.push([season, ''], [digits, '…'], [/(Email\?id=|nagas-|arrCommentId=)-?\d+/g, '$1…']);
  return visit;
}

const playAsGuest = (visit: PageRecorder): Promise<void> =>
  visit.step('play as a guest', () =>
    ClientInstantHelper.PlayNow(({ Data }) => {
      page.ClientHtmlGameHelper?.loginMaster(Data.userId, Data.email, '', Data.flashVar);
    }),
  );

const signOut = (visit: PageRecorder): Promise<void> =>
  visit.step('sign out', () =>
    WebHelperCalls.Logout(() => {
      AppInfo.myInfo.userID = AppInfo.MyInfo.userID = 0;
      forgetPlayer();
    }),
  );

async function register(visit: PageRecorder, name: string): Promise<void> {
  await visit.step('open the registration', () => ClientWebHelper.showRegisterBrisa());
  const fields = { Username: name + season, DisplayName: `${name} ${season}`, Password: 'mekong1' };
  await visit.fill({ ...fields, Captcha: await visit.captcha() });
  await visit.tap('#fr-register .btn-primary', 2);
}

const signIn = (visit: PageRecorder, name: string): Promise<void> =>
  visit.step(`sign in as ${name}`, () => callPage('HomeLogin', name + season, 'mekong1', 123, ''));

/** A new account up to its profile, which keeps one of these phones. */
const accountOf = (player: string, phones: string[]): Chapters => ({
  async [`${player}: the sign-in names what is missing, and leads to the registration`](visit) {
    await visit.step('open the sign-in', () => ClientWebHelper.showLogin());
    await visit.tap('Sign in');
    await visit.fill({ Username: player + season });
    await visit.tap('Sign in');
    await visit.fill({ Password: 'mekong1' });
    await visit.tapAll('Sign in', 'Register');
  },
  async [`${player}: the registration names each fault, then signs the player in`](visit) {
    for (const fields of <Fields[]>[
      {},
      { Username: 'a b!' },
      { Username: player + season },
      { DisplayName: 'x!' },
      { DisplayName: player + season },
      { DisplayName: `${player} ${season}` },
      { Password: '12345' },
      { Password: 'mekong1' },
      { Captcha: '0' },
    ]) {
      await visit.fill(fields);
      await visit.tap('#fr-register .btn-primary');
    }
    await visit.tap('#fr-register .blink, #fr-register .unblink');
    await visit.fill({ Captcha: await visit.captcha() });
    await visit.tap('#fr-register .btn-primary', 2);
  },
  async [`${player}: a new password is long enough, and needs the old one`](visit) {
    await visit.step('open the new password', () => ClientWebHelper.showPopupChangePass());
    for (const fields of <Fields[]>[
      {},
      { OldPass: 'guess' },
      { NewPass: '123' },
      { NewPass: 'mekong2' },
      { OldPass: 'mekong1' },
    ]) {
      await visit.fill(fields);
      await visit.tap('Save');
      await visit.tap('#brisa__md_small .brisa__close');
    }
  },
  async [`${player}: the profile names each fault, then is kept`](visit) {
    page.IS_UPDATE_PROFILE = false;
    await visit.step('open the profile', () => ClientWebHelper.showPopupUpdateProfile());
    for (const fields of <Fields[]>[
      { DateOfBirth: '28/02/1990' },
      { FullName: 'Chea Vibol', Address: 'Siem Reap' },
      { CMND: '12' },
      { CMND: '123456789' },
      { CMNDFrom: 'Phnom Penh' },
      { Phone: '0123' },
      { PrivateEmail: 'vibol@example' },
      { PrivateEmail: 'vibol@example.org' },
      { Captcha: '1' },
    ]) {
      await visit.fill(fields);
      await visit.tap('Save');
    }
    for (const Phone of phones) {
      await visit.fill({ Phone, Captcha: await visit.captcha() });
      await visit.tap('Save');
    }
    await signOut(visit);
  },
});

const [phone, otherPhone] = [`08${digits}`, `09${digits}`];

visitPages('players register, sign in and change their accounts', start, {
  ...accountOf('sreymom', [phone]),
  ...accountOf('vibol', [phone, otherPhone]),
  async 'only the new password lets the player in'(visit) {
    await visit.step('open the sign-in', () => ClientWebHelper.showLogin());
    await visit.fill({ Username: `vibol${season}`, Password: 'mekong1' });
    await visit.tap('Sign in');
    await visit.fill({ Password: 'mekong2' });
    await visit.tap('Sign in', 2);
  },
});

/** Who was there before the guest. */
let first = 0;

visitPages('players write to each other, top up, spend and win coins', start, {
  async 'the history of coins shows the welcome gift'(visit) {
    await register(visit, 'sokun');
    first = AppInfo.myInfo.userID;
    await visit.step('open the history of coins', () => ClientWebHelper.showPopupHistoryCoin());
    await signOut(visit);
  },
  async 'a letter names each fault of its receiver and its text, then is sent'(visit) {
    await playAsGuest(visit);
    await visit.step('open the mailbox', () => ClientWebHelper.showPopupMessage());
    await visit.tap('Write a message');
    for (const toAccount of ['', 'x', String(AppInfo.myInfo.userID), '7', String(first)]) {
      await visit.fill({ toAccount });
      await visit.tap('Next', 1);
    }
    for (const fields of <Fields[]>[
      {},
      { title: 'Hi' },
      { title: 'Hello' },
      { inbox_mess: 'Yo' },
      { inbox_mess: 'Shall we play fish tonight? 5 < 6 & <b>all</b>' },
      { Captcha: '123456' },
    ]) {
      await visit.fill(fields);
      await visit.tap('Send', 1);
    }
    await visit.fill({ Captcha: await visit.captcha() });
    await visit.tap('Send', 1);
    await visit.step('write another letter', () => visit.dialogs.SendInbox.ReSendInbox());
    await visit.tapAll('Close', 'Close');
  },
  async 'cards are taken once, and named when they are wrong'(visit) {
    for (const [what, open] of Object.entries({
      'the tab of offers': () => ClientWebHelper.showDeposit(),
      'the offers': () => ClientWebHelper.showDepositBrisaInGame(),
      'the cards': () => callPage('showPopupApp'),
    })) {
      await visit.step(`open ${what}`, open);
      for (const pin of ['12', `${digits}0001`]) {
        await visit.fill({ kind: '2', serial: `${digits}22`, pin, Captcha: await visit.captcha() });
        await visit.tapAll('Top up', 'Close');
      }
      if (what !== 'the offers') await visit.tap('Close');
      else await visit.tap('$5.99');
    }
    await visit.step('open the cards', () => callPage('showPopupApp'));
    await visit.tapAll('Report', 'Close', 'Close');
  },
  async 'coins are sent to another player after a question'(visit) {
    await visit.step('open the transfer', () => ClientWebHelper.showTransferGold());
    const receiver = String(first);
    for (const fields of <Fields[]>[{ receiver: '7', amount: '1.5' }, { receiver }]) {
      await visit.fill(fields);
      await visit.tapAll('Transfer', 'Close');
    }
    await visit.fill({ amount: '1.500.000' });
    await visit.tapAll('Transfer', 'CANCEL', 'Transfer', 'OK', 'Close');
    await visit.fill({ receiver, amount: '99.000.000' });
    await visit.tapAll('Transfer', 'OK', 'Close', 'Close');
  },
  async 'a reward that costs too much is refused'(visit) {
    await visit.step('open the rewards', () => ClientWebHelper.showPopupCashOutV3());
    await visit.tapAll('.offer:first-child .btn-warning', 'OK', 'Close', 'Withdrawals', 'Close', 'Close');
  },
  async 'a gift code is redeemed once'(visit) {
    await visit.step('open the gift codes', () => ClientWebHelper.showPopupEventNhapMaDuocTienBrisa());
    for (const code of ['', 'NOTHING', 'GOLDENNAGA']) {
      await visit.fill({ code });
      await visit.tapAll('Redeem', 'Close');
      if (!code) continue;
      await visit.fill({ code, Captcha: await visit.captcha() });
      await visit.tapAll('Redeem', 'Close');
    }
    await visit.tap('Close');
  },
  async 'gift boxes are listed page by page, and claimed'(visit) {
    await visit.control({ do: 'seed', seed: 1 });
    await visit.step('open the gift boxes', () => ClientWebHelper.showHistoryMiniBossReward());
    for (let scroll = 0; scroll < 3; scroll++)
      await visit.step('scroll the gift boxes', () => document.dispatchEvent(new Event('scroll')), 2);
    await visit.tap('#HistoryMiniBossReward10');
    await signOut(visit);
  },
  async 'a letter is read and answered'(visit) {
    await signIn(visit, 'sokun');
    page.STYLE_POPUP = 2;
    await visit.step('open the mailbox', () => ClientWebHelper.showPopupMessage());
    await visit.tap('.card:first-child');
    await visit.tap('Answer', 1);
    await visit.fill({ title: 'Re: Hello', inbox_mess: 'At eight', Captcha: await visit.captcha() });
    await visit.tap('Send', 1);
  },
});

const openGuilds = (visit: PageRecorder): Promise<void> =>
  visit.step('open the guilds', () => callPage('GuildClientWebHelper.GetInfoGuild'));

visitPages('a guild is founded, joined, led and left', start, {
  async 'a guild needs a name of its own that is long enough'(visit) {
    await register(visit, 'sopheap');
    await openGuilds(visit);
    await visit.tap('Create a guild');
    for (const name of ['Four', 'Golden Naga', `Nagas ${season}`]) {
      await visit.fill({ name });
      await visit.tap('#brisa__md_sm_guild .btn-primary', 2);
    }
    await signOut(visit);
  },
  async 'players find a guild and ask to join'(visit) {
    for (const name of ['nary', 'kosal']) {
      await register(visit, name);
      await openGuilds(visit);
      await visit.fill({ keyword: 'nagas' });
      await visit.tapAll('Search', '#guild_search .card', 'Join');
      await signOut(visit);
    }
  },
  async 'requests are ticked, approved and rejected'(visit) {
    await signIn(visit, 'sopheap');
    await openGuilds(visit);
    await visit.tapAll(
      'My guild',
      'Requests',
      'Approve',
      'Close',
      '.brisa__chk-all',
      '.brisa__chk-item',
      'Reject',
      'CANCEL',
      'Reject',
      'OK',
      '.brisa__chk-item',
      'Approve',
      'OK',
      'Policy',
      'Close',
      '#guild__useringuild tr:last-child a',
      'Close',
    );
  },
  async 'the words and the fan page of a guild are kept, and named when they are wrong'(visit) {
    await visit.tap('Settings');
    for (const [field, values, button] of [
      ['slogan', ['', 'All for one'], '[onsubmit*="UpdateSlogan"] button'],
      [
        'fanpage',
        ['', 'https://example.org/nagas', 'https://www.facebook.com/nagas'],
        '[onsubmit*="UpdateFanpage"] button',
      ],
    ] as const) {
      for (const value of values) {
        await visit.fill({ [field]: value });
        await visit.tap(button);
        await visit.tap('Close');
        await visit.tap('Settings');
      }
    }
  },
  async 'members write to each other'(visit) {
    await visit.tap('Comments');
    for (const text of ['', 'Who plays tonight?', 'I do']) {
      await visit.fill({ ckeditor_txtComment: text });
      await visit.tap('Post');
      if (!text) await visit.tap('Close');
    }
  },
  async 'a comment is deleted, a member is sent away, and the leader stays'(visit) {
    await visit.tapAll(
      'Delete',
      'OK',
      '#brisa__md_manageguild_detail [data-tab="members"] a',
      'Send away',
      'OK',
      'Close',
      '#brisa__md_manageguild_detail .brisa__return',
      'My guild',
      'Leave',
      'OK',
    );
  },
});
