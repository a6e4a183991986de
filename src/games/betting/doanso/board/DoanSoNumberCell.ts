import { Rectangle } from 'pixi.js';
import type { PointData, Sprite } from 'pixi.js';
import { NumberUtils } from '../../../../core/utilities/NumberUtils.ts';
import { headOf, isDigitKind, isPickKind, isRed, tailOf } from '../../../../rules/betting/doanso.ts';
import { drawnPlate } from '../../../../ui/drawnTexture.ts';
import { stage } from '../../../../ui/stage.ts';
import { centredSprite } from '../../../shared/sceneParts.ts';
import { buttonPicture, components, game } from '../game.ts';
import { markRoundAsBet, mayBet, mayBetLine, showNotice } from './betChecks.ts';
import { DoanSoCellBase } from './DoanSoCellBase.ts';
import { LINE_BUTTON, LineButton, lineOf } from './LineButton.ts';
import type { Line } from './LineButton.ts';
import { BOX, LINE, PITCH } from './measures.ts';
import { numberPicture } from './numberPicture.ts';

const LINE_BET_DELAY = 0.1;

const tile = { edge: '#ffffff99', radius: 6, isRaised: true };
const redBox = drawnPlate(BOX.width, BOX.height, { ...tile, fill: '#ff000066' });
const blackBox = drawnPlate(BOX.width, BOX.height, { ...tile, fill: '#000000' });
const pressFrame = drawnPlate(BOX.width, BOX.height, { edge: '#0cff00', radius: 6, line: 3 });

/** One number of the board. The cells along the edges also own the buttons that bet on their row or column. */
export class DoanSoNumberCell extends DoanSoCellBase {
  /** The pointer is over one of this cell's buttons, which must then stay. */
  flag = false;
  readonly spriteBetID: Sprite;
  private readonly _buttons: LineButton[] = [];

  constructor(number: number) {
    super(number, {
      background: isRed(number) ? redBox() : blackBox(),
      hover: pressFrame(),
      selected: buttonPicture('BGBetSelected'),
      bubbleOffset: { x: 0, y: 0 },
    });
    this.spriteBetID = this.addChild(centredSprite(numberPicture(number), BOX.width / 2, BOX.height / 2));
    this.spriteBetID.eventMode = 'none';
  }

  /** The cell must be in its place, since some buttons lie in the effect layer. */
  protected override build(): void {
    super.build();
    this.background.hitArea = new Rectangle(0, 0, PITCH.x, PITCH.y);
    this.addButtonBetRow();
    this.addButtonBetColumn();
  }

  addButtonBetRow(): void {
    const { x, y } = this.corner;
    const column = tailOf(this.cuocID);
    if (column === 0) this.addChild(this._makeButton('row', -60, 0));
    if (column === LINE - 1) game().layerEffect.addChild(this._makeButton('row', x + BOX.width - 3, y));
  }

  addButtonBetColumn(): void {
    const { centre, corner } = this;
    const row = headOf(this.cuocID);
    const left = centre.x - LINE_BUTTON.column.width / 2;
    if (row === 0) game().layerEffect.addChild(this._makeButton('column', left, corner.y - 35));
    if (row === LINE - 1) this.addChild(this._makeButton('column', 0, BOX.height - 2));
  }

  getRandomPositionPhinhBet(): PointData {
    const [right, bottom] = [Math.floor(BOX.width / 2) - 5, BOX.height / 2 - 15];
    return { x: NumberUtils.randRange(10, right), y: NumberUtils.randRange(5, bottom) };
  }

  // Bets

  onClickUserBet(): void {
    const { betID: kind } = game().gameBoard;
    // The digit kinds use the first row only; the others are darkened.
    if ((isDigitKind(kind) && this.cuocID >= LINE) || !mayBet(kind)) return;
    markRoundAsBet();
    if (isPickKind(kind)) this.createArrayBetChoose(kind);
    else this._sendBet(kind, [this.cuocID]);
  }

  /** Picks this number; the bet goes out when the kind has all its numbers. */
  createArrayBetChoose(kind: number): void {
    const picked = game().gameBoard.listCurrentBetID;
    if (picked.includes(this.cuocID)) return showNotice('WarningBetChoose');
    this.highlightItMeBet();
    if (picked.push(this.cuocID) === kind) this._sendBet(kind, picked.splice(0));
  }

  private _sendBet(kind: number, numbers: number[]): void {
    const { requestController, gameBoard } = game();
    this.highlightItMeBet();
    requestController.sendDatCuocDoanSo(kind, gameBoard.totalBetGold, numbers);
  }

  sendLine(line: Line): void {
    const { requestController, gameBoard } = game();
    const { betID: kind, totalBetGold: chip } = gameBoard;
    if (!mayBetLine(LINE)) return;
    markRoundAsBet();
    this.after(LINE_BET_DELAY, () => {
      for (const number of lineOf(line, this.cuocID)) requestController.sendDatCuocDoanSo(kind, chip, [number]);
    });
  }

  // The press display

  override onMouseOver(): void {
    super.onMouseOver();
    if (!this.isHover) return;
    this.addChild(this.spriteBetID);
    components().containerBoard.showItemsWithID(this.cuocID);
  }

  override onMouseOut(): void {
    super.onMouseOut();
    this.addChild(this.phinhContainer);
    components().containerBoard.hideItemsWithID(this.cuocID);
  }

  checkShowBtnBetRowAndColumn(pressed: number): void {
    this._showButtons(pressed, false, true);
  }

  checkHideBtnBetRowAndColumn(pressed: number): void {
    this._showButtons(pressed, false, false);
  }

  checkShowBtnBetLastRowAndColumn(pressed: number): void {
    this._showButtons(pressed, true, true);
  }

  checkHideBtnBetLastRowAndColumn(pressed: number): void {
    this._showButtons(pressed, true, false);
  }

  onMouseOverButtonBet(): void {
    components().containerBoard.showItemsWithID(this.cuocID);
    this.flag = true;
  }

  onMouseOutButtonBet(): void {
    this.flag = false;
    components().containerBoard.hideItemsWithID(this.cuocID);
  }

  override destroy(): void {
    for (const button of this._buttons.splice(0)) button.destroy({ children: true });
    super.destroy();
  }

  private _showButtons(pressed: number, isAtEnd: boolean, visible: boolean): void {
    if (this.flag && !visible) return;
    for (const button of this._buttons) {
      if (button.isAtEnd === isAtEnd && button.numbers.includes(pressed)) button.visible = visible;
    }
  }

  private _makeButton(line: Line, x: number, y: number): LineButton {
    const button = new LineButton(line, this.cuocID);
    const send = (): void => this.sendLine(line);
    button.position.set(x, y);
    // On a phone the finger slides from the cell onto the button. That ends as a release, not as a tap.
    button.mouseclick = send;
    button.mouseup = ({ pointerId }) => {
      if (components().containerBoard.release(pointerId) && stage.isMobilePage) send();
    };
    button.mouseover = () => this.onMouseOverButtonBet();
    button.mouseout = () => this.onMouseOutButtonBet();
    this._buttons.push(button);
    return button;
  }
}
