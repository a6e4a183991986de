/*
 * Opens a table for a room that plays by the shared rules, and adds scripted series and the dragon
 * count to the state it reports.
 */
import type { Game } from '../../gameServer/Game.ts';
import { LAST_FREE_SPIN, ScriptedSlotTable } from '../../gameServer/slots/ScriptedSlotTable.ts';
import { rules } from './rules.ts';
import type { DragonOutcome, SentByGoldenFang } from './rules.ts';

class GoldenFangTable extends ScriptedSlotTable<SentByGoldenFang, DragonOutcome> {
  /**
   * The strings must be keys of `rules.cases`. The board of 'late dragons' brings three dragons
   * without a win.
   */
  protected readonly scripts = {
    'empty series': ['free spins', 'blank', LAST_FREE_SPIN, 'blank', 'blank'],
    'dragon spin wins alone': ['free spins', LAST_FREE_SPIN, 'late dragons', 'small win'],
  };

  protected override get ownState(): Partial<SentByGoldenFang['START_GAME']> {
    const { series, collected = 0 } = this.state;
    return series ? { collected: { n: collected } } : {};
  }
}

export const goldenFang: Game = { id: rules.gameId, open: (room) => new GoldenFangTable(room, rules) };
