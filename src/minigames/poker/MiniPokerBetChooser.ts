import { Configs } from '../../core/Configs.ts';
import { MiniBetChooser } from '../shared/MiniBetChooser.ts';

export class MiniPokerBetChooser extends MiniBetChooser {
  /** Chips in one row. */
  static readonly MAX_COLUMN = 3;

  constructor() {
    super('miniPokerBet', Configs.MiniPokerConfig.ListBet, { columns: MiniPokerBetChooser.MAX_COLUMN, height: 80 });
  }
}
