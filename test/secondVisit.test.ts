import type { Container } from 'pixi.js';
import { expect, test } from 'vitest';
import { AppInfo } from '../src/core/AppInfo.ts';
import { PreLoaderConfig } from '../src/core/PreLoaderConfig.ts';
import { purse } from '../src/core/purse.ts';
import { messageText } from '../src/core/texts.ts';
import { Coin } from '../src/core/utilities/coins.ts';
import { GameId } from '../src/net/protocol/gameIds.ts';
import { withDialogs } from '../src/portal/loadDialogs.ts';
import { page } from '../src/portal/page.ts';
import { pageListeners } from './benchPage.ts';
import { shownTexts } from './benchParts.ts';
import { LobbyBench } from './lobbyBench.ts';
import { playedGames } from './playedGames.ts';
import { nameOf } from './randomPlayer.ts';
import type { PlayedGame } from './randomPlayer.ts';
import { expectSame, sights } from './sights.ts';

/** What the other players do meanwhile, and what counts on. */
const OTHERS =
  /compoNotify(?!Game)|UserInfoPlay_\d|compoGroupUser|phinh|box(More)?Id\d|layerTextCoin|GoldHour|miniJackpot|miniSlotLines|txtMd5|containerResult|compoHistory|machine\d|seat: |baseStation|miniTaiXiu(Big|Small): |compo(TourInfo|NotiFindParty|NotiAchievement)$/i;

const look = (bench: LobbyBench): string[] =>
  sights(bench.stage)
    .filter((sight) => !OTHERS.test(sight))
    .map((sight) => sight.replaceAll(String(bench.player), 'me').replace(/\(54\d\d\)|#54\d\d|ID: 54\d\d/, 'a round'));

/** What can be noticed of the phone in the lobby: the screen, what covers it, and the music. */
const notice = (bench: LobbyBench): string[] => [
  ...look(bench),
  `spinner: ${bench.isBusy}`,
  `dialogs: ${!bench.dialogLayer.hidden}`,
  ...bench.sounds.filter(({ loop, paused }) => loop && !paused).map(({ address }) => `music: ${address}`),
];

/** Its highest jackpot is locked for a new player. */
async function visitAnother(bench: LobbyBench, name: string): Promise<void> {
  await bench.openGame(name === 'v88' ? GameId.CANDY : GameId.V88);
  bench.screens.showLobbyScreen();
  await bench.pass(2);
}

/** What leads from a game's door to its main button, in turns. */
const WAY_IN = [/^(btnPlay|machine0|betRange1|btnChooseRate)$/, /^(btnConfirmChoiceBet|btnCloseTips|agree)$/];
const CHIP = /^(BetCoin|betChip)2$/;
/** Seconds until betting opens again. */
const LONGEST_ROUND = 60;

async function open(bench: LobbyBench, game: PlayedGame): Promise<void> {
  while (!game.isOpen(bench)) {
    game.open(bench);
    await bench.pass(2);
  }
}

/** Leaves in the middle of whatever the main button starts. */
async function leaveHalfDone(bench: LobbyBench, game: PlayedGame): Promise<void> {
  await open(bench, game);
  const button = (names: RegExp): Container | undefined =>
    bench.touchables().find((node) => names.test(nameOf(node)) && bench.pointOn(node));
  const touch = async (names: RegExp): Promise<void> => {
    const node = button(names);
    const point = node && bench.pointOn(node);
    if (point) bench.tapAt(point.x, point.y);
    await bench.pass(1);
  };
  for (let seconds = 0; seconds < LONGEST_ROUND && !button(game.main); seconds++) await touch(WAY_IN[seconds % 2]!);
  expect(button(game.main) !== undefined || game.hasStakes === false).toBe(true);
  await touch(CHIP);
  await touch(game.main);
  const { GameID } = PreLoaderConfig;
  AppInfo.onRequestBackToLobby();
  bench.screens.showLobbyScreen();
  await bench.pass(2);
  // For the next player a table begins anew.
  for (const id of [GameID, GameId.MINI_TAI_XIU]) bench.control({ do: 'betting', game: id, order: 'next' });
}

test.each(Object.keys(playedGames).filter((name) => name !== 'lobby'))(
  '%s: a visit is as the first one, whatever another player has left half done here and elsewhere',
  async (name) => {
    const bench = await LobbyBench.inLobby();
    const game = await playedGames[name]!();
    const visit = async (): Promise<{ seen: string[][]; listeners: string[] }> => {
      bench.portal.random.reseed(1);
      await open(bench, game);
      const seen: string[][] = [];
      bench.control({ do: 'notice', message: 'Somebody has won', isGameMessage: true });
      bench.control({ do: 'say', text: 'Good luck' });
      bench.control({ do: 'levelUp', level: 5, coins: 1000 });
      for (let second = 0; second < 5; second++) {
        if (second === 2) document.dispatchEvent(Object.assign(new Event('keydown'), { key: 'Enter' }));
        await bench.pass(1);
        seen.push(look(bench));
      }
      AppInfo.onRequestBackToLobby();
      bench.screens.showLobbyScreen();
      await bench.pass(2);
      // The field that was typed in lets go of the page with the next touch.
      bench.tapAt(5, 715);
      return { seen, listeners: pageListeners() };
    };
    const first = await visit();
    await leaveHalfDone(bench, game);
    await visitAnother(bench, name);
    await bench.signOut();
    await bench.signIn();
    const second = await visit();
    expect(second.listeners).toEqual(first.listeners);
    expectSame(first.seen, second.seen);
  },
);

/** Looks on for some seconds, in which these texts must be shown. */
type See = (seconds: number, ...texts: string[]) => Promise<void>;

/** What can happen in a visit, each time with other numbers. It must also end, and then the lobby is as before. */
const events: Record<string, (bench: LobbyBench, time: number, see: See) => Promise<void>> = {
  async 'a lost portal'(bench, _time, see) {
    bench.network.broken.add('PlayNow');
    bench.control({ do: 'cut', server: 'master' });
    await see(15);
    bench.network.broken.clear();
    await see(7);
  },
  async 'a lost network'(bench, _time, see) {
    bench.goOffline();
    await see(2);
    bench.goOnline();
    await see(3);
  },
  async 'a room for richer players'(bench, _time, see) {
    bench.tap('game_fish');
    await see(2, 'From 100 coins');
    bench.tap('btnRoomVip');
    expect(bench.screens.isLobby()).toBe(true);
    await see(1, messageText('NotEnoughCoinToJoin'));
    bench.app.popUpController.hideAllPopup();
    bench.tap('btnBack');
    await see(1);
  },
  async 'a lost fish room'(bench, _time, see) {
    await bench.openFishRoom();
    bench.goOffline();
    await see(1);
    bench.goOnline();
    await see(3, messageText('LostRoomMessage'));
  },
  async 'a game that opens slowly after another was left'(bench, _time, see) {
    await bench.openGame(GameId.LUCKY_DRAGONS);
    bench.screens.showLobbyScreen();
    await bench.stall(40);
    bench.network.delays.set('games', 8000);
    await bench.openGame(GameId.XOC_DIA);
    bench.network.delays.clear();
    bench.screens.showLobbyScreen();
    await see(1);
  },
  async 'a web call that gets lost'(bench, _time, see) {
    bench.network.broken.add('GetTopUserRecent');
    page.ClientHtmlGameHelper!.showSpinner();
    bench.app.webServiceController.getTopUserRecentLuckySpin(() => {});
    await see(1);
    bench.network.broken.clear();
  },
  async "the coins of a page's game"(bench, time, see) {
    AppInfo.updateCoinFromMiniGameHTLM(90 * time);
    await see(1, Coin(90 * time));
  },
  async 'the cards of players at a table'(bench, time) {
    await bench.openGame(GameId.XOC_DIA);
    const { popUpController } = bench.app;
    for (const Level of [3 * time, 0]) {
      popUpController.popupMenuAvatar.fill({ UserId: 5, Level });
      popUpController.showPopupMenuAvatar(5);
      expect([bench.texts.includes(`| ${Level} |`), bench.sees('level')]).toEqual([true, Level > 0]);
    }
    bench.screens.showLobbyScreen();
  },
  async 'the result of a match that is closed before it comes'(bench) {
    const { popupMatchResult } = bench.app.popUpController;
    popupMatchResult.showDialog(500);
    popupMatchResult.hide();
  },
  async 'all rewards'(bench, time, see) {
    const award = (Value: number): object => ({ Award: [{ Type: 0, Value }] });
    page.ClientHtmlGameHelper!.showPopupObtained([award(30 * time), award(70 * time)]);
    await see(1, `${30 * time} Coins`);
    bench.tap('btnAccept');
    await see(1, `${70 * time} Coins`);
    bench.tap('btnAccept');
    await see(1);
  },
  async 'a gift'(bench, time, see) {
    bench.control({ do: 'award', rewards: [{ Type: 0, Value: 500 * time }], level: 3 * time });
    bench.screens.lobbyScreen.refreshUserInfo();
    await see(3, `${Coin(500 * time)} Coins`);
    bench.tap('COLLECT');
    await see(5, `${3 * time}`);
    bench.tapAt(5, 5);
  },
  async "a gift on the portal's pages"(bench, time, see) {
    page.ClientHtmlGameHelper!.showPopupReward({ Award: [{ Type: 0, Value: 20 * time }], Coin: 60 * time, Vip: 0 });
    expect(purse.coins).toBe(60 * time);
    await see(1, `${20 * time} Coins`);
    bench.tap('COLLECT');
    await see(1);
  },
  async 'a new level'(bench, time, see) {
    bench.control({ do: 'newLevel', userId: bench.player, level: 5 * time, award: 3000 * time });
    await see(4, `${5 * time}`, `${Coin(3000 * time)} Coins`, Coin(3040 * time));
  },
  async 'a gift that comes while the new level is shown'(bench, time, see) {
    const { globalCompoController } = bench.app;
    globalCompoController.showLevelUp({ Level: 5 * time });
    await see(1, `${5 * time}`);
    globalCompoController.showGetReward([{ Type: 0, Value: 500 * time }]);
    await see(1, `${Coin(500 * time)} Coins`);
    expect(bench.sees('LevelUpEffect')).toBe(false);
    bench.tap('COLLECT');
  },
  async 'mails that are read'(bench, time, see) {
    page.ClientHtmlGameHelper!.updateNoReadMessageCount(40 + time);
    await see(1, `${40 + time}`);
    page.ClientHtmlGameHelper!.updateNoReadMessageCount(0);
    expect(shownTexts(bench.find('mail')!)).toEqual([]);
    // The portal still counts its welcome.
    bench.screens.lobbyScreen.refreshUserInfo();
  },
  async 'a notice'(bench, time, see) {
    bench.control({ do: 'notice', message: `Notice ${time}` });
    await see(2, `Notice ${time}`);
  },
  async 'an achievement'(bench, time, see) {
    bench.control({ do: 'achievement', title: `Sokha ${time}`, detail: 'a shark', reward: 5000 * time });
    await see(7, `Sokha ${time}`, `${5 * time}k`);
  },
  async 'a tournament'(bench, time, see) {
    const figures = { power: 10, vipPower: 20, prize: 3000 * time, vipPrize: 4000 * time, seconds: 600 };
    bench.control({ do: 'tournament', type: 'open', values: { ...figures, tournament: `T${time}` } });
    await see(2, `${Coin(3000 * time)} Coins`, `${Coin(4000 * time)} Coins`);
    const values = { nickName: `Dara ${time}`, userId: 5 + time, kind: 1, looking: true };
    bench.control({ do: 'tournament', type: 'partner', values });
    await see(2, `Dara ${time} is looking for a partner`);
    bench.control({ do: 'tournament', type: 'cancelled' });
    await see(1);
  },
  async 'the settings'(bench, _time, see) {
    bench.app.popUpController.showPopupSettingLobby();
    await see(1, 'SIGN OUT');
  },
  async "another player's profile"(bench, time, see) {
    bench.app.popUpController.showPopupUserInfoForStyle(bench.player + time);
    await see(2, `${bench.player + time}`, Coin(700 * time));
  },
  async 'a ranking'(bench, time, see) {
    bench.app.popUpController.showPopupRankDefender(time === 2);
    await see(1);
  },
  async 'the shop'(bench, _time, see) {
    bench.app.popUpController.showPopupPurchase();
    await see(1);
  },
};

test('whatever has happened before, the lobby tells all as if for the first time', async () => {
  const begin = async (): Promise<LobbyBench> => {
    const bench = await LobbyBench.inLobby();
    withDialogs(() => {});
    for (const coins of [700, 1400]) bench.portal.wallet.set(bench.portal.players.create({}).id, coins);
    return bench;
  };
  const live = async (bench: LobbyBench, time: number): Promise<string[][]> => {
    const seen: string[][] = [];
    for (const [name, happen] of Object.entries(events)) {
      bench.portal.wallet.set(bench.player, 40 * time);
      bench.portal.random.reseed(time);
      AppInfo.updateCoin();
      await bench.pass(1);
      const before = notice(bench);
      await happen(bench, time, async (seconds, ...texts) => {
        const since = seen.length;
        for (; seconds > 0; seconds--) {
          await bench.pass(1);
          seen.push(notice(bench).map((sight) => `${name} ${sight}`));
        }
        const shown = seen
          .slice(since)
          .flat()
          .map((sight) => sight.replace(/^.*?: /, ''));
        expect(
          texts.filter((text) => !shown.includes(text)),
          `${name} tells`,
        ).toEqual([]);
      });
      bench.app.popUpController.hideAllPopup();
      bench.portal.wallet.set(bench.player, 40 * time);
      AppInfo.updateCoin();
      // Some leave by themselves.
      let now: string[];
      let waited = 0;
      do {
        await bench.pass(1);
        now = notice(bench);
      } while (String(now) !== String(before) && ++waited < 30);
      expectSame([before, before], [now, now], `the lobby, after ${name}`);
    }
    return seen;
  };
  const used = await begin();
  await live(used, 1);
  const second = await live(used, 2);
  const first = await live(await begin(), 2);
  expectSame(first, second);
});
