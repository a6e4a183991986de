import { Container, Sprite } from 'pixi.js';
import type { PointData, Texture } from 'pixi.js';
import { stage } from '../../../../ui/stage.ts';
import { GameCompo } from '../../../shared/GameCompo.ts';
import type { Delay } from '../../../shared/GameCompo.ts';
import { centredSprite } from '../../../shared/sceneParts.ts';
import { isMe } from '../../framework/room.ts';
import type { DoanSoChip } from '../chips/DoanSoChip.ts';
import { DoanSoNumberWinEffect } from '../draw/DoanSoNumberWinEffect.ts';
import { components, game } from '../game.ts';
import { bubbleSeconds } from '../looks.ts';
import { BetBubble } from './BetBubble.ts';
import { isLineKind } from './betChecks.ts';
import { BOARD } from './measures.ts';

export interface CellLook {
  background: Texture;
  /** The frame while the cell is pressed, and the one for the player's own bet. */
  hover: Texture;
  selected: Texture;
  /** Moves the bubble from its place above the cell. */
  bubbleOffset: PointData;
}

/** Pixels by which the bubble's tip reaches into the cell. */
const BUBBLE_OVERLAP = 2;

/** What all cells of the board share: chips, sums, frames and the bubble. */
export abstract class DoanSoCellBase extends GameCompo {
  readonly background: Sprite;
  readonly bgHover: Sprite;
  readonly bgSelected: Sprite;
  readonly phinhContainer = new Container<DoanSoChip>({ eventMode: 'none' });
  /** In server coins. */
  totalBet = 0;
  userBet = 0;
  /** The press display is on. */
  isHover = false;

  private _bubble?: BetBubble;
  private _bubbleTimer?: Delay;

  /** `cuocID` is the number, or the kind for the cells beside the grid. */
  constructor(
    readonly cuocID: number,
    private readonly _look: CellLook,
  ) {
    super();
    this.background = this.addChild(new Sprite(_look.background));
    this.bgHover = this.addFrame(_look.hover);
    this.bgSelected = this.addFrame(_look.selected);
  }

  abstract onClickUserBet(): void;

  protected build(): void {
    const { background } = this;
    this.addChild(this.phinhContainer);
    background.interactButtonMode = true;
    background.mousedown = ({ pointerId }) => components().containerBoard.press(this, pointerId);
    background.mouseup = ({ pointerId }) => components().containerBoard.release(pointerId);
    background.mouseupoutside = ({ pointerId }) => {
      components().containerBoard.release(pointerId);
      this.onMouseOut();
    };
    background.mouseclick = () => {
      if (stage.isMobilePage) this.onMouseOut();
      this.onClickUserBet();
    };
  }

  /** A hidden picture over the middle of the background. */
  protected addFrame(picture: Texture): Sprite {
    const frame = this.addChild(centredSprite(picture, this.background.width / 2, this.background.height / 2));
    return Object.assign(frame, { visible: false, eventMode: 'none' });
  }

  get phinhNum(): number {
    return this.phinhContainer.children.length;
  }

  /** The top left corner on the stage. */
  get corner(): PointData {
    return { x: BOARD.x + this.x, y: BOARD.y + this.y };
  }

  /** The middle on the stage. */
  get centre(): PointData {
    const { x, y } = this.corner;
    return { x: x + this.background.width / 2, y: y + this.background.height / 2 };
  }

  /** Where a chip comes to rest, relative to the corner. */
  abstract getRandomPositionPhinhBet(): PointData;

  onMouseOver(): void {
    if (!isLineKind(game().gameBoard.betID)) return;
    this.isHover = this.bgHover.visible = true;
    if (this.totalBet > 0) this._showBubble();
  }

  onMouseOut(): void {
    this.isHover = this.bgHover.visible = false;
    this._hideBubble();
  }

  addPhinh(chip: DoanSoChip, coin: number): void {
    const isMine = isMe(chip.ownerId);
    this.phinhContainer.addChild(chip);
    this.totalBet += coin;
    if (isMine) {
      this.userBet += coin;
      this.highlightItMeBet();
    }
    if (this.isHover) this.onMouseOver();
    else if (isMine && stage.isMobilePage) this._flashBubble();
  }

  highlightItMeBet(): void {
    this.bgSelected.visible = true;
  }

  removeHighlightItMeBet(): void {
    this.bgSelected.visible = false;
  }

  removeHighlightWithoutStake(): void {
    if (this.userBet === 0) this.removeHighlightItMeBet();
  }

  /** Lets an amount rise from the cell and fly to the point of `listEndPoint` with this index. */
  addMyCoinWin(amount: number, target: number): void {
    const { gameBoard, soundController, layerEffect, reveal } = game();
    const effect = new DoanSoNumberWinEffect(amount, gameBoard.listEndPoint[target] ?? this.centre, target);
    soundController.playMusicCoinWin();
    layerEffect.addChild(effect).position.copyFrom(this.centre);
    effect.showEffect();
    reveal.owe(() => effect.dispose());
  }

  /** For a new round. The chip layer takes the chips back. */
  reset(): void {
    this.totalBet = this.userBet = 0;
    this.removeHighlightItMeBet();
    this._hideBubble();
  }

  override destroy(): void {
    this._bubble?.destroy({ children: true });
    super.destroy();
  }

  private _showBubble(): void {
    const bubble = (this._bubble ??= new BetBubble());
    const { width, height } = bubble.picture;
    const offset = this._look.bubbleOffset;
    this._bubbleTimer?.kill();
    bubble.showSums(this.totalBet, this.userBet);
    bubble.position.set(this.centre.x - width / 2 + offset.x, this.corner.y + BUBBLE_OVERLAP - height + offset.y);
    game().layerEffect.addChild(bubble);
  }

  private _flashBubble(): void {
    this._showBubble();
    this._bubbleTimer = this.after(bubbleSeconds(), () => this._hideBubble());
  }

  private _hideBubble(): void {
    this._bubbleTimer?.kill();
    this._bubble?.removeFromParent();
  }
}
