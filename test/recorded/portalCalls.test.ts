import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { PortalAddresses } from '../../src/portal/addresses.ts';
import { ClientHelper } from '../../src/portal/ClientHelper.ts';
import { ClientInstantHelper } from '../../src/portal/ClientInstantHelper.ts';
import { AchievementClientWebHelper } from '../../src/portal/features/AchievementClientWebHelper.ts';
import { CardSpinClientWebHelper } from '../../src/portal/features/CardSpinClientWebHelper.ts';
import { ClientDefenderHelper } from '../../src/portal/features/ClientDefenderHelper.ts';
import * as events from '../../src/portal/features/events.ts';
import { ItemUserClientWebHelper } from '../../src/portal/features/ItemUserClientWebHelper.ts';
import { UserInfoClientWebHelper } from '../../src/portal/features/UserInfoClientWebHelper.ts';
import { Jackpot2 } from '../../src/portal/Jackpot2.ts';
import { useDialogs } from '../../src/portal/loadDialogs.ts';
import type { Dialogs } from '../../src/portal/loadDialogs.ts';
import { LuckySpinWebHelper } from '../../src/portal/LuckySpinWebHelper.ts';
import { page, resetPageValues } from '../../src/portal/page.ts';
import type { PageBridge } from '../../src/portal/PageBridge.ts';
import { pageOpeners } from '../../src/portal/pageOpeners.ts';
import type { ApiRequest } from '../../src/portal/web/createApiRequest.ts';
import { WebHelperCalls } from '../../src/portal/web/WebHelperCalls.ts';
import { WebServiceController } from '../../src/portal/WebServiceController.ts';
import { noteCalls } from '../noteCalls.ts';

const service = new WebServiceController();
// The daily mission asks nobody.
const { DailyMissionClientWebHelper: _mission, ...askingEvents } = events;
const objects: Record<string, object> = {
  ClientWebHelper: WebHelperCalls,
  ClientInstantHelper,
  LuckySpinWebHelper,
  Jackpot2,
  ItemUserClientWebHelper,
  UserInfoClientWebHelper,
  // The others answer by themselves.
  ClientHelper: Object.fromEntries(Object.entries(ClientHelper).filter(([name]) => /^Upload|Tutorial$/.test(name))),
  AchievementClientWebHelper,
  CardSpinClientWebHelper,
  ClientDefenderHelper,
  ...askingEvents,
  webServiceController: Object.fromEntries(
    Object.getOwnPropertyNames(WebServiceController.prototype)
      .slice(1)
      .map((name) => [name, (service as unknown as Record<string, () => void>)[name]]),
  ),
};

type Call = (...values: unknown[]) => unknown;
/** Neighbours differ. The picture is one for the calls that send some. */
const values = [11, 22, 33, 44, 55, 66, 77];
const pictures = ['data:image/png;base64,AA==', 22];

beforeEach(() => void Object.assign(PortalAddresses, { ApiRoot: 'https://site', ApiRootUrl: 'https://api' }));

afterEach(() => {
  vi.useRealTimers();
  vi.restoreAllMocks();
  vi.unstubAllGlobals();
});

test('each function of the page helpers asks the portal for what its name says, with the values in their places', async () => {
  resetPageValues();
  const asked: string[] = [];
  let isBusy = false;
  page.ClientHtmlGameHelper = { showSpinner: () => (isBusy = true), hideSpinner: vi.fn() } as unknown as PageBridge;
  let limit = 0;
  vi.spyOn(AbortSignal, 'timeout').mockImplementation((time) => {
    limit = time / 1000;
    return new AbortController().signal;
  });
  vi.stubGlobal('fetch', (address: string, { body, headers }: RequestInit) => {
    const fields = body as URLSearchParams;
    const { MethodName, ApiName, Data } = JSON.parse(fields?.get('input') ?? '{}') as ApiRequest;
    const method = MethodName ?? ApiName;
    const text = method ? `${method} ${JSON.stringify(Data) ?? ''}` : String(fields ?? '');
    const more = headers ? ` ${JSON.stringify(headers)}` : '';
    asked.push(`${address} ${text}${more}, ${limit} s${isBusy ? ', busy' : ''}`);
    return new Promise(() => undefined);
  });
  vi.stubGlobal('document', { baseURI: 'http://localhost/' });
  useDialogs(() => new Promise(() => undefined));
  const lines: string[] = [];
  for (const [owner, object] of Object.entries(objects)) {
    for (const [name, member] of Object.entries(object)) {
      if (typeof member !== 'function') continue;
      // What spends sends an equal request only once.
      for (let tap = 0; tap < 2; tap++) {
        isBusy = false;
        (member as Call).apply(object, name.startsWith('Upload') ? pictures : values);
      }
      const requests = [...new Set(asked)].map((request) => `\n  ${request}`);
      const once = asked.length === 1 ? '\n  once' : '';
      if (asked.length > 0) lines.push(`${owner}.${name}${requests.join('')}${once}`);
      asked.length = 0;
    }
  }
  await expect(`${lines.join('\n')}\n`).toMatchFileSnapshot('texts/portalCalls.txt');
});

test('each page opens in the dialog of its style, with its title and size', async () => {
  vi.useFakeTimers();
  const heard: string[] = [];
  const note = (path: string, given: unknown[]): void => {
    const texts = given.map((value) => (typeof value === 'function' ? 'f' : `${(value as string | undefined) ?? ''}`));
    heard.push(`${path}(${texts.join(', ').replace(/(, )+$/, '')})`);
  };
  resetPageValues();
  page.Language = new Proxy({}, { get: (_, key) => key && `<${String(key)}>` });
  page.ClientHtmlGameHelper = noteCalls(note, 'app') as PageBridge;
  useDialogs(() => Promise.resolve(noteCalls(note) as Dialogs));
  const content = { querySelectorAll: () => [] };
  vi.stubGlobal('document', { baseURI: 'http://localhost/', createElement: () => ({ innerHTML: '', content }) });
  for (const name of ['GetListEvent', 'activeTabGiftCode', 'refeshRegisterCaptcha', 'getDetailEvent'])
    vi.stubGlobal(name, (value?: unknown) => heard.push(`${name}(${JSON.stringify(value) ?? ''})`));
  vi.stubGlobal('fetch', async (address: string) => {
    heard.push(`→ ${address}`);
    return { ok: true, url: address, text: async () => 'the page', json: async () => ({ Code: 1, Data: [] }) };
  });
  const lines: string[] = [];
  for (const [name, open] of Object.entries(pageOpeners)) {
    const looks = new Map<string, string[]>();
    for (const [style, is3D] of [
      [4, false],
      [2, false],
      [1, false],
      [4, true],
    ] as const) {
      Object.assign(page, { STYLE_POPUP: style, IS_BC3D: is3D });
      (open as Call)(...(name === 'ShowPopUpArticleDetail' ? ['Title', 22] : [22]));
      await vi.advanceTimersByTimeAsync(1000);
      const look = heard.splice(0).map((line) => `\n    ${line}`);
      const [key, own] = [look.join('').replace(`type=${style}`, 'type=(style)'), is3D ? '3D' : String(style)];
      looks.set(key, [...(looks.get(key) ?? []), own]);
    }
    lines.push(name, ...[...looks].map(([look, styles]) => `  in style ${styles.join(', ')}${look}`));
  }
  await expect(`${lines.join('\n')}\n`).toMatchFileSnapshot('texts/portalPages.txt');
});
