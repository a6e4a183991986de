/*
 * Puts the slot game together from its popups, its panel, the spin request and the controller that
 * handles results. The popups supply the chosen lines, the panel supplies the bet, and
 * `requestManager` sends both to the server.
 */
import { Configs } from '../../core/Configs.ts';
import { MiniSlotEvents, MiniSlotRequests } from '../../net/protocol/miniGames.ts';
import type { SlotTurn } from '../../net/protocol/miniGames.ts';
import type { GameArguments } from '../MiniGameBase.ts';
import { SpinController } from '../shared/SpinController.ts';
import { SpinGame } from '../shared/SpinGame.ts';
import { SpinPopupManager } from '../shared/SpinPopupManager.ts';
import { MiniSlotLinePicker } from './MiniSlotLinePicker.ts';
import { MiniSlotPanel } from './MiniSlotPanel.ts';
import { MiniSlotPayTable } from './MiniSlotPayTable.ts';
import { MiniSlotTables } from './MiniSlotTables.ts';

class MiniSlotPopups extends SpinPopupManager<MiniSlotGame> {
  private _linePicker?: MiniSlotLinePicker;

  /** All lines, until the player has used the picker. */
  get lineBet(): number[] {
    return this._linePicker?.lineBet ?? MiniSlotTables.ListLine.map(({ id }) => id);
  }

  showPopupLine(): void {
    this.open((this._linePicker ??= new MiniSlotLinePicker(this.game)));
  }

  betAllLines(): void {
    // Without a picker there is nothing to reset, since `lineBet` then gives all lines anyway.
    this._linePicker?.reset();
  }

  protected createHelp(): MiniSlotPayTable {
    return new MiniSlotPayTable(this.game);
  }
}

export class MiniSlotGame extends SpinGame<SlotTurn> {
  readonly requestManager = {
    sendSpin: (bet: number, listLineBet: number[]): void => this.send(MiniSlotRequests.spin, { bet, listLineBet }),
  };
  /**
   * Must stay above `componentManager`: fields are set in their written order, and the panel's
   * constructor already hands the popup manager to its button bar.
   */
  readonly popupManager: MiniSlotPopups = new MiniSlotPopups(this);
  readonly componentManager: MiniSlotPanel = new MiniSlotPanel(this);

  constructor(...base: GameArguments) {
    super(...base, Configs.MiniSlotConfig);
    this.label = 'miniSlot';
    this.route(MiniSlotEvents.result, new SpinController(this));
    // Called here because the popups and the panel do not exist yet while the base constructor
    // runs.
    this.updateSkin();
  }
}
