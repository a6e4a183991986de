import type { PointData, Sprite, Text } from 'pixi.js';
import { fitWidth } from '../../../../ui/extensions/text.ts';
import { coinPlate, MyCoinPanel } from '../../framework/panels/MyCoinPanel.ts';
import { boardPicture } from '../game.ts';

const plate = coinPlate('#00000080');
const ICON_X = 5;
const BALANCE = { x: 55, y: 45, right: 102 };

/** The player's wins arrive ball by ball, so the win figure adds them up. */
export class DoanSoCoinPanel extends MyCoinPanel {
  /** The win of the round so far, in server coins. */
  currentCoinWin = 0;

  constructor() {
    super({
      icon: boardPicture('CoinGoldUserInfo'),
      plate: plate(),
      titleY: 23,
      iconGap: 5,
    });
  }

  /** The top left corner of the win figure on the stage. */
  get winPoint(): PointData {
    return { x: this.x + this.txtWin.x, y: this.y + this.txtWin.y - this.txtWin.height / 2 };
  }

  override updateCointWin(amount: number): void {
    this.currentCoinWin += amount;
    super.updateCointWin(this.currentCoinWin);
  }

  override resetCoinBetWin(): void {
    super.resetCoinBetWin();
    this.currentCoinWin = 0;
    // A stake that was confirmed in this very frame has not begun to count yet.
    this.updateCointBet(0);
  }

  /** A long balance is not centred, so that it stays clear of the icon. */
  protected override placeBalance(text: Text, icon: Sprite): void {
    const left = ICON_X + icon.width + 1;
    fitWidth(text, BALANCE.right - left);
    icon.position.set(ICON_X, BALANCE.y);
    text.position.set(Math.max(left, BALANCE.x - text.width / 2), BALANCE.y);
  }
}
