/*
 * Gathers the server, configuration, texts and art of Doan So into one module and adds its guide
 * page. The page is built for each request from the help texts in the visitor's language.
 */
import { bettingTexts } from '../../lang/betting.ts';
import { inLanguage } from '../../lang/Texts.ts';
import { html } from '../../pages/html.ts';
import type { Page } from '../../pages/Page.ts';
import { wholePage } from '../../pages/wholePage.ts';
import type { GameModule } from '../GameModule.ts';
import { atlases } from './art/index.ts';
import { doanSoConfig, GUIDE_PATH } from './config.ts';
import { doanSo } from './server.ts';
import { cellHelp, doanSoTexts, kindHelp, stakeHelp } from './texts.ts';

const guide: Page = ({ language }) => {
  const rows = [...kindHelp, cellHelp].map((help) => {
    const text = String(inLanguage(help, language));
    // The bold label is the first rate in the text itself, so it cannot differ from the sentence.
    // The match must end in a digit: "x1.95." gives "x1.95" without the full stop. A text without
    // a rate gets an empty label.
    return html`<li><b>${/x[\d.]*\d/.exec(text)?.[0] ?? ''}</b>${text}</li>`;
  });
  return wholePage(
    language,
    'Doan So',
    html`<style>
        :root {
          --ground: #0d6b40, #02160d;
          --face: #0f7a4a, #0a4a30 46%, #04281a;
        }
        ul {
          width: min(53em, 86vw);
        }
      </style>
      <h1>${String(inLanguage(doanSoTexts['ListIconMenuVisible.txtSupport'], language))}</h1>
      <ul>
        ${rows}
      </ul>
      <p>${String(inLanguage(stakeHelp, language))}</p>`,
  );
};

export const doanSoModule: GameModule = {
  name: 'doanso',
  server: doanSo,
  config: [doanSoConfig],
  pages: { [GUIDE_PATH]: guide },
  texts: { 'content/language/doanso/': [bettingTexts, doanSoTexts] },
  art: { atlases },
};
