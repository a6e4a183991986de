import type { Container } from 'pixi.js';
import { expect, test } from 'vitest';
import { isReachable, isShown } from '../../../../../test/benchParts.ts';
import { openSlot, playAutomatically } from '../../../../../test/everyGame.ts';
import type { SlotBench } from '../../../../../test/slotBench.ts';
import { RozivovoSlot } from '../../../../net/protocol/mono.ts';
import { SlotCommand } from '../../../../net/protocol/slots.ts';

interface Choice {
  name: string;
  what: string;
  /** The results that lead to it. */
  results: unknown[];
  /** What the game's server keeps for later, by topic. */
  kept?: Record<string, unknown[]>;
  /** All that can be picked. */
  picks: RegExp;
  command: number;
}

const PICK = SlotCommand.CHOOSE_BONUS_ITEMS_INDEX;
const choices: Choice[] = [
  { name: 'indian', what: 'cards', results: ['bonus'], picks: /^card\d/, command: PICK },
  {
    name: 'luckydragons',
    what: 'coins',
    results: [['4,9,9,10', '4,10,10,9', '4,9,10,11', '9,10,11,12', '9,10,11,12']],
    kept: { meter: [[99, 1000]] },
    picks: /^coin\d/,
    command: PICK,
  },
  {
    name: 'mono',
    what: 'hands',
    results: ['wheel hands'],
    kept: { hand: [1, 1, 1, 'collect'] },
    picks: /^hand(Left|Right)/,
    command: RozivovoSlot.CHOOSE_HAND_OLD_MAN,
  },
  {
    name: 'mono',
    what: 'cards',
    results: ['wheel free spins', 'no win', 'no win', 'no win'],
    kept: { run: [3] },
    picks: /^card\d/,
    command: RozivovoSlot.CHOOSE_ITEM_FREE_SPIN,
  },
  { name: 'super777', what: 'spots', results: ['bonus'], picks: /^spot\d/, command: PICK },
  { name: 'thantai', what: 'peaches', results: ['bonus'], picks: /^traiDao\d/, command: PICK },
  { name: 'v88', what: 'coins', results: ['bonus'], picks: /^coin\d/, command: PICK },
];

function find(bench: SlotBench, label: RegExp): Container | undefined {
  const nodes = bench.scene.getChildrenByLabel(label, true);
  return nodes.find((node) => node.interactive && node.mouseclick && isShown(node) && isReachable(node));
}

test.each(choices)(
  '$name: automatic play leaves the choice of $what to me once I have chosen, but not in the next game',
  async ({ name, results, kept = {}, picks, command }) => {
    const bench = await openSlot(name);
    const { gameBoard, displayController } = bench.scene;
    const order = (): void => {
      for (const [topic, orders] of Object.entries(kept))
        for (const next of orders) bench.portal.outcomes.order(`${bench.room.game.id} ${topic}`, next);
      bench.order(...results);
    };
    const tap = (label: RegExp): void => find(bench, label)?.mouseclick!({} as never);

    order();
    playAutomatically(bench);
    bench.passUntil(() => !!find(bench, picks), 60);
    bench.pass(1);
    tap(picks);
    bench.pass(30);
    expect(bench.count(command)).toBe(1);

    order();
    for (let seconds = 0; displayController.isInBonusGame || gameBoard.isNextSpinFree; seconds++) {
      if (seconds > 200) throw new Error('The game has no end');
      tap(picks);
      tap(/^btnCloseMiniGame$/);
      bench.pass(1);
    }
    const before = bench.count(command);
    bench.passUntil(() => bench.count(command) > before + 1, 90);
  },
);
