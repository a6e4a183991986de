import { SideGameReplies } from '../../../../src/net/protocol/fish/sideGameReplies.ts';
import type { Seated } from '../FishPlayer.ts';
import type { FishTable } from '../FishTable.ts';

const KIND = 2;
const MOVES = '121323';
/** Milliseconds from the start by which even an idle player's app has chosen. */
const PATIENCE = 40_000;
const OTHERS_CHOICE = 12_000;

interface Box {
  owner: Seated;
  box: number;
  prize: number;
  timer: NodeJS.Timeout;
}

const boxes = new WeakMap<FishTable, Box>();

/** A fish under one of three dishes. Everybody looks on while its owner chooses. */
export function openLuckyBox(table: FishTable, owner: Seated, prize: number): void {
  if (boxes.has(table)) return;
  const box = table.random.between(1, 3);
  const player = table.players.find((one) => one === owner);
  const decide = (): void => chooseBox(table, owner, player ? 2 : table.random.between(1, 3));
  const timer = setTimeout(decide, player ? PATIENCE : OTHERS_CHOICE).unref();
  player?.farewells.push(decide);
  boxes.set(table, { owner, box, prize, timer });
  const game = { kind: KIND, prize, userId: owner.id, userName: owner.name, box, moves: MOVES };
  table.tellAll(SideGameReplies.luckyBox, { game });
}

/** All apps send a choice; the first one of the owner counts. */
export function chooseBox(table: FishTable, by: Seated, choice: number): void {
  const game = boxes.get(table);
  if (!game || game.owner !== by || choice < 1 || choice > 3) return;
  clearTimeout(game.timer);
  boxes.delete(table);
  if (choice === game.box) by.pay(game.prize);
  table.tellAll(SideGameReplies.luckyBoxResult, { choice, box: game.box, money: by.coins });
}
