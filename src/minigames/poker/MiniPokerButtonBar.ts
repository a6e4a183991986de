import { MiniButtonBar } from '../shared/MiniButtonBar.ts';
import type { MiniPokerGame } from './MiniPokerGame.ts';

export class MiniPokerButtonBar extends MiniButtonBar {
  constructor(game: MiniPokerGame) {
    super('miniPoker', game.configGame, game.popupManager);
  }
}
