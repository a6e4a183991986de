import { inLanguage } from '../../lang/Texts.ts';
import { html } from '../../pages/html.ts';
import type { Page } from '../../pages/Page.ts';
import { forPlayer, speak } from '../../pages/parts.ts';
import { coins, dateText } from '../../site/say.ts';
import { awardText } from './texts.ts';
import { Wheel } from './Wheel.ts';

const history = forPlayer((call, player) => {
  const { spins } = Wheel.of(call.portal, player);
  if (spins.length === 0) return html`<p class="text-center dim">${speak(call)('nothing_yet')}</p>`;
  const rows = spins.toReversed().map(
    (spin) =>
      html`<tr>
        <td>${dateText(spin.date)}</td>
        <td>${spin.code ?? (spin.coins ? html`<i class="coin"></i>` : spin.slot.name)}</td>
        <td class="text-right ${spin.coins ? 'gain' : 'dim'}">+${coins(spin.coins)}</td>
      </tr>`,
  );
  return html`<table class="table">
    <tbody>
      ${rows}
    </tbody>
  </table>`;
});

const award = forPlayer((call, player) => {
  const spin = Wheel.of(call.portal, player).spins[Number(call.query.get('logUserPlayGameId')) - 1];
  if (!spin?.code) return html`<p class="text-center dim">${speak(call)('nothing_yet')}</p>`;
  return html`<p class="text-center">${inLanguage(awardText, call.language).replace('{0}', coins(spin.coins))}</p>
    <h2 class="text-center gain" id="wonGiftCode">${spin.code}</h2>`;
});

export const luckySpinPages: Record<string, Page> = {
  '/Account/HistorySpin': history,
  '/Account/LuckySpinIntro': (call) => html`<p>${speak(call)('guide_text')}</p>`,
  '/Event/VQMM_WithDraw': award,
};
