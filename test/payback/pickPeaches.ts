import { thanTaiWire } from '../../src/net/protocol/thanTai.ts';
import type { PeachPickAnswer } from '../../src/net/protocol/thanTai.ts';
import { isBonusDue } from './playSlot.ts';
import type { Picker } from './playSlot.ts';

/** Plays a peach game in a simulation: in order, and from the first peach again in each stage. */
export const pickPeaches: Picker = (answer, ask) => {
  if (!isBonusDue(answer)) return;
  const { START_MINI_GAME, CHOOSE_BONUS_ITEMS_INDEX } = thanTaiWire.commands;
  ask(START_MINI_GAME);
  for (let itx = 0; ;) {
    const { rd, end } = ask<PeachPickAnswer>(CHOOSE_BONUS_ITEMS_INDEX, { itx });
    if (end) return;
    itx = rd ? 0 : itx + 1;
  }
};
