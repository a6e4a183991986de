import { Configs } from '../../core/Configs.ts';
import { PokerEvents, PokerRequests } from '../../net/protocol/miniGames.ts';
import type { PokerTurn } from '../../net/protocol/miniGames.ts';
import type { GameArguments } from '../MiniGameBase.ts';
import { SpinController } from '../shared/SpinController.ts';
import { SpinGame } from '../shared/SpinGame.ts';
import { SpinPopupManager } from '../shared/SpinPopupManager.ts';
import { MiniPokerGuide } from './MiniPokerGuide.ts';
import { MiniPokerPanel } from './MiniPokerPanel.ts';

export class MiniPokerController extends SpinController<PokerTurn> {}

class MiniPokerPopups extends SpinPopupManager<SpinGame<PokerTurn>> {
  protected createHelp(): MiniPokerGuide {
    return new MiniPokerGuide(this.game);
  }
}

export class MiniPokerGame extends SpinGame<PokerTurn> {
  readonly requestManager = { sendSpin: (bet: number): void => this.send(PokerRequests.spin, { bet }) };
  readonly popupManager: MiniPokerPopups = new MiniPokerPopups(this);
  readonly componentManager: MiniPokerPanel = new MiniPokerPanel(this);

  constructor(...base: GameArguments) {
    super(...base, Configs.MiniPokerConfig);
    this.label = 'miniPoker';
    this.route(PokerEvents.result, new MiniPokerController(this));
    this.updateSkin();
  }
}
