import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { BROKEN_VALUES, damaged, pathsIn } from '../../../test/damage.ts';
import { installPortal } from '../installPortal.ts';
import { loadDialogs } from '../loadDialogs.ts';
import { html } from '../markup.ts';
import { page } from '../page.ts';
import type { PageBridge } from '../PageBridge.ts';
import { callPage } from '../pageFunctions.ts';
import { loadPageTexts } from '../pageTexts.ts';
import { WebHelperCalls } from '../web/WebHelperCalls.ts';
// What is loaded on demand would come at a time of its own.
import './eventCalendar.ts';

/** The parts of the portal's pages that the replies fill. */
const parts = html`
  <ul class="dvinbox"></ul>
  <p class="markpaging"></p>
  <p class="inboxcount"></p>
  <p class="box-nickname"></p>
  <table>
    <tbody id="cards"></tbody>
  </table>
  <div class="ContainerHistoryMiniBoss"><ul class="ContainerBlock" data-total="99"></ul></div>
  <div id="ContainerCalendar"></div>
  <input id="txtSendInBox_ToAccount" value="1001" />
  <p class="send_inbox__error"></p>
  <p id="fullnameInbox"></p>
  <p id="InboxReceive_ID"></p>
  <div class="fr-login"><p class="brisa-txt"></p></div>
  <form id="register">
    <input name="Username" value="dara" /><input name="DisplayName" value="Dara" />
    <input name="Password" value="secret" /><input name="Captcha" value="1234" />
    <p id="error_register_Username"></p>
  </form>
  <form id="profile"><input name="Email" value="dara@example.org" /><input name="Phone" value="0123456789" /></form>
`;

const mail = { Title: 'Hello', Message: 'A gift', ProfileLink: '/u/1', SenderNickName: 'Portal', DateSent: '1/1' };
const prize = { ID: 5, AwardType: 1, AwardName: 'A card', KillTime: '10:00', Sign: 'a1' };
const form = (id: string): HTMLElement => document.getElementById(id)!;

const replies: [name: string, ask: () => unknown, reply: unknown][] = [
  ['mails', () => callPage('Inbox', 1), { Code: 1, Data: { TotalItem: 30, NotAlreadyReadCount: 2, ListItem: [mail] } }],
  [
    'exchanged cards',
    () => callPage('logExchangeCard', '1/1', 0, 1, form('cards'), true, 'more(##start##)'),
    { Code: 1, Data: [{ Index: 1, Nick: 'Dara', Amount: '10.000', Date: '1/1' }] },
  ],
  [
    "the player's name",
    () => callPage('LoadNickNameNav'),
    {
      Code: 1,
      Data: { IsAuthenticated: true, NickName: 'Dara', ProfileLink: '/u/1', AssName: 'Guild', AssLink: '/g' },
    },
  ],
  ['gift boxes', () => callPage('HistoryMiniBoss.Load'), { code: 1, data: [prize] }],
  ['events', () => callPage('ClientWebHelper.ShowCalendarEvent'), [{ title: 'Race', link: 3, start: '2026-12-27' }]],
  [
    'the receiver of a letter',
    () => callPage('SendInbox.CheckInbox', 5, '#txtSendInBox_ToAccount'),
    { Code: 1, Message: '', _errors: 'Dara', Data: { DisplayName: 'Dara', UserID: 1001, Email: '' } },
  ],
  [
    'a refused sign-in',
    () => callPage('HomeLogin', 'dara', 'secret', 123, ''),
    { Code: 1, Data: { IsSuccess: 0, ErrorList: ['Wrong password'] } },
  ],
  [
    'a refused registration',
    () => callPage('submitRegisterBrisa', form('register')),
    { _status: -1, _errors: [{ IdError: 'error_register_Username', _errors: 'Taken' }] },
  ],
  ['a refused profile', () => callPage('UpdateInfo', form('profile')), { _status: -1, _errors: ['Taken'], _msg: '' }],
  ['banners', () => WebHelperCalls.GetListBannerADV(), { Code: 1, Data: [{ Thumbnail: '/a.png' }] }],
];

const bridge = { showSpinner: vi.fn(), hideSpinner: vi.fn(), updateCoin: vi.fn(), loginMaster: vi.fn() };

beforeEach(async () => {
  installPortal();
  page.ClientHtmlGameHelper = bridge as unknown as PageBridge;
  await loadPageTexts('en');
  vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout'] });
});
afterEach(() => {
  vi.useRealTimers();
  vi.unstubAllGlobals();
});

test.each(replies)('a broken field costs only itself: %s', async (_name, ask, reply) => {
  const dialogs = await loadDialogs();
  dialogs.Popup.Show('Page', parts);
  for (const path of pathsIn(reply)) {
    for (const value of BROKEN_VALUES) {
      vi.clearAllMocks();
      const answer = vi.fn(async () => Response.json(damaged(reply, path, value) ?? null));
      vi.stubGlobal('fetch', answer);
      ask();
      await vi.advanceTimersByTimeAsync(600);
      const place = `${JSON.stringify(value)} for ${path.join('.') || 'the reply'}`;
      expect(answer, place).toHaveBeenCalled();
      expect(document.body.textContent.match(/.*(?:NaN|undefined|null|\[object).*/), place).toBeNull();
      const { showSpinner, hideSpinner } = bridge;
      await vi.waitFor(() =>
        expect(hideSpinner.mock.calls.length, place).toBeGreaterThanOrEqual(showSpinner.mock.calls.length),
      );
    }
  }
});

test.each(replies)('numbers that are written as text mean the same: %s', async (_name, ask, reply) => {
  const dialogs = await loadDialogs();
  const shownAfter = async (answer: string): Promise<string> => {
    dialogs.Popup.Show('Page', parts);
    dialogs.notify('');
    vi.stubGlobal('fetch', async () => new Response(answer));
    ask();
    for (let frame = 0; frame < 5; frame++) {
      await new Promise(requestAnimationFrame);
      await vi.advanceTimersByTimeAsync(200);
    }
    return document.body.textContent.replaceAll(/\s+/g, ' ');
  };
  const plain = JSON.stringify(reply);
  expect(await shownAfter(plain.replaceAll(/(?<=[:[])-?\d+(?=[,}\]])/g, '"$&"'))).toBe(await shownAfter(plain));
});
