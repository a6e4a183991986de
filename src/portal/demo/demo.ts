// All dialogs of the portal on one page, without the game: open /src/portal/demo/index.html, or straight one of them
// with ?show=showPopupMessage&lang=en
import '@fontsource/be-vietnam-pro/500.css';
import '@fontsource/be-vietnam-pro/700.css';
import '@fontsource/be-vietnam-pro/800.css';
import '@fontsource/noto-sans-khmer/500.css';
import '@fontsource/noto-sans-khmer/800.css';
import '@fontsource/noto-sans-thai/500.css';
import '@fontsource/noto-sans-thai/800.css';
import { AppInfo } from '../../core/AppInfo.ts';
import type { LanguageOption } from '../../core/AppInfo.ts';
import { PreLoaderConfig } from '../../core/PreLoaderConfig.ts';
import { ClientInstantHelper } from '../ClientInstantHelper.ts';
import { installPortal } from '../installPortal.ts';
import { loadDialogs } from '../loadDialogs.ts';
import { html } from '../markup.ts';
import { page } from '../page.ts';
import type { PageBridge } from '../PageBridge.ts';
import { loadPageTexts } from '../pageTexts.ts';

const query = new URLSearchParams(location.search);
const language = query.get('lang') ?? 'en';

document.cookie = `lang=${language}; path=/`;
AppInfo.gameSetting.language = { key: language } as LanguageOption;
PreLoaderConfig.PathToWebRoot = '/';
installPortal();
page.ClientHtmlGameHelper = new Proxy({} as PageBridge, { get: () => () => undefined });

type Shown = Record<string, (...values: unknown[]) => void>;
const shown = globalThis as unknown as Record<string, Shown>;

const choices: Record<string, () => void> = {
  notice: () => shown['Popup2']?.['Show']?.('NOTIFICATION', html`The code in the picture is not right.`),
  confirm: () =>
    shown['PopupBrisaConfirm']?.['YesNo']?.('NOTIFICATION', html`Do you want to kick this member?`, 'Ok', 'Cancel'),
};
const helper = (): Shown => shown['ClientWebHelper'] as Shown;
for (const name of Object.keys(helper())) {
  if (/^show(HistoryMini|Popup|Deposit|Login|Register|Send|Transfer|Exchange)/.test(name))
    choices[name] = () => helper()[name]?.(0);
}
choices['banners'] = () => helper()['GetListBannerADV']?.();
choices['editor'] = () => {
  shown['Popup']?.['Show']?.('TEXT', html`<textarea id="text">Hello <b>all</b></textarea>`, 640);
  (globalThis as unknown as { CreateCkeditor(id: string): void }).CreateCkeditor('text');
};
choices['guild'] = () => shown['GuildClientWebHelper']?.['GetInfoGuild']?.();

for (const [name, open] of Object.entries(choices)) {
  const button = document.createElement('button');
  button.textContent = name;
  button.addEventListener('click', open);
  document.getElementById('choices')?.append(button);
}

await Promise.all([loadPageTexts(language), loadDialogs()]);
ClientInstantHelper.PlayNow(() => choices[query.get('show') ?? '']?.());
