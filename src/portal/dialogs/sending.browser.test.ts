import { afterEach, beforeAll, beforeEach, expect, test, vi } from 'vitest';
import { AppInfo } from '../../core/AppInfo.ts';
import { formCredentials } from '../formCredentials.ts';
import { forgetPlayer } from '../forgetPlayer.ts';
import { installPortal } from '../installPortal.ts';
import { loadDialogs } from '../loadDialogs.ts';
import type { Dialogs } from '../loadDialogs.ts';
import { html } from '../markup.ts';
import { page } from '../page.ts';
import type { PageBridge } from '../PageBridge.ts';
import { pageOpeners } from '../pageOpeners.ts';
import { loadPageTexts } from '../pageTexts.ts';
import { HomeLogin } from './login.ts';

// What becomes of requests whose answers are late, lost or no longer wanted.

let dialogs: Dialogs;
const bridge = { showSpinner: vi.fn(), hideSpinner: vi.fn(), updateCoin: vi.fn(), loginMaster: vi.fn() };
/** Ends the oldest request that still waits. */
let answers: ((reply: Response | Error) => void)[] = [];
const answer = (reply: Response | Error): void => answers.shift()?.(reply);

beforeAll(async () => {
  installPortal();
  page.ClientHtmlGameHelper = bridge as unknown as PageBridge;
  await loadPageTexts('en');
  dialogs = await loadDialogs();
});

beforeEach(() => {
  vi.clearAllMocks();
  answers = [];
  vi.stubGlobal('fetch', () => {
    return new Promise((resolve, reject) =>
      answers.push((reply) => (reply instanceof Error ? reject(reply) : resolve(reply))),
    );
  });
});
afterEach(() => {
  forgetPlayer();
  vi.unstubAllGlobals();
});

/** `Response` has no address of its own, and only the portal's are accepted. */
function reply(body: string, type = 'text/html'): Response {
  const response = new Response(body, { headers: { 'Content-Type': type } });
  Object.defineProperty(response, 'url', { value: document.baseURI });
  return response;
}
const accepted = (): Response => reply('{"Code":1,"Data":{"IsSuccess":1}}', 'application/json');

const opened = (): string[] => [...document.querySelectorAll('.brisa__modal.modal-in')].map(({ id }) => id);

test('a form is sent once until its answer has come, and a lost answer is told', async () => {
  dialogs.Popup.Show(
    'Exchange',
    html`<form data-ajax="true" method="post" action="/DoiThuong/Exchange"><button id="buy">Exchange</button></form>`,
  );
  const buy = document.getElementById('buy')!;
  for (let tap = 0; tap < 3; tap++) buy.click();
  expect([answers.length, bridge.showSpinner.mock.calls.length]).toEqual([1, 1]);

  answer(new TypeError('the network is gone'));
  await vi.waitFor(() => expect(opened()).toContain('brisa__md_small'));
  expect(bridge.hideSpinner).toHaveBeenCalled();
  expect(bridge.updateCoin).toHaveBeenCalledExactlyOnceWith(0);
  buy.click();
  expect(answers).toHaveLength(1);
});

test('a failed form ends the busy sign that its begin hook has shown', async () => {
  dialogs.Popup.Show(
    'Guilds',
    html`<form data-ajax="true" action="/Guild/SearchGuild" data-ajax-begin="GuildClientWebHelper.OnBeginSearchGuild">
      <button id="search">Search</button>
    </form>`,
  );
  document.getElementById('search')!.click();
  expect(bridge.hideSpinner).not.toHaveBeenCalled();
  answer(new Response('', { status: 502 }));
  await vi.waitFor(() => expect(bridge.hideSpinner).toHaveBeenCalled());
});

test('a sign-out closes the dialogs, also one whose page is still on its way', async () => {
  AppInfo.MyInfo.userID = 1001;
  dialogs.PopupBrisa3.Show('Mail', html`a letter`);
  pageOpeners.showPopupCashOut();
  await vi.waitFor(() => expect(opened()).toEqual(['brisa__md_bg']));

  AppInfo.MyInfo.userID = 0;
  forgetPlayer();
  await vi.waitFor(() => expect(opened()).toEqual([]));
  answer(reply('<b>Exchange</b>'));
  await vi.waitFor(() => expect(bridge.hideSpinner).toHaveBeenCalled());
  await new Promise((resolve) => setTimeout(resolve, 50));
  expect(opened()).toEqual([]);
});

test.each([
  ['stays in the page', 'event', undefined],
  ['is refused', '', () => reply('{"Code":0}', 'application/json')],
  ['is lost', '', () => new TypeError('the network is gone')],
])('a typed password is forgotten when the sign-in %s', async (_name, kind, handOver) => {
  page.TypeShowPopupLogin = kind;
  HomeLogin('dara', 'secret', 123, '');
  answer(accepted());
  await vi.waitFor(() => expect(bridge.hideSpinner).toHaveBeenCalled());
  if (handOver) answer(handOver());
  await new Promise((resolve) => setTimeout(resolve, 50));
  expect(formCredentials.take()).toBeUndefined();
});
