import { vi } from 'vitest';
import type { PointData } from 'pixi.js';
import { openTables } from '../../sandbox/games/fish/fishTables.ts';
import { showUse } from '../../sandbox/games/fish/items/ItemBelt.ts';
import type { CompoBaseStation } from '../../src/games/fish/seats/CompoBaseStation.ts';
import { BossReplies } from '../../src/net/protocol/fish/bossReplies.ts';
import { RoomReplies } from '../../src/net/protocol/fish/roomReplies.ts';
import { SkillReplies } from '../../src/net/protocol/fish/skillReplies.ts';
import { collectBonusOf } from '../../sandbox/games/fish/bonus/CollectBonus.ts';
import { GreatBoss } from '../../sandbox/games/fish/bosses/GreatBoss.ts';
import { catchFish, chainFish } from '../../sandbox/games/fish/hits.ts';
import { PreLoaderConfig } from '../../src/core/PreLoaderConfig.ts';
import { CatchReplies } from '../../src/net/protocol/fish/catchReplies.ts';
import { isGreatBoss } from '../../src/rules/fish/fishTypes.ts';
import { SeaVisit } from './SeaVisit.ts';
import { fishSubjects } from './subjects.ts';
import { visitTest } from './visitTest.ts';

visitTest('shells lead up the tower, floor by floor', 'fishTower.txt', fishSubjects, async () => {
  const visit = await SeaVisit.open();
  const { table, me } = visit;
  // Two of each number lie six apart, and the arrows at the end.
  vi.spyOn(table.random, 'shuffle').mockImplementation((list) => [...list]);
  await visit.step('the game begins', () => collectBonusOf(table, me).start(2), 4);
  for (const shells of [
    [12, 13],
    [3, 13, 12],
    [12, 13],
  ]) {
    for (const shell of shells) await visit.tap(`collectItem${shell}`, 2);
    await visit.watch(14);
  }
  await visit.tap('collectItem2', 2);
  await visit.tap('collectItem9', 10);
  return visit;
});

visitTest('three chests are opened', 'fishChests.txt', fishSubjects, async () => {
  const visit = await SeaVisit.open();
  const { table, me } = visit;
  for (const chests of [
    [5, 0, 3],
    [1, 7, 2],
  ]) {
    await visit.step('the game begins', () => collectBonusOf(table, me).start(3), 4);
    for (const chest of chests) await visit.tap(`collectItem${chest}`, 2);
    await visit.watch(8);
  }
  return visit;
});

for (const [file, room, types] of [
  ['fishHits.txt', 'RoomThuong', [1, 8, 16, 21, 32, 34, 36, 51, 52, 53, 54, 57, 58, 59]],
  ['fishHitsMedusa.txt', 'RoomMedusa', [101]],
  ['fishHitsCentaur.txt', 'RoomCentaur', [102]],
  ['fishHitsPoseidon.txt', 'RoomLifeOfPi', [103, 104]],
  ['fishHitsCerberus.txt', 'RoomCerberus', [105]],
] as const) {
  visitTest(`${room}: who is hit shows it, until the end`, file, fishSubjects, async () => {
    const visit = await SeaVisit.open({ room });
    const { bench, table, me } = visit;
    // No shot catches anything.
    vi.spyOn(table.random, 'chance').mockReturnValue(false);
    for (const type of types) {
      let id = 0;
      let end = (): unknown => catchFish(table, me, id, 20);
      const come = (): void => {
        if (!isGreatBoss(type)) id = visit.fish(type, 560, 0);
        else {
          const boss = new GreatBoss(table, type, 1);
          id = boss.id;
          end = () => boss.kill();
        }
      };
      await visit.step(`fish ${type} comes`, come, type > 100 ? 14 : type > 30 ? 7 : 2);
      const shoot = (): void => {
        const { stageX, stageY } = visit.room.gameBoard.getFishByID(id)!;
        bench.tapAt(stageX, stageY);
      };
      visit.pace = 0.25;
      for (let shots = 0; shots < 2; shots++) await visit.step('I shoot at it', shoot, 1);
      visit.pace = 1;
      await visit.step('it is beaten', end, type > 30 ? 8 : 3);
    }
    return visit;
  });
}

/** What the local portal has switched on or off, the other way round. */
const OTHER_SETTINGS = {
  TimeOutWaitToKick: 600_000,
  IsShowNewGun: false,
  IsEnableGunSkill: false,
  IsUseScaleFish: true,
  IsEnableNewFishMove: false,
  EnableHitFishMessage: true,
  IsEnablePopupUserLeaveGame: false,
  IsDisableHandlerGem: true,
  isUseWS: true,
  CompoChat: { enableChat: false },
  CompoItemConfig: { enable: false },
  UseBotConfig: { enable: false },
  SeasonEvent: { EnableEvent: true, EventNoel: true },
  LockFishConfig: { enableLock: true, listFish: [16], enableRedFish: true, message: 'This one is free' },
  ListFishIDHitBullet: { 8: 0x00ff00 },
  MaxFireDuplicateCount: 3,
};

visitTest('a portal with other settings has a room of its own kind', 'fishOther.txt', fishSubjects, async () => {
  const visit = await SeaVisit.open({ config: OTHER_SETTINGS });
  const { bench, table, me, other } = visit;
  PreLoaderConfig.GameSettingConfig.listSetting['enableFishShadow']!.defaultValue = true;
  await visit.step('fish come', () => [8, 16].forEach((type, i) => visit.fish(type, 200 + 150 * i)), 2);
  for (const fish of [16, 8]) {
    await visit.tap('btnLockFish');
    const choose = (): void => {
      const { stageX, stageY } = visit.room.gameBoard.listFish.find(({ type }) => type === fish)!;
      bench.tapAt(stageX, stageY);
    };
    await visit.step(`I choose fish ${fish}`, choose, 2);
    await visit.tap('btnCancelLockFish');
  }
  await visit.step('I hold a finger down', () => bench.touch('pointerdown', 700, 300), 4);
  await visit.step('and lift it', () => bench.touch('pointerup', 700, 300));
  await visit.tell(CatchReplies.gems, { seat: table.seatOf(me), count: 5 }, 2);
  await visit.step('another player catches a fish', () => catchFish(table, other, visit.fish(15, 300), 10), 3);
  await visit.step('the others leave', () => bench.control({ do: 'scene', scene: 'alone' }), 9);
  await visit.tap('gunPlate', 2);
  await visit.tap('btnNapXu', 2);
  await visit.tap('btnClose', 2);
  await visit.tap('btnMenuInGame', 2);
  await visit.tap('btnBackToLobby', 2);
  await visit.tap('btnAgree', 3);
  return visit;
});

visitTest('the mouse finds what can be chosen', 'fishMouse.txt', fishSubjects, async () => {
  const visit = await SeaVisit.open();
  const { bench, other } = visit;
  const pointAt = (name: string): Promise<void> =>
    visit.step(`the mouse is on ${name}`, () => {
      const { x, y, width, height } = bench.find(name)!.getBounds();
      bench.touch('pointermove', x + width / 2, y + height / 2, 'mouse');
    });
  await visit.step('fish come', () => [8, 16].forEach((type, i) => visit.fish(type, 200 + 150 * i)), 2);
  for (const name of ['btnLockFish', 'btnChat', 'BtnPlus', 'gunPlate', 'btnMenuInGame']) await pointAt(name);
  for (const name of ['btnBag', 'item12']) await visit.tap(name);
  await pointAt(`target${other.seat}`);
  await pointAt('btnMenuInGame');
  await visit.tap(`target${other.seat}`, 3);
  for (const at of [200, 500, 900]) {
    await visit.step(`the mouse is at ${at}`, () => bench.touch('pointermove', at, at / 2, 'mouse'));
    await visit.step('I click', () => bench.tapAt(at, at / 2), 2);
  }
  return visit;
});

visitTest('a room shows what its server tells of me and of others', 'fishNews.txt', fishSubjects, async () => {
  const visit = await SeaVisit.open();
  const { table, me, other, room } = visit;
  const both = [me, other] as const;
  for (const [time, who] of both.entries()) {
    const seat = table.seatOf(who);
    const userId = who.id;
    let fishId = 0;
    await visit.step('fish come', () => (fishId = visit.fish(16, 250 + 60 * time)), 2);
    const inside = [3, 4].map((type, index) => ({ first: 0, type, id: 900 + 10 * time + index, last: 0 }));
    await visit.tell(BossReplies.carries, { carrier: fishId, fish: inside });
    await visit.step('one is caught', () => catchFish(table, who, fishId, 10));
    await visit.tell(CatchReplies.item, { userId, fishId, itemId: '3' }, 4);
    await visit.tell(SkillReplies.dragonGun, {
      userId,
      count: 1,
      target: 1,
      currentLevel: 1,
      isAvailable: 1,
      limitTimeUse: 2 + time,
      limitBullet: 5,
    });
    await visit.tell(SkillReplies.gunTrace, { seat, gunType: 101, angle: 0.5, x: 500, y: 400 }, 2);
    await visit.tell(SkillReplies.cardPoints, { isEnough: time }, 2);
    await visit.step('a Medusa looks at them', () => room.seats.getUserSeatByUserID(userId)!.medusaCrowdControl(), 3);
    await visit.step('I shoot', () => visit.shootAt(700, 200), 5);
    await visit.tell(SkillReplies.stopFreeBullet, { userId });
  }
  await visit.tell(SkillReplies.cardPoints, { isEnough: 0 }, 2);
  await visit.tell(RoomReplies.userUp, { userID: other.id, tableID: 0, deskStation: table.seatOf(other) } as never, 2);
  await visit.tell(RoomReplies.otherSession, {}, 3);
  return visit;
});

visitTest('a tournament room has its own looks', 'fishTournamentRoom.txt', fishSubjects, async () => {
  const visit = await SeaVisit.inLobby({ config: { TimeOutWaitToKick: 600_000 } });
  const { bench } = visit;
  await visit.step('it is announced', () => bench.control({ do: 'holdTournament', join: 8 }), 2);
  await visit.tap('btnRoomThuong', 2);
  await bench.passUntil(() => bench.screens.isGame());
  const { room } = visit;
  const table = openTables(bench.portal).find(({ players }) => players.some(({ id }) => id === bench.player))!;
  const me = table.players.find(({ id }) => id === bench.player);
  const [other] = table.simulated;
  table.play('empty');
  await visit.waitUntil(32);
  await visit.startHere();
  const come = (type: number): number =>
    table.addFish(type, [200, 900, 1600].map((x) => ({ x, y: 300 })) as [PointData, PointData, PointData]);
  for (const who of [me!, other!]) {
    const seat = (): CompoBaseStation => room.seats.getUserSeatByUserID(who.id)!;
    const ids: number[] = [];
    await visit.step('fish come', () => ids.push(come(16), come(8)), 2);
    await visit.step('one is caught', () => catchFish(table, who, ids[0]!, 20), 3);
    await visit.step('one is chained', () => chainFish(table, who, ids[1]!, 20), 3);
    await visit.step('a Medusa looks at the seat', () => seat().medusaCrowdControl(), 7);
    await visit.step('an item is used', () => showUse(table, who, 4, 3, who.id), 3);
  }
  return visit;
});
