import { Container, Sprite } from 'pixi.js';
import { messageText } from '../../../../core/texts.ts';
import { stage } from '../../../../ui/stage.ts';
import { GameCompo } from '../../../shared/GameCompo.ts';
import type { Delay } from '../../../shared/GameCompo.ts';
import { makeText } from '../../framework/makeText.ts';
import { DoanSoBetKinds } from '../DoanSoBetKinds.ts';
import { boardPicture, components, game } from '../game.ts';
import { BOLD, bubbleSeconds } from '../looks.ts';
import { DoanSoKindButton } from './DoanSoKindButton.ts';

const NUMBER_BUTTON = 7;
const WIDTH_ITEM = 114;
const DISTANCE_ITEM = 19.5;
const WIDTH_HIGHT = 108;
/** From this button on, the help opens to the left. */
const FIRST_MIRRORED = 5;
const TEXT_MARGIN = 10;

/** The seven buttons that choose what a tap on a number bets, with a help bubble for each. */
export class DoanSoPredictSelector extends GameCompo {
  readonly listItemPredict: DoanSoKindButton[] = [];
  readonly totarialContainer = new Container({ label: 'totarialContainer', visible: false, eventMode: 'none' });
  readonly bgTotarial = new Sprite(boardPicture('BGPredictHover'));
  readonly labelTxt = makeText('', { ...BOLD, fontSize: 15, wordWrap: true, wordWrapWidth: 260 });
  private _closing?: Delay;

  protected build(): void {
    this.totarialContainer.addChild(this.bgTotarial, this.labelTxt);
    for (let index = 0; index < NUMBER_BUTTON; index++) {
      const button = this.addChild(new DoanSoKindButton(index));
      button.x = index * (WIDTH_ITEM + DISTANCE_ITEM);
      button.mouseclick = () => this.onClickItemPredict(index);
      button[stage.isMobilePage ? 'mousedown' : 'mouseover'] = () => this.onOverItemPredict(index);
      button[stage.isMobilePage ? 'mouseupoutside' : 'mouseout'] = () => this.onOutItemPredict(index);
      this.listItemPredict.push(button);
    }
    this.setItemSelected(0);
  }

  onClickItemPredict(index: number): void {
    const { gameBoard, soundController, displayController } = game();
    if (stage.isMobilePage) this._closing = this.after(bubbleSeconds(), () => this.onOutItemPredict(index));
    soundController.playClickButton();
    gameBoard.betID = DoanSoBetKinds.getType(index);
    components().hieuUngChu.updateTextChoiceBet();
    components().containerBoard.endPress();
    this.setItemSelected(index);
    this.visableItemComboBet(index);
    displayController.dropPicks();
  }

  setItemSelected(index: number): void {
    for (const button of this.listItemPredict) button.backgroundSelected.visible = button.id === index;
  }

  visableItemComboBet(index: number): void {
    const { containerBoard } = components();
    if (DoanSoBetKinds.getTypeChangeBackgroundItemBet(index) > 0) containerBoard.disableItemCompoBet();
    else containerBoard.enableItemCompoBet();
  }

  onOverItemPredict(index: number): void {
    const { bgTotarial: bubble, labelTxt: help, totarialContainer: container } = this;
    const { width, height } = bubble.texture;
    const isMirrored = index >= FIRST_MIRRORED;
    this._closing?.kill();
    for (const button of this.listItemPredict) button.backgroundHover.visible = button.id === index;
    // The picture's tip is at its top left, so it is flipped to rise from the button.
    bubble.scale.set(isMirrored ? -1 : 1, -1);
    bubble.position.set(isMirrored ? WIDTH_ITEM + 20 : 40, WIDTH_HIGHT / 2);
    help.text = messageText(`CompoPredict.Totarial.${index}.Content`);
    help.position.set(bubble.x - (isMirrored ? width : 0) + TEXT_MARGIN, bubble.y - height + TEXT_MARGIN);
    container.position.set(this.x + this.listItemPredict[index]!.x, this.y);
    game().layerComponent.addChild(container).visible = true;
  }

  onOutItemPredict(index: number): void {
    this.listItemPredict[index]!.backgroundHover.visible = this.totarialContainer.visible = false;
  }

  override destroy(): void {
    this.totarialContainer.destroy({ children: true });
    super.destroy();
  }
}
