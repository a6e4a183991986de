import { gsap } from 'gsap';
import { Container, Sprite } from 'pixi.js';
import type { PointData } from 'pixi.js';
import { texture } from '../../../../net/resources/Atlases.ts';
import { boardFromTexts } from '../../../../rules/slots/board.ts';
import { arrowSteps, cellAfter, isOnBoard, START_CELL } from '../../../../rules/slots/boardWalk.ts';
import type { BoardCell } from '../../../../rules/slots/boardWalk.ts';
import { MovieClip } from '../../../../ui/extensions/MovieClip.ts';
import { SlotCompo } from '../../framework/SlotCompo.ts';
import { atlas } from '../atlases.ts';
import { symbolFrames } from '../reels/reelLook.ts';

const listItemBoardX = [403, 515, 630, 743, 863];
const listItemBoardY = [79, 190, 303, 415, 533];
/** The token moves by this distance, not to the centres of the cells. */
const STEP = { pixels: 113, seconds: 0.5 };
const POP_IN = { scaleX: 0.85, scaleY: 0.85, duration: 1.5, ease: 'bounce.out' };
const PULSE = { scaleX: 0.9, scaleY: 0.9, duration: 1.2, ease: 'none', yoyo: true, repeat: -1 };
const COLLECT = { scaleX: 0.1, scaleY: 0.1, duration: 1, ease: 'none', overwrite: true };

const centreOf = ({ column, row }: BoardCell): PointData => ({ x: listItemBoardX[column]!, y: listItemBoardY[row]! });
const labelOf = ({ column, row }: BoardCell): string => `itemBoard${column}${row}`;

/** The five by five symbols, and the token that walks over them. */
export class BonusBoard extends SlotCompo {
  /** The token's cell. */
  currentIndexPlayer = START_CELL;

  private readonly _symbols = new Container();
  private _token!: Sprite;

  protected build(): void {
    this.eventMode = 'none';
    this._token = new Sprite({ texture: texture(atlas.bonusGame, 'playerCard'), anchor: 0.5, label: 'playerCard' });
    this.addChild(this._symbols, this._token);
    this.clearListItemBoard();
  }

  /** `columns` has one text for each column; 0 is an empty cell. */
  createListItemBoard(columns: readonly string[], token: BoardCell): void {
    this.clearListItemBoard();
    boardFromTexts(columns).forEach((symbols, column) =>
      symbols.forEach((symbol, row) => this._addSymbol(symbol, { column, row })),
    );
    this.onShowPlayer(isOnBoard(token) ? token : START_CELL);
  }

  clearListItemBoard(): void {
    for (const symbol of this._symbols.removeChildren()) symbol.destroy();
    this.onHidePlayer();
  }

  /** Puts the token on a cell. */
  onShowPlayer(cell: BoardCell): void {
    this.currentIndexPlayer = cell;
    this._token.position.copyFrom(centreOf(cell));
    this._token.visible = true;
    gsap.fromTo(this._token, { scaleX: 0.8, scaleY: 0.8 }, PULSE);
  }

  onHidePlayer(): void {
    gsap.killTweensOf(this._token);
    this._token.visible = false;
  }

  /** An unknown arrow moves nothing. */
  movePlayerByArrowId(arrow: number, onArrived: () => void): void {
    const step = arrowSteps[arrow];
    if (!step) return;
    this.currentIndexPlayer = cellAfter(this.currentIndexPlayer, arrow);
    const target = { x: this._token.x + step.column * STEP.pixels, y: this._token.y + step.row * STEP.pixels };
    gsap.to(this._token, { ...target, duration: STEP.seconds, overwrite: true, onComplete: onArrived });
  }

  /** The symbol on the token's cell flies to `target`, if there is one. */
  effectCollectItemBoard(target: Container, onLanded: () => void): void {
    const symbol = this._symbols.getChildByLabel(labelOf(this.currentIndexPlayer));
    if (!symbol?.visible) return;
    const { x, y } = this.toLocal({ x: 0, y: 0 }, target);
    const onComplete = (): void => {
      symbol.visible = false;
      onLanded();
    };
    gsap.to(this._symbols.addChild(symbol), { ...COLLECT, x, y, onComplete });
  }

  private _addSymbol(symbol: number, cell: BoardCell): void {
    if (symbol === 0 || !isOnBoard(cell)) return;
    const look = { ...centreOf(cell), label: labelOf(cell), anchor: 0.5, animationSpeed: 0.35, autoPlay: true };
    const movie = this._symbols.addChild(new MovieClip(symbolFrames(symbol), look));
    gsap.fromTo(movie, { scaleX: 0, scaleY: 0 }, POP_IN);
  }
}
