import { HandResult, MonoItemIds, RozivovoSlot } from '../../src/net/protocol/mono.ts';
import type { ExtraAnswer, HandAnswer, MonoSpin, WheelAnswer } from '../../src/net/protocol/mono.ts';
import { boardFromTexts, findSymbol } from '../../src/rules/slots/board.ts';
import type { Picker } from './playSlot.ts';
import { SCATTER, SYMBOLS_TO_WIN } from '../../sandbox/games/mono/tuning.ts';

/** Makes all picks between two spins, for the measurement of the payback. */
export const playMonoBonus: Picker = (answer, ask) => {
  let { xs, ifs } = answer as MonoSpin;
  if (answer.due) {
    const wheel = ask<WheelAnswer>(RozivovoSlot.TURN_BONUS_SPIN);
    let isOpen = wheel.iid === MonoItemIds.BONUS_UTILITY;
    while (isOpen) isOpen = ask<HandAnswer>(RozivovoSlot.CHOOSE_HAND_OLD_MAN).res === HandResult.Spin;
    ifs = wheel.ifs;
  } else if (ifs?.free && findSymbol(boardFromTexts(answer.tr), SCATTER).length >= SYMBOLS_TO_WIN) {
    xs = ask<ExtraAnswer>(RozivovoSlot.FREE_SPIN_EXTRA).xs;
  }
  if (ifs?.left && xs === 0) ask(RozivovoSlot.CHOOSE_ITEM_FREE_SPIN, { itx: 0 });
};
