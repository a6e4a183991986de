import { afterEach, expect, test, vi } from 'vitest';
import { BaccaratBench } from '../../../../../test/baccaratBench.ts';
import { AppInfo } from '../../../../core/AppInfo.ts';
import { ClientWebHelper } from '../../../../portal/ClientWebHelper.ts';
import type { TextSpriteButton } from '../../../../ui/widgets/TextSpriteButton.ts';

const reloadPage = vi.hoisted(() => vi.fn());
vi.mock('../../../../core/utilities/reloadPage.ts', () => ({ reloadPage }));

let bench: BaccaratBench;

afterEach(() => bench.leave());

test.each([true, false])('the back button leads to the lobby; it asks first only if configured so (%s)', (asks) => {
  bench = new BaccaratBench({ settings: { ConfirmBackLobby: asks } });
  const showLobbyScreen = vi.fn();
  Object.assign(AppInfo.preLoader.screenController, { showLobbyScreen });
  bench.tap('btnHeaderBack');
  bench.pass(1);
  const before = showLobbyScreen.mock.calls.length;
  if (asks) bench.tap('BtnAccept');
  expect([before, showLobbyScreen.mock.calls.length]).toEqual([asks ? 0 : 1, 1]);
});

test('coins are bought by the button at the table, and by the offer to a player who has too few', () => {
  const showDeposit = vi.spyOn(ClientWebHelper, 'showDeposit').mockReturnValue();
  bench = new BaccaratBench({ balance: 1 });
  bench.tap('btnBuy');
  expect(showDeposit).toHaveBeenCalledTimes(1);
  bench.tap('player');
  bench.pass(1);
  bench.tap('BtnAccept');
  expect(showDeposit).toHaveBeenCalledTimes(2);
});

test('the resolution in use is ticked; another one is taken after a question, and the page starts again', () => {
  bench = new BaccaratBench({ settings: { showResolutionChoose: true } });
  const ticked = (): string[] =>
    ['btnFullHD', 'btnHD'].filter((name) => (bench.find(name) as TextSpriteButton).textureButton.label === 'BtnCheck');
  const states = [ticked()];
  for (const answer of ['disagree', 'agree']) {
    bench.tap('btnFullHD');
    bench.pass(1);
    bench.tap(answer);
    states.push(ticked());
  }
  expect(states).toEqual([['btnHD'], ['btnHD'], ['btnFullHD']]);
  expect([AppInfo.gameSetting.IsResolutionFullHD, reloadPage.mock.calls.length]).toEqual([true, 1]);
});
