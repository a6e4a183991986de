import { afterEach, beforeAll, beforeEach, expect, test, vi } from 'vitest';
import { installPortal } from '../installPortal.ts';
import { loadDialogs } from '../loadDialogs.ts';
import type { Dialogs } from '../loadDialogs.ts';
import { html } from '../markup.ts';
import type { Markup } from '../markup.ts';
import { page } from '../page.ts';
import type { PageBridge } from '../PageBridge.ts';
import { callPage } from '../pageFunctions.ts';
import { loadPageTexts } from '../pageTexts.ts';
import { brisaApp } from './brisaApp.ts';

// What a player reads on the portal's pages, where every row has figures of its own.

let dialogs: Dialogs;
/** What the portal answers, by the end of the address or the name of the method. */
let replies: Record<string, unknown> = {};
const sent: string[] = [];

beforeAll(async () => {
  installPortal();
  const bridge = { showSpinner: vi.fn(), hideSpinner: vi.fn(), updateCoin: vi.fn() };
  page.ClientHtmlGameHelper = bridge as unknown as PageBridge;
  await loadPageTexts('en');
  dialogs = await loadDialogs();
});

beforeEach(() => {
  sent.length = 0;
  vi.stubGlobal('fetch', (address: string, { body }: RequestInit = {}) => {
    const request = `${address} ${decodeURIComponent((body ?? '') as string)}`;
    sent.push(request);
    const name = Object.keys(replies).find((key) => request.includes(key));
    return Promise.resolve(Response.json(name ? replies[name] : null));
  });
});
afterEach(() => {
  dialogs.closeAllDialogs();
  vi.unstubAllGlobals();
});

/** The lines that can be seen, with the pictures between them. */
function linesOf(element: Element): string[] {
  const pictures = [...element.querySelectorAll('img')].map(({ src }) => `[${src.replace(/^.*\//, '')}]`);
  const texts = (element as HTMLElement).innerText.split(/[\n\t]+/).map((line) => line.replaceAll(/\s+/g, ' ').trim());
  return [...pictures, ...texts.filter(Boolean)];
}

const rows = (selector: string): string[][] => [...document.querySelectorAll(selector)].map(linesOf);

async function rowsOf(selector: string, count: number): Promise<string[][]> {
  await vi.waitFor(() => expect(document.querySelectorAll(selector)).toHaveLength(count));
  return rows(selector);
}

const mails = [1, 2, 3].map((n) => ({
  Title: n === 1 ? 'Title 1' : '',
  Message: `Message ${n} `.repeat(n === 2 ? 12 : 1).trim(),
  ProfileLink: `/u/${n}`,
  SenderNickName: `Player ${n}`,
  DateSent: `${n}/1/2027`,
}));

test('each mail tells its own text, sender and day, and all of its text after a tap', async () => {
  replies = { Inbox: { Code: 1, Data: { TotalItem: 3, NotAlreadyReadCount: 2, ListItem: mails } } };
  dialogs.Popup.Show('Mails', html`<ul class="dvinbox"></ul>`);
  callPage('Inbox', 1);
  const by = [1, 2, 3].map((n) => `Posted by Player ${n}. ${n}/1/2027`);
  expect(await rowsOf('.dvinbox li', 3)).toEqual([
    ['Title 1 More', by[0]],
    [`${mails[1]!.Message.slice(0, 80)}...More`, by[1]],
    ['Message 3', by[2]],
  ]);
  for (const heading of document.querySelectorAll<HTMLElement>('.dvinbox .content_s')) heading.click();
  await vi.waitFor(() =>
    expect(rows('.dvinbox li')).toEqual([
      ['Title 1 More', 'Message 1', by[0]],
      [mails[1]!.Message, by[1]],
      ['Message 3', by[2]],
    ]),
  );
});

test('each prize shows its own picture, name and day, and only what can be claimed has a button, which claims it', async () => {
  const prize = (ID: number, AwardType: number): object => ({
    ID,
    AwardType,
    AwardName: `Prize ${ID}`,
    KillTime: `${ID}/1/2027`,
    Sign: `sign${ID}`,
  });
  replies = {
    GetHistoryMiniBoss: { code: 1, data: [prize(5, 1), prize(6, 2), prize(7, 1)] },
    RewardMiniBoss: { code: 1, message: 'Well done' },
  };
  dialogs.Popup.Show(
    'Prizes',
    html`<div class="ContainerHistoryMiniBoss"><ul class="ContainerBlock" data-total="3"></ul></div>`,
  );
  dialogs.HistoryMiniBoss.Load(-1);
  const [first, second, third] = [
    ['[1.png]', 'Prize 5', '5/1/2027', 'Get rewarded'],
    ['[2.png]', 'Prize 6', '6/1/2027'],
    ['[1.png]', 'Prize 7', '7/1/2027'],
  ];
  expect(await rowsOf('.ContainerBlock li', 3)).toEqual([first, second, [...third!, 'Get rewarded']]);
  document.querySelectorAll<HTMLElement>('.ContainerBlock a')[1]!.click();
  await vi.waitFor(() => expect(rows('.ContainerBlock li')).toEqual([first, second, third]));
  expect(sent.at(-1)).toContain('id=7&sign=sign7');
});

test('the chosen kind of prizes is the one that is listed, marked in the choice and asked for next', async () => {
  const pages: string[] = [];
  vi.stubGlobal('fetch', (address: string, { body }: RequestInit = {}) => {
    pages.push(`${address.replace(/^.*\//, '')} ${(body ?? '') as string}`.trim());
    if (body) return Promise.resolve(Response.json({ code: 1, data: [] }));
    return Promise.resolve(
      new Response(`<input id="DropDownListTypeMiniBoss">
        <div class="ContainerHistoryMiniBoss"><ul class="ContainerBlock" data-total="9"></ul></div>`),
    );
  });
  const chooser = (): HTMLInputElement | null => document.querySelector('#DropDownListTypeMiniBoss');
  dialogs.HistoryMiniBoss.Show(2);
  await vi.waitFor(() => expect(chooser()?.value).toBe('2'));
  const first = chooser()!;
  first.value = '3';
  first.dispatchEvent(new Event('change'));
  await vi.waitFor(() => expect(chooser() !== first).toBe(true));
  expect(chooser()!.value).toBe('3');
  dialogs.HistoryMiniBoss.Init();
  document.dispatchEvent(new Event('scroll'));
  expect(pages).toEqual(['HistoryMiniBoss?type=2', 'HistoryMiniBoss?type=3', 'GetHistoryMiniBoss type=3&page=2']);
});

test('each exchanged card tells its own player, amount and day', async () => {
  const Data = [7, 8].map((Index) => ({ Index, Nick: `Player ${Index}`, Amount: `${Index}.000`, Date: `${Index}/1` }));
  replies = { GetLogExchangeCard: { Code: 1, Data } };
  dialogs.Popup.Show(
    'Cards',
    html`<table>
      <tbody id="cards"></tbody>
    </table>`,
  );
  callPage('logExchangeCard', '1/1', 7, 5, document.getElementById('cards'), true, 'more(##start##)');
  expect(await rowsOf('#cards tr', 2)).toEqual([
    ['7', 'Player 7', '7.000', '7/1'],
    ['8', 'Player 8', '8.000', '8/1'],
  ]);
});

test("a page's navigation tells who plays", async () => {
  dialogs.Popup.Show('Page', html`<div class="info_user"></div>`);
  callPage('CreateHtmlUser', { Nickname: 'Dara', Mtk: 1001, AvatarLink: '/a/7.png', GoldFormat: '2.500' });
  expect(rows('.info_user')).toEqual([['[7.png]', 'Hello Dara', 'MAILBOX', 'ID: 1001', 'COIN: 2.500', 'Sign out']]);
});

test("a letter's receiver is shown with the own name, number and address", async () => {
  const Data = { DisplayName: 'Dara', UserID: 1001, Email: 'd@example.org' };
  replies = { CheckAccountInboxTo: { Code: 1, Message: '', _errors: 'Dara Sok', Data } };
  dialogs.Popup.Show(
    'Letter',
    html`<input id="txtSendInBox_ToAccount" value="1001" />
      <div class="inbox_step1">Who gets it?</div>
      <div class="inbox_step2" style="display: none">
        <p id="fullnameInbox"></p>
        <p id="InboxReceive_DisplayName"></p>
        <p id="InboxReceive_ID"></p>
        <p id="InboxReceive_Email"></p>
      </div>`,
  );
  dialogs.SendInbox.CheckInbox(5, '#txtSendInBox_ToAccount');
  await vi.waitFor(() => expect(rows('#popup_bodymodal')).toEqual([['Dara Sok', 'Dara', '1001', 'd@example.org']]));
});

test('each tool of the editor does its own work', async () => {
  dialogs.Popup.Show('Article', html`<textarea id="article"></textarea>`);
  callPage('CreateCkeditor', 'article');
  const run = vi.spyOn(document, 'execCommand').mockReturnValue(true);
  const tools = await vi.waitFor(() => {
    const buttons = document.querySelectorAll<HTMLElement>('#popup_bodymodal button[data-button]');
    expect(buttons.length).toBeGreaterThan(9);
    return buttons;
  });
  // The tools work on what is selected in the text.
  getSelection()!.selectAllChildren(document.querySelector('#popup_bodymodal .text-editor-content')!);
  for (const tool of tools) tool.click();
  const commands = run.mock.calls.map(([command]) => command);
  run.mockRestore();
  expect(commands.join(' ')).toBe(
    'bold italic underline selectAll cut copy justifyLeft justifyCenter justifyRight insertHTML undo redo',
  );
});

test('a picture of the device comes into an article, also the same one again, and another file is refused', async () => {
  dialogs.Popup.Show('Article', html`<textarea id="article"></textarea>`);
  callPage('CkeditorCreateArticle', 'article');
  const button = await vi.waitFor(() => {
    const found = document.querySelector<HTMLElement>('[data-button="myUploadButton"]');
    expect(found !== null).toBe(true);
    return found!;
  });
  const content = document.querySelector<HTMLElement>('#popup_bodymodal .text-editor-content')!;
  const canvas = new OffscreenCanvas(8, 8);
  canvas.getContext('2d')!.fillRect(0, 0, 8, 8);
  const picture = await canvas.convertToBlob();
  const choose = (name: string): number => {
    content.focus();
    button.click();
    const input = document.querySelector<HTMLInputElement>('#myInputBase64')!;
    const former = input.files!.length;
    const chosen = new DataTransfer();
    chosen.items.add(new File([picture], name, { type: 'image/png' }));
    input.files = chosen.files;
    input.dispatchEvent(new Event('change'));
    return former;
  };
  for (const count of [1, 2]) {
    // Else the browser would see no change.
    expect(choose('me.png')).toBe(0);
    await vi.waitFor(() => expect(content.querySelectorAll('img')).toHaveLength(count));
  }
  choose('me.bmp');
  await vi.waitFor(() => expect(document.querySelector('#popup_bodymodal .error-icon') !== null).toBe(true));
});

test('what is missing in a letter is told beside it', async () => {
  replies = { CheckAccountInboxTo: { Code: 1, Message: '', _errors: 'Dara' } };
  const step = (part: string): Markup => html`<p class="send_inbox__error send_inbox__error-${part}"></p>`;
  dialogs.Popup.Show(
    'Letter',
    html`<input id="txtSendInBox_ToAccount" value="1001" />${step('step1')}${step('step2')}
      <input id="inbox_title" value="" /><textarea id="inbox_mess"></textarea>`,
  );
  dialogs.SendInbox.CheckInbox(5, '#txtSendInBox_ToAccount');
  await vi.waitFor(() => expect(document.querySelector('.send_inbox__error-step1')!.checkVisibility()).toBe(false));
  dialogs.SendInbox.SendInbox();
  expect(rows('#popup_bodymodal')).toEqual([['Please enter a title.']]);
});

test('the page for a forgotten password takes the place of the sign-in form', async () => {
  dialogs.PopupBrisaTiny.Show('Sign in', html`<input />`);
  callPage('showForgotPassBrisa');
  await vi.waitFor(() =>
    expect([...document.querySelectorAll('.brisa__modal.modal-in')].map(({ id }) => id)).toEqual(['brisa__md_bg']),
  );
});

test.each([
  ['Confirm', '#modalConfirm', [400]],
  ['PopupBrisaConfirm', '#brisa__md_confirm', []],
])('each answer to a question of %s does what it says', async (name, dialog, width) => {
  const said: string[] = [];
  const ask = (): HTMLElement[] => {
    const answers = [...width, () => said.push('yes'), () => said.push('no')];
    callPage(`${name}.YesNo`, 'Notice', 'Leave the guild?', 'Yes', 'No', ...answers);
    return [...document.querySelectorAll<HTMLElement>(`${dialog} .btn`)];
  };
  const shown = ask().map((button) => `${button.innerText.toLowerCase()} ${button.className}`);
  expect(shown).toEqual(['yes btn btn-primary', 'no btn btn-danger']);
  ask()[0]!.click();
  await vi.waitFor(() => expect(said[0]).toBe('yes'));
});

test('the label of a field stands above it while there is something in it', () => {
  dialogs.Popup.Show(
    'Profile',
    html`<label for="full">Name</label><input class="brisa__form_input-float" id="full" value="Dara" />
      <label for="empty">Town</label><input class="brisa__form_input-float" id="empty" />`,
  );
  brisaApp.input();
  const labels = (): string[] =>
    [...document.querySelectorAll<HTMLElement>('#popup_bodymodal label')].map(({ style }) => style.opacity || '0');
  expect(labels()).toEqual(['1', '0']);
  const field = document.querySelector<HTMLInputElement>('#empty')!;
  field.dispatchEvent(new FocusEvent('focus'));
  expect(labels()).toEqual(['1', '1']);
  field.dispatchEvent(new FocusEvent('blur'));
  expect(labels()).toEqual(['1', '0']);
});

test('both boxes of the event page show what is theirs', async () => {
  replies = { GetEventBoxLeft: { Name: 'Left', Coin: 1500 }, GetEventBoxRight: { Name: 'Right', Coin: 2500000 } };
  dialogs.Popup.Show(
    'Events',
    html`<div id="box-event-left"></div>
      <div id="box-event-right"></div>`,
  );
  const template = document.createElement('script');
  Object.assign(template, { id: 'Template-BoxEvent', type: 'text/html' });
  template.innerHTML = '<p>{{Name}} {{#formatXu}}{{Coin}}{{/formatXu}}</p>';
  document.body.append(template);
  dialogs.loadEventBoxes();
  await vi.waitFor(() =>
    expect(rows('#box-event-left, #box-event-right')).toEqual([['Left 1.500'], ['Right 2.500.000']]),
  );
  template.remove();
});

const members = (): Markup =>
  html`<table class="brisa__table">
    <tbody class="brisa__table--tbody">
      ${[5, 6, 7].map(
        (id) =>
          html`<tr id="tr_${id}">
            <td><input type="checkbox" class="brisa__chk-item" data-value="${id}" ${id === 6 ? '' : 'checked'} /></td>
            <td>Player ${id}</td>
          </tr>`,
      )}
    </tbody>
  </table>`;

test('only the ticked players are turned away from a guild, and leave the list', async () => {
  replies = { ApproveOrReject: { Code: 0, Message: '' } };
  dialogs.PopupBrisaGuildDetail.Show('Guild', members());
  callPage('GuildClientWebHelper.OnApproveJoin', 'naga', 'reject');
  document.getElementById('btnbrisaConfirmYes')!.click();
  await vi.waitFor(() => expect(rows('.brisa__table tr')).toEqual([['Player 6']]));
  expect(sent.at(-1)).toContain('ids=5,7');
});

test.each([
  'Popup',
  'PopupInfo',
  'Popup2',
  'PopupBrisa2',
  'PopupBrisa3',
  'PopupBrisaNormal',
  'PopupBrisaInfo',
] as const)('%s shows the title and the page of the last call, also after one without a header', (name) => {
  dialogs.Popup.Show('Plain', html`one`, 0, 1);
  const dialog = dialogs[name];
  dialog.Show('First', html`<p>one</p>`);
  dialog.Show('Second', html`<p>two</p>`);
  const shown = [...document.querySelectorAll('.brisa__modal.modal-in')].at(-1)!;
  expect(linesOf(shown).filter((line) => line !== '×')).toEqual(['Second', 'two']);
});
