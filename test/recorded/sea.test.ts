import { vi } from 'vitest';
import { collectBonusOf } from '../../sandbox/games/fish/bonus/CollectBonus.ts';
import { GreatBoss } from '../../sandbox/games/fish/bosses/GreatBoss.ts';
import { catchFish } from '../../sandbox/games/fish/hits.ts';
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
