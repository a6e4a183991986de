import { Text, updateRenderGroupTransforms } from 'pixi.js';
import { afterEach, beforeEach, describe, expect, test, vi } from 'vitest';
import { BenchScreen } from '../../../../test/BenchScreen.ts';
import { readLines } from '../../../../test/readLines.ts';
import { TABLES, TienLenBench } from '../../../../test/tienLenBench.ts';
import { AppInfo } from '../../../core/AppInfo.ts';
import { PreLoaderConfig } from '../../../core/PreLoaderConfig.ts';
import { Coin } from '../../../core/utilities/coins.ts';
import { GameLauncher } from '../../../net/launcher/GameLauncher.ts';
import { TienLenReplies as Replies, TienLenRequests as Requests } from '../../../net/protocol/tienlen/messages.ts';
import { ClientWebHelper } from '../../../portal/ClientWebHelper.ts';
import { UIScrolling } from '../../../ui/kit/UIScrolling.ts';
import { TienLenAvatar } from './popups/TienLenAvatar.ts';
import { TienLenPlayerInfo } from './seats/TienLenPlayerInfo.ts';

let bench: TienLenBench;

beforeEach(async () => {
  bench = new TienLenBench();
  await bench.pass(0.1);
});

afterEach(() => expect(bench.end()).toEqual([]));

const server = (): string => AppInfo.GameInfo.serverAndPortNodeJsGame;
const situations = (): number[] => bench.players.getListCompoPlay().map((seat) => seat.playerSituation);
const push = (what: string, more = {}): Promise<void> => (
  bench.control('tienLenPush', { what, ...more }),
  bench.pass(0.1)
);

async function tap(...names: string[]): Promise<void> {
  for (const name of names) {
    bench.tap(name);
    await bench.pass(0.4);
  }
}

describe('the lobby', () => {
  const table = (tableId: number, userCount: number, betCoins: number, minCoins = 0) => ({
    tableId,
    userCount,
    betCoins,
    minCoins,
    tableKind: 1,
  });
  const list = (...tables: ReturnType<typeof table>[]): void =>
    bench.receive(Replies.updateRoom, { roomId: 1, tables });

  test('takes no taps before the room list has come', () => {
    bench.leave();
    bench.open();
    bench.root.showLobby();
    expect(() => bench.tap('btnPlayNow')).toThrow();
  });

  test('lists fuller tables first and cheaper ones among equals, with the jackpot above its minimum bet', () => {
    list(table(1, 2, 9000), table(2, 4, 5000), table(3, 2, 100), table(4, 0, 50));
    expect(bench.root.lobbyScreen!.tableList.rows.map((row) => row.getIdTable)).toEqual([2, 3, 1, 4]);
    expect(['table1', 'table2'].map((row) => bench.textOf(row))).toEqual(['9.000 | 0 | 2.500.000', '5.000 | 0']);
  });

  describe('under a finger', () => {
    let screen: BenchScreen;

    beforeEach(() => {
      vi.stubGlobal('dispatchEvent', () => true);
      screen = new BenchScreen();
      screen.stage.addChild(bench.root);
      screen.stage.enableRenderGroup();
    });

    function fingerAt(row: number, belowRow: number, ...types: ('pointerdown' | 'pointerup')[]): void {
      updateRenderGroupTransforms(screen.stage.renderGroup, true);
      const { x, bottom } = bench.root.lobbyScreen!.tableList.rows.at(row)!.getBounds();
      for (const type of types) screen.touch(type, x + 640, bottom + belowRow);
    }
    const finger = (row: number, ...types: ('pointerdown' | 'pointerup')[]): void => fingerAt(row, -5, ...types);
    const joined = (): number[] => bench.sent(Requests.joiningRoomById).map(({ tableId }) => tableId);

    test('the last row of a long list can be tapped down to its lower edge', async () => {
      list(...Array.from({ length: 12 }, (_, i) => table(i + 1, 0, 100 * (i + 1))));
      const { tableList } = bench.root.lobbyScreen!;
      tableList.children.find((child) => child instanceof UIScrolling)!.forcePctPosition('y', 1);
      await bench.pass(1);
      finger(-1, 'pointerdown', 'pointerup');
      expect(joined()).toEqual([12]);
    });

    test('the gap between two rows belongs to them', async () => {
      list(table(1, 2, 100), table(2, 1, 100));
      await bench.pass(0.1);
      for (const belowRow of [2, 3]) fingerAt(0, belowRow, 'pointerdown', 'pointerup');
      expect(joined()).toEqual([1, 2]);
    });

    test('a row that was away joins the table that it shows now, not its last one', async () => {
      list(table(1, 2, 100));
      await bench.pass(1);
      list();
      await bench.pass(1);
      list(table(2, 2, 100));
      await bench.pass(0.1);
      finger(0, 'pointerdown', 'pointerup');
      expect(joined()).toEqual([2]);
    });

    test('a row joins the table that the player saw there, although a new list comes with the tap', async () => {
      const [first, cheap, dear] = [table(1, 4, 100), table(2, 1, 100), table(3, 1, 900)];
      const others = [table(4, 0, 100), table(5, 0, 200)];
      list(first, cheap, dear, ...others);
      list(first, cheap, dear);
      await bench.pass(1);
      finger(1, 'pointerdown');
      list(first, cheap, { ...dear, userCount: 2 }, ...others);
      await bench.pass(1);
      finger(1, 'pointerup');

      list(first, cheap, dear);
      await bench.pass(0.1);
      finger(1, 'pointerdown', 'pointerup');
      expect(joined()).toEqual([2, 3]);
    });
  });

  test('the bar above the tables leads to coins and back to the portal', async () => {
    const showDeposit = vi.spyOn(ClientWebHelper, 'showDeposit').mockReturnValue();
    await tap('btnBuy');
    expect([showDeposit.mock.calls.length, bench.shell.showLobbyScreen.mock.calls.length]).toEqual([1, 0]);
    await tap('btnBack');
    expect([showDeposit.mock.calls.length, bench.shell.showLobbyScreen.mock.calls.length]).toEqual([1, 1]);
  });

  test('asks for the tables at once and every ten seconds, but not behind a table', async () => {
    await bench.pass(21);
    await bench.sitAt(TABLES.full);
    await bench.pass(21);
    expect(bench.sent(Requests.updateRoomLobby)).toHaveLength(3);
  });

  test('Play Now joins a table below the first that is too expensive, and offers coins when there is none', () => {
    list(table(3, 1, 500, 2000), table(2, 1, 200, 5_000_000), table(1, 1, 100, 1000));
    for (let i = 0; i < 8; i++) bench.tap('btnPlayNow');
    expect(new Set(bench.sent(Requests.joiningRoomById).map(({ tableId }) => tableId))).toEqual(new Set([1]));
    bench.receive(Replies.updateCoins, { userId: bench.me.id, coins: 0 });
    bench.receive(Replies.updateCoins, { userId: 77, coins: 9000 });
    bench.tap('btnPlayNow');
    expect([bench.shownCoins, bench.shell.callPopupAddCoin.mock.calls.length]).toEqual([0, 1]);
  });

  test('Play Now passes over full tables while another one has a free seat', () => {
    list(table(1, 4, 100), table(2, 3, 200));
    for (let i = 0; i < 8; i++) bench.tap('btnPlayNow');
    list(table(3, 4, 100));
    bench.tap('btnPlayNow');
    const asked = bench.sent(Requests.joiningRoomById).map(({ tableId }) => tableId);
    expect([...new Set(asked)]).toEqual([2, 3]);
  });

  test('a seat refused for lack of coins offers the deposit page, any other refusal does not', async () => {
    await tap(`table${TABLES.dear}`);
    expect(bench.sees('tienLenNotify > btnConfirm')).toBe(true);
    list(table(999, 1, 100));
    await bench.pass(0.5);
    await tap('table999');
    expect(bench.textOf('tienLenNotify')).toBe("You can't join this table now.");
  });

  test('a broadcast makes one pass more than its repeat count, and the next one follows', async () => {
    await push('broadcast', { text: 'One', repeat: 2 });
    await push('broadcast', { text: 'Two', repeat: -1 });
    const shownAfter = async (seconds: number) => (await bench.pass(seconds), bench.textOf('broadcast'));
    expect([await shownAfter(36), await shownAfter(4), await shownAfter(21), await shownAfter(4)]).toEqual([
      'One',
      'Two',
      'Two',
      '',
    ]);
  });

  test.each([
    [1, 120, 50],
    [2, 81, 80],
    [3, 110, 170],
    [9, 120, 50],
  ])('the skin %i puts the marquee at y %i and the list at y %i', (UseSkin, marquee, listY) => {
    PreLoaderConfig.TLSkin = { ...PreLoaderConfig.TLSkin, UseSkin };
    bench.root.showLobby();
    expect([bench.root.getChildByLabel('broadcast', true)?.y, bench.find('tableList')?.y]).toEqual([marquee, listY]);
  });

  test('top jackpots that come after their list was closed are there at its next opening', async () => {
    bench.lag = 0.5;
    await tap('btnTopJackpot', 'popupTopJackpot > btnClose');
    await bench.pass(1);
    await tap('btnTopJackpot');
    expect(bench.textOf('popupTopJackpot')).toContain('Sovann');
  });

  test('the top jackpots are asked for once within their reload time', async () => {
    await tap('btnTopJackpot', 'popupTopJackpot > btnClose', 'btnTopJackpot');
    expect(bench.sent(Requests.getTopJackpot)).toHaveLength(1);
    expect(bench.textOf('popupTopJackpot')).toContain('Sovann | Straight from 3 to ace | 1.840.000');
  });
});

describe('seats', () => {
  test('a viewer sees four seats, the first at the bottom, and can click none', async () => {
    await bench.sitAt(TABLES.full);
    await bench.pass(10);
    expect([situations(), bench.sees('seat0')]).toEqual([[4, 1, 2, 3], false]);
    expect(() => bench.tap('seat1 > playerInfo')).toThrow();
    bench.receive(Replies.standUp, { userId: bench.players.getListCompoPlay()[1]!.userId });
    expect([situations(), bench.sees('btnPositionInvite')]).toEqual([[4, 2, 3], false]);
    await tap('btnBackToLobby');
    expect(bench.root.isLobby()).toBe(true);
  });

  test('the free places of a table are gone with it', async () => {
    await tap('btnNewTable', 'btnCreate');
    const places = (): number => bench.root.getChildrenByLabel('btnPositionInvite', true).length;
    expect(places()).toBe(3);
    await tap('btnBackToLobby');
    await bench.sitAt(TABLES.full);
    expect(places()).toBe(0);
  });

  test('at a solo table a new opponent sits opposite me, also after a deal', async () => {
    await bench.sitAt(TABLES.solo, 'quickLose');
    await bench.pass(6);
    const table = bench.world.home.tables.get(TABLES.solo)!;
    table.remove(table.seats[0]!.member.id);
    await bench.pass(0.1);
    expect(bench.find('btnPositionInvite')).toMatchObject({ x: 640, y: 110 });
    table.seatBot();
    await bench.pass(0.1);
    expect([situations(), bench.sees('btnPositionInvite')]).toEqual([[2], false]);
  });

  test('with a player go the things to throw at them, and with the last one the count-down to the hand', async () => {
    await bench.sitAt(TABLES.twoFree);
    bench.receive(Replies.startGame, { milliseconds: 20_000 });
    const [first, ...others] = bench.players.getListCompoPlay().map(({ userId }) => userId);
    await tap('seat2 > playerInfo');
    const shown = (): boolean[] => ['itemPicker', 'startCountdown'].map((label) => bench.sees(label));
    const before = shown();
    bench.receive(Replies.standUp, { userId: first! });
    const between = shown();
    for (const userId of others) bench.receive(Replies.standUp, { userId });
    expect([before, between, shown()]).toEqual([
      [true, true],
      [false, true],
      [false, false],
    ]);
  });

  test('a long name and a large balance stay on their plate', () => {
    const info = new TienLenPlayerInfo();
    info.updateInfo({ displayName: 'Wannawat Wongsawat', coins: 987_654_321_000 });
    const widths = info.children.filter((part) => part instanceof Text).map(({ width }) => width);
    expect(Math.max(...widths)).toBeLessThan(81);
  });

  test.each([
    ['https://cdn.test/avatar/', '7.png', 'https://cdn.test/avatar/7.png'],
    ['https://cdn.test', '/avatar/7.png', 'https://cdn.test/avatar/7.png'],
  ])('with pictures in %s, that of a seated player, %s, lies at %s', (PathToImg, avatar, address) => {
    Object.assign(PreLoaderConfig, { PathToImg });
    new TienLenPlayerInfo().updateInfo({ avatar });
    expect(vi.mocked(AppInfo).loadAvatarLink.mock.lastCall?.[0]).toBe(address);
  });

  test('a second joining of the shown table replaces its seats', async () => {
    await bench.sitAt(TABLES.twoFree);
    bench.world.home.tables.get(TABLES.twoFree)!.show(bench.me.id);
    await bench.pass(0.1);
    expect([situations(), bench.players.compoPosition.children.length]).toEqual([[2, 3], 1]);
  });

  test.each(['chat51', 'chat151'])('the panel of texts and emoticons closes when %s is chosen', async (item) => {
    await bench.sitAt(TABLES.cheap);
    await tap('seat0 > playerInfo');
    expect(bench.sees('emoticonPanel')).toBe(true);
    await tap(item);
    expect(bench.sees('emoticonPanel')).toBe(false);
  });

  test('a chat item that comes too soon after the last of its kind shows without being sent', async () => {
    await bench.sitAt(TABLES.cheap);
    await tap('seat0 > playerInfo', 'chat51', 'seat0 > playerInfo', 'chat151', 'seat0 > playerInfo', 'chat152');
    expect(bench.textOf('seat0 > chatBubble')).toBe('Hurry up, please');
    await tap('seat1 > playerInfo', 'btnTomato', 'seat2 > playerInfo', 'btnRose');
    expect(bench.find('thrownItems')?.children).toHaveLength(2);
    expect(bench.sent(Requests.sendChatEmoticon).map(({ code }) => code)).toEqual([51, 151, 1]);
    await bench.pass(3);
    expect(bench.sees('thrownItems')).toBe(false);
  });

  test('the information of the player asked for last is shown, and every reply is kept', async () => {
    await bench.sitAt(TABLES.cheap);
    const [first, second] = bench.players.getListCompoPlay();
    const { popupController } = bench.root;
    for (const seat of [first, second]) popupController.showPopupUserInfo(seat!.userId);
    await bench.pass(0.1);
    expect(bench.textOf('popupUserInfo')).toContain(second!.compoInfo.getDisplayName());
    popupController.showPopupUserInfo(first!.userId);
    expect(bench.textOf('popupUserInfo')).toContain(first!.compoInfo.getDisplayName());
    expect(bench.sent(Requests.getUserInfo)).toHaveLength(2);
  });

  test('the jackpot rates are asked for once', async () => {
    await bench.sitAt(TABLES.jackpot);
    await tap('tableJackpot', 'popupInfoJackpot > btnClose', 'tableJackpot');
    expect(bench.sent(Requests.jackpotWinRate)).toHaveLength(1);
    expect(bench.textOf('popupInfoJackpot')).toContain('3 | Four twos | 5');
  });
});

describe('invitations', () => {
  test('at a new table one guest declines, named literally, and another one sits down', async () => {
    const { refuser, idle } = bench.world.crowd;
    refuser.displayName = '<b>A<br/>&lt;';
    await tap('btnNewTable', 'btnCreate');
    expect(bench.sent(Requests.createTable)).toEqual([{ bet: 1000, kind: 1, turnMilliseconds: 15_000, roomId: 1 }]);
    await tap('btnPositionInvite', `lobbyUser${refuser.id} > btnInvite`);
    await bench.pass(2);
    const notice = bench.textOf('tienLenNotify');
    expect(notice.replaceAll('\u2060', '')).toBe('<b><b>A<br/>&lt;</b> has declined your invitation.');
    expect(notice.match(/<b>/g)).toHaveLength(1);
    await tap('tienLenNotify > btnClose', `lobbyUser${idle.at(-1)!.id} > btnInvite`);
    await bench.pass(2);
    expect(situations()).toEqual([1]);
  });

  test('the list of players to invite makes way for the cards', async () => {
    const guest = bench.world.crowd.idle.at(-1)!;
    await tap('btnNewTable', 'btnCreate', 'btnPositionInvite', `lobbyUser${guest.id} > btnInvite`);
    expect(bench.sees('popupInvite')).toBe(true);
    await bench.until(() => bench.sees('turnClock'));
    expect(bench.textOf('tienLenPopups')).toBe('');
  });

  test('a player without a picture gets the usual one in the list too', async () => {
    const pictures = vi.spyOn(AppInfo, 'loadAvatarLink');
    bench.world.crowd.idle.at(-1)!.avatar = '';
    await tap('btnNewTable', 'btnCreate', 'btnPositionInvite');
    expect(
      pictures.mock.calls.filter(([, { parent }]) => parent instanceof TienLenAvatar).map(([link]) => link),
    ).toContain('');
  });

  test('a long name in the list ends before its button', async () => {
    const guest = bench.world.crowd.idle.at(-1)!;
    guest.displayName = 'WWWWWWWWWWWWWWWWWWWWWWWWW';
    await tap('btnNewTable', 'btnCreate', 'btnPositionInvite');
    const row = bench.find(`lobbyUser${guest.id}`)!;
    const name = row
      .getChildrenByLabel(/./, true)
      .find((part) => part instanceof Text && part.text === guest.displayName)!;
    const button = row.getChildByLabel('btnInvite', true)!;
    expect(name.getBounds().right).toBeLessThan(button.getBounds().left);
  });

  test('an empty lobby shows its notice', async () => {
    await bench.sitAt(TABLES.twoFree);
    await push('noLobbyUsers');
    await tap('btnPositionInvite');
    expect(bench.textOf('popupInvite')).toContain('Nobody is waiting');
  });

  test('the rows of the players to invite stay where they are, whatever else asks for that list', async () => {
    await tap('btnNewTable', 'btnCreate', 'btnPositionInvite');
    const rows = bench.textOf('popupInvite');
    bench.receive(Replies.lobbyUsers, { users: [] });
    expect(bench.textOf('popupInvite')).toBe(rows);
  });

  test('an invitation writes its bet as the list of tables does', async () => {
    await push('invite');
    expect(bench.textOf('popupInviteJoinBoard')).toContain(`Bet: <b>${Coin(1000)}</b>`);
  });

  const avatar = '/content/avatar/player7.jpg';
  const inviteFrom = (userId: number): void => {
    const table = { kindRoom: 0, roomCoin: 1000, roomId: 1, position: 1, timeOut: 15, totalPlayer: 2 };
    const sender = { userId, userName: 'Dara', avatar, level: 1, userCoin: 5000 };
    bench.receive(Replies.invite, { ...sender, ...table, server: { other: false, ipAndPort: '' } });
  };

  test("an invitation shows its sender's own picture", () => {
    inviteFrom(7);
    expect(vi.mocked(AppInfo).loadAvatarLink.mock.lastCall?.[0]).toBe(avatar);
  });

  test('who invites again and again can be refused once, and keeps nobody from playing', async () => {
    const beInvited = async (seconds: number): Promise<void> => {
      for (let time = 0; time < seconds; time += 0.3) {
        inviteFrom(7);
        await bench.pass(0.3);
      }
    };
    await beInvited(2);
    await tap('popupInviteJoinBoard > btnClose');
    await beInvited(20);
    expect(bench.sees('popupInviteJoinBoard')).toBe(false);
    inviteFrom(8);
    expect(bench.sees('popupInviteJoinBoard')).toBe(true);
  });

  test.each([
    ['closing it', () => tap('popupInviteJoinBoard > btnClose')],
    ['its time-out', () => bench.pass(15.5)],
  ])('an invitation is declined by %s', async (_name, decline) => {
    await push('invite');
    await bench.pass(0.5);
    await decline();
    expect(bench.sent(Requests.inviteAnswer)).toMatchObject([{ accept: false }]);
    expect([bench.root.isLobby(), bench.sees('popupInviteJoinBoard')]).toEqual([true, false]);
  });

  test.each([
    ['invite', 'home:1'],
    ['inviteOtherServer', 'other:2'],
  ])('accepting %s leads to a table of %s', async (what, address) => {
    await push(what);
    await bench.pass(0.5);
    await tap('btnAccept');
    await bench.pass(16);
    expect([bench.root.isGame(), server(), bench.root.isTour]).toEqual([true, address, false]);
    expect(bench.sent(Requests.inviteAnswer)).toMatchObject([{ accept: true }]);
  });
});

describe('the tournament', () => {
  const hold = (ranks?: number[]): void => bench.control('tienLenTour', { join: 2, round: 10, pause: 8, ranks });
  const playRound = async (): Promise<void> => {
    await bench.until(() => bench.root.isTour && bench.root.isGame());
    await bench.playUntil(() => bench.sees('tourResult'));
    await bench.pass(0.2);
  };

  test('three rounds are played on the other server, and ordinary tables work again afterwards', async () => {
    AppInfo.socketConfig.socketKey = 'master:3';
    hold([8, 2, 4]);
    for (const [round, rank] of ['8', '2', ''].entries()) {
      await bench.until(() => bench.root.isTour && bench.root.isGame());
      expect(bench.table.componentController.labelGamename.texture.label).toBe(`LabelBoard000${round + 1}`);
      expect(() => bench.tap('seat1 > playerInfo')).toThrow();
      await playRound();
      expect(vi.mocked(AppInfo).loadAvatarLink.mock.lastCall?.[0]).toBe('avatar/default.png');
      expect(bench.textOf('tourResult').match(/\d*/)?.[0]).toBe(rank);
      expect([server(), bench.root.isTour, bench.shownCoins]).toEqual(['home:1', false, bench.wallet]);
      await tap('btnRank');
      expect(bench.textOf(`round${round + 1}`)).toContain('| Me |');
      if (round === 2) expect([1, 2, 3].filter((each) => bench.sees(`round${each} > status`))).toEqual([]);
      await tap('popupInfoTour > btnClose');
    }
    await bench.sitAt(TABLES.twoFree);
    expect([bench.sees('btnPositionInvite'), AppInfo.socketConfig.socketKey]).toEqual([true, 'master:3']);
  });

  test("the final's players have medals, those of the rounds before numbers, and each round tells its state", async () => {
    const infoTimeTour = [1, 2, 3].map((betCoins) => ({ betCoins, startRemain: 0, endRemain: 30_000 }));
    const players = Array.from({ length: 5 }, (_, i) => ({ userName: `P${i}`, coin: 900 - 100 * i }));
    vi.spyOn(bench.root.requestController, 'sendGetTopUserTour').mockReturnValue();
    const seen = (): string[][] => [1, 2, 3].map((round) => readLines(bench.find(`round${round}`)!, /^(Rank|Status)/));
    const states: (string | undefined)[][] = [];
    for (const tourId of [0, 1, 2]) {
      bench.root.lobbyScreen!.updateTour({ tourId, infoTimeTour });
      bench.receive(Replies.rankRoundTour, { round: 0, rank: 1 });
      await tap('btnRank');
      bench.receive(Replies.topUserTour, { round1: players.slice(1), round2: players.slice(3), round3: players });
      await bench.pass(0.1);
      states.push(seen().map(([first]) => /\[Status(\w+)\]/.exec(first!)?.[1]));
      if (tourId < 2) await tap('popupInfoTour > btnClose');
    }
    expect(states).toEqual([
      ['Play', 'Wait', 'Wait'],
      [undefined, 'Play', 'Wait'],
      [undefined, undefined, 'Play'],
    ]);
    expect(seen().map((lines) => lines.filter((line) => /P\d/.test(line)))).toEqual([
      ['1 P1 800', '2 P2 700', '3 P3 600', '4 P4 500'],
      ['1 P3 600', '2 P4 500'],
      ['[Rank0001] P0 900', '[Rank0002] P1 800', '[Rank0003] P2 700', '[Rank0004] P3 600', '5 P4 500'],
    ]);
  });

  test('the result of a round makes way for the next table', async () => {
    hold([1]);
    await playRound();
    await bench.until(() => bench.root.isGame());
    expect(bench.sees('tourResult')).toBe(false);
  });

  test.each([
    ['before the first round', () => bench.pass(1)],
    ['before a hand', () => bench.until(() => bench.root.isGame() && bench.sees('startCountdown'))],
    [
      'after a hand',
      () => bench.until(() => bench.isMyTurn).then(() => bench.playUntil(() => !bench.table.gameInfo.isPlaying)),
    ],
  ])('a player whose connection dies silently %s plays on', async (_name, moment) => {
    hold([1, 1]);
    await moment();
    bench.isServerSilent = true;
    await bench.until(() => bench.replacements > 0, 23);
    bench.isServerSilent = false;
    await bench.until(() => bench.root.isTour && bench.isMyTurn);
  });

  test.each([
    ['answers questions meanwhile', true],
    ["doesn't", false],
  ])('who waits for a slow round is left in peace by a server that %s', async (_what, answers) => {
    if (!answers) vi.spyOn(bench.root.requestController, 'sendGetTopUserTour').mockReturnValue();
    bench.control('tienLenTour', { join: 2, round: 200 });
    await bench.until(() => bench.root.isGame() && bench.sees('startCountdown'));
    const logins = bench.sent(Requests.login).length;
    bench.world.other.tableOf(bench.me.id)!.finish(() => {});
    await bench.pass(100);
    expect([bench.root.isGame(), bench.sent(Requests.login).length]).toEqual([true, logins]);
  });

  test('a player in a hand is called after it, and one who has lost a round is not called again', async () => {
    await bench.sitAt(TABLES.cheap, 'quickWin');
    await bench.until(() => bench.isMyTurn);
    hold([9]);
    await bench.pass(3);
    expect(server()).toBe('home:1');
    await bench.takeTurn();
    await playRound();
    await bench.pass(30);
    expect([server(), bench.root.isLobby()]).toEqual(['home:1', true]);
  });

  test('its phases change in time, also when the phone has slept', async () => {
    const rounds = [10, 50, 90].map((start) => ({
      betCoins: 0,
      startRemain: start * 1000,
      endRemain: (start + 30) * 1000,
    }));
    const lobby = bench.root.lobbyScreen!;
    lobby.updateTour({ tourId: 0, infoTimeTour: rounds });
    bench.isInBackground = true;
    await bench.pass(35);
    bench.isInBackground = false;
    await bench.pass(0.1);
    expect(lobby.getInfoTour()).toMatchObject({ tourId: 0, isPlaying: true });
    await bench.pass(7);
    expect(lobby.getInfoTour()).toMatchObject({ tourId: 1, isPlaying: false });
    await bench.pass(9);
    expect(lobby.getInfoTour()).toMatchObject({ tourId: 1, isPlaying: true });
  });

  test.each([
    ['ws://', 'plain:2'],
    ['wss://', 'secure:2'],
  ])('whose sockets begin with %s takes part at the server %s', (scheme, address) => {
    bench.scheme = scheme;
    const connect = vi.spyOn(GameLauncher, 'connectOtherSocket').mockReturnValue();
    bench.root.joinTour(0, 'plain:2', 'secure:2');
    expect(connect.mock.lastCall?.[0]).toBe(address);
  });

  test('an invitation leads out of a tournament to an ordinary table', async () => {
    bench.root.joinTour(0, 'other:2', 'other:2');
    await bench.until(() => bench.root.isTour);
    await push('inviteOtherServer');
    await bench.pass(0.5);
    await tap('btnAccept');
    await bench.until(() => bench.root.isGame());
    expect([server(), bench.root.isTour]).toEqual(['home:1', false]);
  });

  test('a player who has followed an invitation to the other server plays on there', async () => {
    hold([1]);
    await push('inviteOtherServer');
    await bench.pass(0.5);
    await tap('btnAccept');
    await bench.pass(25);
    expect([bench.root.isGame(), bench.sees('tourResult')]).toEqual([true, false]);
    await bench.playUntil(() => !bench.table.gameInfo.isPlaying);
    await tap('btnBackToLobby');
    const [table] = bench.world.other.tables.values();
    await bench.sitAt(table!.id);
  });

  test.each([
    ['a cut socket', () => bench.cut()],
    ['a reload', () => (bench.leave(), bench.open())],
  ])('after %s the tournament hand goes on', async (_name, interrupt) => {
    bench.order('leadAgain');
    hold();
    await bench.until(() => bench.isMyTurn);
    interrupt();
    await bench.pass(3.5);
    expect([bench.root.isTour, bench.isMyTurn, bench.hand.listIdCards.length]).toEqual([true, true, 13]);
    await playRound();
    expect(server()).toBe('home:1');
  });

  test('a player who stands up goes back and loses the round', async () => {
    hold();
    await bench.until(() => bench.root.isGame());
    await tap('btnBackToLobby');
    expect([server(), bench.root.isLobby()]).toEqual(['home:1', true]);
    await bench.until(() => bench.sees('tourResult'));
    expect(bench.textOf('tourResult')).toBe('RANKING');
  });

  test('being sent back without a tournament only shows the lobby', async () => {
    await bench.sitAt(TABLES.full);
    bench.receive(Replies.joinOtherServer, { unread: 0, address: '', secureAddress: '' });
    expect([bench.root.isLobby(), server()]).toEqual([true, 'home:1']);
  });
});
