import { beforeAll, expect, test, vi } from 'vitest';
import { ClientInstantHelper } from '../../ClientInstantHelper.ts';
import { installPortal } from '../../installPortal.ts';
import { page } from '../../page.ts';
import type { PageBridge } from '../../PageBridge.ts';
import { loadPageTexts } from '../../pageTexts.ts';
import { WebAPIController } from '../../WebAPIController.ts';

const name = `Guild ${Date.now() % 1e8}`;

beforeAll(async () => {
  document.cookie = 'lang=en; path=/';
  installPortal();
  const bridge = { showSpinner: vi.fn(), hideSpinner: vi.fn(), updateCoin: vi.fn() };
  page.ClientHtmlGameHelper = bridge as unknown as PageBridge;
  await loadPageTexts('en');
  await new Promise<unknown>((resolve) => ClientInstantHelper.PlayNow(resolve));
});

const find = <T extends HTMLElement>(selector: string): Promise<T> =>
  vi.waitFor(() => {
    const found = document.querySelector<T>(selector);
    if (!found) throw new Error(`${selector} is not there`);
    return found;
  });

const tap = async (selector: string): Promise<void> => (await find(selector)).click();
const enter = async (selector: string, value: string): Promise<void> => {
  (await find<HTMLInputElement>(selector)).value = value;
};

test('a player founds a guild, and its members talk', async () => {
  WebAPIController.callAPIGuild();
  await tap('#brisa__md_manageguild .btn-warning');
  await enter('#txtGuildName', 'Four');
  await tap('#brisa__md_sm_guild .btn-primary');
  const error = await find('#txtErrorGuild');
  expect(error.textContent).toBe('The guild name is between 5 and 30 characters long');

  await enter('#txtGuildName', name);
  await tap('#brisa__md_sm_guild .btn-primary');
  await vi.waitFor(() => expect(document.querySelector('#brisa__md_manageguild_detail')?.textContent).toContain(name));

  await enter('#ckeditor_txtComment', 'Hello <b>all</b>');
  await tap('#guild__comment .btn-primary');
  const comment = await find('[id^="rowcomment_"]');
  expect(comment.textContent).toContain('Hello <b>all</b>');

  await tap('[id^="rowcomment_"] .btn-danger');
  await tap('#btnbrisaConfirmYes');
  await vi.waitFor(() => expect(comment.isConnected).toBe(false));
});

test("a comment that didn't get through stays in its field", async () => {
  const field = await find<HTMLInputElement>('#ckeditor_txtComment');
  field.value = 'Who plays tonight?';
  vi.spyOn(window, 'fetch').mockRejectedValueOnce(new Error('a dead spot'));
  await tap('#guild__comment .btn-primary');
  await vi.waitFor(() => expect(field.isConnected).toBe(false));
  expect((await find<HTMLInputElement>('#ckeditor_txtComment')).value).toBe('Who plays tonight?');
});

test('who opens the comments again reads what others wrote meanwhile, and finds the own draft', async () => {
  await enter('#ckeditor_txtComment', 'Half a sentence');
  const comments = '#brisa__md_manageguild_detail [data-tab="comments"]';
  const button = await find(`${comments} .btn-primary`);
  const [alias = ''] = /(?<=OnAddComment\(')[^']+/.exec(button.closest('form')?.getAttribute('onsubmit') ?? '') ?? [];
  await fetch('/Guild/CreateCommentGuild', {
    method: 'POST',
    body: new URLSearchParams({ alias, txtComment: 'News' }),
  });
  await tap(`${comments} a`);
  await vi.waitFor(() => expect(document.querySelector('#guild__comment')?.textContent).toContain('News'));
  expect((await find<HTMLInputElement>('#ckeditor_txtComment')).value).toBe('Half a sentence');
});

test("a new slogan and a first picture are seen on the guild's page at once", async () => {
  const detail = '#brisa__md_manageguild_detail';
  await enter('#txtSloganGuild', 'All for one');
  await enter('#ckeditor_txtComment', 'Half a sentence');
  await tap(`${detail} [onsubmit*="UpdateSlogan"] button`);
  await vi.waitFor(() => expect(document.querySelector(`${detail} .card small`)?.textContent).toBe('All for one'));
  expect((await find<HTMLInputElement>('#ckeditor_txtComment')).value).toBe('Half a sentence');

  const files = new DataTransfer();
  const canvas = new OffscreenCanvas(8, 8);
  canvas.getContext('2d');
  files.items.add(new File([await canvas.convertToBlob()], 'flag.png', { type: 'image/png' }));
  const input = await find<HTMLInputElement>(`${detail} input[type="file"]`);
  input.files = files.files;
  input.dispatchEvent(new Event('change'));
  await find('#imgAvatarGuild');
});

test("the return button of a guild's page leads to the overview", async () => {
  await tap('#brisa__md_manageguild_detail .brisa__return');
  await find('#brisa__md_manageguild.modal-in #guild_search');
  expect(document.querySelector('#brisa__md_manageguild_detail.modal-in')).toBeNull();
});

test('who leaves a guild finds no way back to it in the overview', async () => {
  await tap('#brisa__md_manageguild [onclick*="GetInfoGuildDetail"].btn-warning');
  await tap('#brisa__md_manageguild_detail [onclick*="QuitGuild"]');
  await tap('#btnbrisaConfirmYes');
  await find('#brisa__md_manageguild.modal-in [onclick*="CreateGuild"]');
  expect(document.querySelector('#guild_search')?.textContent).not.toContain(name);
});
