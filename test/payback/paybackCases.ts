import { CandySlot } from '../../src/net/protocol/candy.ts';
import { DedOzirSlot } from '../../src/net/protocol/dedOzir.ts';
import { DiamondSlot } from '../../src/net/protocol/diamond.ts';
import type { HeartBonus } from '../../src/net/protocol/diamond.ts';
import type { WalkPick } from '../../src/net/protocol/indian.ts';
import { candy } from '../../sandbox/games/candy/server.ts';
import { dedOzir } from '../../sandbox/games/dedozir/server.ts';
import { diamond } from '../../sandbox/games/diamond/server.ts';
import { goldenFang } from '../../sandbox/games/goldenfang/server.ts';
import { choices } from '../../sandbox/games/indian/pays.ts';
import { indian } from '../../sandbox/games/indian/server.ts';
import { luckyDragons } from '../../sandbox/games/luckydragons/server.ts';
import { playMonoBonus } from './playMonoBonus.ts';
import { mono } from '../../sandbox/games/mono/server.ts';
import { pickPeaches } from './pickPeaches.ts';
import { super777 } from '../../sandbox/games/super777/server.ts';
import { thanTai } from '../../sandbox/games/thantai/server.ts';
import { SlotCommand } from '../../src/net/protocol/slots.ts';
import { super777Wire } from '../../src/net/protocol/super777.ts';
import type { GemPick } from '../../src/net/protocol/super777.ts';
import { v88 } from '../../sandbox/games/v88/server.ts';
import type { SpinRequest } from '../../src/net/protocol/slots.ts';
import type { Game } from '../../sandbox/gameServer/Game.ts';
import { isBonusDue } from './playSlot.ts';
import type { Picker } from './playSlot.ts';

/** A bet that is played to measure what a slot gives back. */
interface Case {
  name: string;
  game: Game;
  request: SpinRequest;
  stake: number;
  /** For games whose picks differ from `pickInOrder`. */
  pick?: Picker;
}

const dedOzirCase = (fst: number, bm: number, ddc: number): Case => ({
  name: `Ded Ozir with offer ${fst} and a stake of ${bm}`,
  game: dedOzir,
  request: { bm, ddc },
  stake: bm,
  pick: (answer, ask) => {
    if (isBonusDue(answer)) ask(DedOzirSlot.CHOOSE_MINIGAME_TYPE, { itx: 0 });
    if (answer.ifs?.start) ask(DedOzirSlot.CHOOSE_FREESPIN_TYPE, { fst });
  },
});

const digForGems: Picker = ({ due }, ask) => {
  if (!due) return;
  ask(super777Wire.commands.START_MINI_GAME);
  let itx = 0;
  while (!ask<GemPick>(super777Wire.commands.CHOOSE_BONUS_ITEMS_INDEX, { itx }).wcoin) itx++;
};

export const paybackCases: Case[] = [
  { name: 'Vedez 777', game: super777, request: { bm: 50, ddc: 5 }, stake: 50, pick: digForGems },
  { name: 'Vedez 777 on one line', game: super777, request: { bm: 50, ddc: 1 }, stake: 50, pick: digForGems },
  dedOzirCase(1, 100, 10),
  dedOzirCase(2, 250, 25),
  dedOzirCase(3, 250_000, 25),
  { name: 'Lucky Dragons', game: luckyDragons, request: { bm: 500, ddc: 50 }, stake: 500 },
  { name: 'Lucky Dragons on ten lines', game: luckyDragons, request: { bm: 100, ddc: 10 }, stake: 100 },
  { name: 'Mono', game: mono, request: { bm: 100 }, stake: 100, pick: playMonoBonus },
  { name: 'Golden Fang', game: goldenFang, request: { bm: 100, ddc: 1 }, stake: 800 },
  { name: 'Golden Fang with the dearest symbols', game: goldenFang, request: { bm: 100, ddc: 5 }, stake: 8800 },
  { name: 'V88', game: v88, request: { bm: 100, ddc: 1 }, stake: 800 },
  { name: 'V88 with the dearest item', game: v88, request: { bm: 20_000, ddc: 5 }, stake: 1_760_000 },
  { name: 'God of Wealth', game: thanTai, request: { bm: 300, ddc: 30 }, stake: 300, pick: pickPeaches },
  { name: 'God of Wealth on five lines', game: thanTai, request: { bm: 50, ddc: 5 }, stake: 50, pick: pickPeaches },
  ...choices.map(({ line, value }): Case => ({
    name: `Indian on ${line} columns`,
    game: indian,
    request: { bm: 20 * value, ddc: line },
    stake: 20 * value,
    pick: (answer, ask) => {
      if (!isBonusDue(answer)) return;
      ask(SlotCommand.START_MINI_GAME);
      while (!ask<WalkPick>(SlotCommand.CHOOSE_BONUS_ITEMS_INDEX, { itx: 0 }).ied);
    },
  })),
  {
    name: 'Diamond',
    game: diamond,
    request: { bm: 2 },
    stake: 100,
    pick: ({ due }, ask) => {
      let turnsLeft = due ? ask<HeartBonus>(DiamondSlot.START_MINI_GAME).migp : 0;
      while (turnsLeft > 0) turnsLeft = ask<HeartBonus>(DiamondSlot.TURNING_BONUS_GAME).migp;
    },
  },
  {
    name: 'Candy',
    game: candy,
    request: { bm: 5 },
    stake: 100,
    pick: ({ on }, ask) => {
      while (on) on = ask<{ on?: boolean }>(CandySlot.TURNING_BONUS_GAME).on ?? false;
    },
  },
];
