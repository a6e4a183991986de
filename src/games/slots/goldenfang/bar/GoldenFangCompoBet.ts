import { Sprite } from 'pixi.js';
import type { Text } from 'pixi.js';
import { messageText } from '../../../../core/texts.ts';
import { texture } from '../../../../net/resources/Atlases.ts';
import { toTextStyle } from '../../../../ui/extensions/text.ts';
import { addCompo, centredText } from '../../../shared/sceneParts.ts';
import { SlotCompo } from '../../framework/SlotCompo.ts';
import { atlas } from '../atlases.ts';
import { game } from '../game.ts';
import { goldStyle } from '../textStyles.ts';
import { GoldenFangItemBet } from './GoldenFangItemBet.ts';
import { GoldenFangItemBetCoin } from './GoldenFangItemBetCoin.ts';
import { GoldenFangItemSelected } from './GoldenFangItemSelected.ts';

const ALL_SYMBOLS = 5;
/** The x of pictures 1 to 5. */
const PICTURE_X = [25, 100, 169, 232, 295];
const BUTTON_OVERLAP = 22;
const GLOW = { dropShadowColor: '#f1ff2a', dropShadowBlur: 10, dropShadowDistance: 0 };

/** The symbol bet, chosen by five buttons or five pictures, and the bottom bar. */
export class GoldenFangCompoBet extends SlotCompo {
  itemBetCoin!: GoldenFangItemBetCoin;

  private readonly _listItemBet: GoldenFangItemBet[] = [];
  private readonly _listItemSelected: GoldenFangItemSelected[] = [];
  private _txtChoiceAll!: Text;

  protected build(): void {
    const row = this.addChild(
      new Sprite({ texture: texture(atlas.background, 'BackgroundGroupChoice'), x: 7, y: 595 }),
    );
    this._txtChoiceAll = this.addChild(centredText(messageText('txtChoiceAll'), goldStyle(24), 275, 622));
    this._txtChoiceAll.rotation = -Math.PI / 18;
    // From the top down, so that each button lies over the one above it.
    for (let count = ALL_SYMBOLS; count > 0; count--) {
      this._initItemBet(count);
      this._initItemSelected(count, row.y + row.height + 3);
    }
    this.itemBetCoin = addCompo(this, new GoldenFangItemBetCoin());
  }

  private _initItemBet(count: number): void {
    const button = this.addChild(new GoldenFangItemBet(count));
    button.position.set(2, 40 + (ALL_SYMBOLS + 1 - count) * (button.backgroundUp.height - BUTTON_OVERLAP));
    button.mouseclick = () => this.onClickItemBet(count);
    this._listItemBet.unshift(button);
  }

  private _initItemSelected(count: number, bottom: number): void {
    const picture = this.addChild(new GoldenFangItemSelected(count));
    picture.position.set(PICTURE_X[count - 1], bottom - picture.height);
    picture.mouseclick = () => this.onClickItemBet(count);
    this._listItemSelected.unshift(picture);
  }

  enableItemBet(isEnabled: boolean): void {
    for (const button of this._listItemBet) button.enabled = isEnabled;
    for (const picture of this._listItemSelected) picture.interactButtonMode = isEnabled;
  }

  /** As with the level, a cheaper choice is never refused. */
  onClickItemBet(count: number): void {
    const { gameBoard: board, displayController, componentController, popupController, soundController } = game();
    soundController.cue('playBet');
    if (displayController.warnOfFreeSpins()) return;
    const isRefused = count >= board.symbolBet && board.stakeOf(board.betCoin, count) > board.limit;
    if (isRefused) popupController.showPopupNotify(messageText('NotEnoughtMoney'));
    else componentController.compoButton.chooseLines(count);
  }

  /** Picture 1 is part of every bet and never lights. */
  setItemChoiceSelected(count: number): void {
    for (const button of this._listItemBet) button.backgroundSelected.visible = button.type === count;
    for (const { type, spriteItemSelected } of this._listItemSelected)
      spriteItemSelected.visible = type > 1 && type <= count;
    this._txtChoiceAll.style = toTextStyle({ ...goldStyle(24), ...(count === ALL_SYMBOLS && GLOW) });
  }
}
