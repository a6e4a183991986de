import { afterEach, beforeAll, beforeEach, expect, test, vi } from 'vitest';
import { PortalAddresses } from '../addresses.ts';
import { installPortal } from '../installPortal.ts';
import { loadDialogs } from '../loadDialogs.ts';
import type { Dialogs } from '../loadDialogs.ts';
import { html, portalMarkup } from '../markup.ts';
import { loadPageTexts } from '../pageTexts.ts';
import { PortalSettings } from '../portalSettings.ts';
import { showBanners } from './adv.ts';
import { RegisterSuccess } from './pageDialogs.ts';
import { RedirectUrl } from './smallHelpers.ts';

// The portal lies on other hosts than the page.

let dialogs: Dialogs;
let answer: Response;

beforeAll(async () => {
  installPortal();
  await loadPageTexts('en');
  dialogs = await loadDialogs();
  Object.assign(PortalAddresses, { ApiRoot: 'https://www.test', ApiRootUrl: 'https://api.test' });
});
beforeEach(() => {
  vi.stubGlobal('fetch', (url: string) => Promise.resolve(Object.defineProperty(answer, 'url', { value: url })));
});
afterEach(() => {
  dialogs.closeAllDialogs();
  vi.unstubAllGlobals();
});

test.each([
  ['<img src="/a.png">', '<img src="https://api.test/a.png">'],
  ['<img srcset="/a.png, /b.png 2x">', '<img srcset="https://api.test/a.png, https://api.test/b.png 2x">'],
  ['<img srcset="/a.png 1x,/b.png 2x">', '<img srcset="https://api.test/a.png 1x,https://api.test/b.png 2x">'],
  ['<img srcset="data:image/jpeg;base64,/9j/4A 2x">', '<img srcset="data:image/jpeg;base64,/9j/4A 2x">'],
  ['<video poster="/a.png"></video>', '<video poster="https://api.test/a.png"></video>'],
  ['<form action="/send"></form>', '<form action="https://api.test/send"></form>'],
  [`<i style="background:url('/a.png')"></i>`, `<i style="background:url('https://api.test/a.png')"></i>`],
  ['<style>p{background:url(/a.png)}</style>', '<style>p{background:url(https://api.test/a.png)}</style>'],
  ['<a href="https://other.test/">1/2</a>', '<a href="https://other.test/">1/2</a>'],
])('%s of a page leads to its own host', (sent, shown) => {
  expect(String(portalMarkup(sent, 'https://api.test/Email/DetailEmail?id=1'))).toBe(shown);
});

const form = html`<form data-ajax="true" action="/Guild/SearchGuild" data-ajax-update="#found" data-ajax-success="told">
  <button id="search">Search</button>
  <div id="found"></div>
</form>`;

test("the pictures in a form's answer lie on the host that sent it", async () => {
  answer = new Response('<img src="/naga.png" alt="">');
  dialogs.Popup.Show('Guilds', form);
  document.getElementById('search')!.click();
  const picture = await vi.waitUntil(() => document.querySelector<HTMLImageElement>('#found img'));
  expect(picture.src).toBe('https://api.test/naga.png');
});

test('a record that a portal sends as a page is read', async () => {
  const told = vi.fn();
  vi.stubGlobal('told', told);
  answer = new Response('{"Code":"1","Message":"You get 500"}', { headers: { 'Content-Type': 'text/html' } });
  dialogs.Popup.Show('Gift code', form);
  document.getElementById('search')!.click();
  await vi.waitFor(() => expect(told).toHaveBeenCalledExactlyOnceWith({ Code: 1, Message: 'You get 500' }));
});

test('a form that asks for something adds its fields to the query of its address', async () => {
  answer = new Response('');
  const list = html`<form data-ajax="true" method="get" action="/Guild/Members?guild=7">
    <input name="page" value="2" /><button id="search">Search</button>
  </form>`;
  dialogs.Popup.Show('Members', list);
  document.getElementById('search')!.click();
  expect(await vi.waitUntil(() => answer.url)).toBe('https://api.test/Guild/Members?guild=7&page=2');
});

test('links that pages name by a path lead to the portal', () => {
  document.addEventListener('click', (event) => event.preventDefault(), { once: true });
  RedirectUrl('/home', '_self');
  expect(document.querySelector<HTMLAnchorElement>('#openhref')!.href).toBe('https://www.test/home');
  RegisterSuccess.ShowPopupEvent(500, 0);
  expect(document.querySelector<HTMLAnchorElement>('.bg_regsucc .btn')!.host).toBe('www.test');
});

test('the support chat keeps the query of its address', () => {
  const open = vi.spyOn(window, 'open').mockReturnValue(null);
  PortalSettings.supportChat = 'https://chat.test/?site=7';
  dialogs.Popup.Show('Help', html`<a class="support_online" href="#">Chat</a>`);
  document.querySelector<HTMLElement>('.support_online')!.click();
  expect(new URL(String(open.mock.lastCall?.[0])).searchParams.get('site')).toBe('7');
});

test("a banner's address may be written with or without signs for blanks", () => {
  showBanners(['my%20banner.webp', 'my banner.webp'].map((Thumbnail) => ({ Thumbnail }) as never));
  const pictures = [...document.querySelectorAll<HTMLElement>('.brisa__adv--item')].map(
    ({ style }) => style.backgroundImage,
  );
  expect(pictures).toEqual(Array(2).fill('url("https://www.test/my%20banner.webp")'));
});

test('the pictures of won prizes lie where their page comes from', async () => {
  answer = Response.json({
    code: 1,
    data: [{ ID: 5, AwardType: 1, AwardName: 'Ring', KillTime: '1/1/2027', Sign: '' }],
  });
  const list = html`<div class="ContainerHistoryMiniBoss"><ul class="ContainerBlock" data-total="1"></ul></div>`;
  dialogs.Popup.Show('Prizes', list);
  dialogs.HistoryMiniBoss.Load(-1);
  const picture = await vi.waitUntil(() => document.querySelector<HTMLImageElement>('.ContainerBlock img'));
  expect(picture.src).toBe('https://api.test/content/images/miniboss/1.png');
});
