import { expect, test, vi } from 'vitest';
import { AppInfo } from '../src/core/AppInfo.ts';
import { GameId } from '../src/net/protocol/gameIds.ts';
import { page } from '../src/portal/page.ts';
import { LobbyBench } from './lobbyBench.ts';
import { BROKEN_VALUES, damaged, pathsIn } from './damage.ts';

const award = {
  Award: [{ Type: 0, Value: 500, Image: '/coins.png', Text: 'Coins', Title: 'Gift' }],
  CurrentVip: { VipPoint: 0, VipName: 'VIP1', VipLevel: 1 },
  NextVip: { VipPoint: 50, VipName: 'VIP2', VipLevel: 2 },
  CurrentVipPoint: 10,
  VipPoint: 3,
};

test('broken replies of the web API leave the lobby and its popups readable, and the games open', async () => {
  // Dropped values and missing pictures are logged.
  for (const level of ['warn', 'error'] as const) vi.spyOn(console, level).mockImplementation(() => {});
  const bench = await LobbyBench.inLobby();
  const { popUpController } = bench.app;
  let longest = 1;
  for (let field = 0; field < longest; field++) {
    for (const value of BROKEN_VALUES) {
      const broken: string[] = [];
      // One field of every reply at a time.
      bench.network.change = (method, reply) => {
        const paths = pathsIn(reply);
        longest = Math.max(longest, paths.length);
        const path = paths[field % paths.length]!;
        broken.push([method, ...path].join('.'));
        return damaged(reply, path, value);
      };
      bench.portal.outcomes.order('UserShowAward', [award]);
      bench.control({ do: 'award', rewards: award.Award, level: 3 });
      // With the gifts of the reply before.
      if (bench.sees('btnDailyBonus')) bench.tap('btnDailyBonus');
      bench.screens.showLobbyScreen();
      AppInfo.updateUserInfo();
      popUpController.showPopupUserInfoForStyle(bench.player);
      popUpController.showPopupRankDefender(true);
      popUpController.showPopupPurchase();
      await bench.pass(0.4);
      expect(bench.texts, `${JSON.stringify(value)} for ${broken.join()}`).not.toMatch(
        /NaN|undefined|null|\[object|e\+/,
      );
      popUpController.hideAllPopup();
    }
  }
  bench.network.change = undefined;
  await bench.openGame(GameId.LUCKY_DRAGONS);
});

test('a sign-in whose answer lacks the player or the token says so and can be tried again', async () => {
  const bench = await LobbyBench.start();
  for (const path of [['Data'], ['Data', 'userId'], ['Data', 'flashVar']]) {
    bench.network.change = (method, reply) => (method === 'PlayNow' ? damaged(reply, path, null) : reply);
    bench.tap('btnPlayNow');
    await bench.pass(1);
    expect(bench.texts).toContain(page.Language['NotifiMess3']);
  }
  bench.network.change = undefined;
  await bench.signIn();
});
