import { Container, Polygon, Rectangle, Sprite } from 'pixi.js';
import type { Text } from 'pixi.js';
import { PreLoaderConfig } from '../../../../core/PreLoaderConfig.ts';
import { messageText } from '../../../../core/texts.ts';
import { outline } from '../../../../ui/extensions/text.ts';
import { GameCompo } from '../../../shared/GameCompo.ts';
import { coinText } from '../../framework/amounts.ts';
import type { BetChip } from '../../framework/chips/BetChip.ts';
import { Anchor, makeText } from '../../framework/makeText.ts';
import { isMe } from '../../framework/room.ts';
import { tablePicture } from '../game.ts';
import { DOOR_LOOKS } from './doorLooks.ts';
import type { DoorLook } from './doorLooks.ts';

const AMOUNT = { fontSize: 18, fontWeight: 'bold', ...outline(0, 4) } as const;
const CYAN = 0x00ffff;
/** The middle of a bead door's picture, and its rate's distance from there. */
const BEAD_FACE = { y: -16, rateY: 43 };
const CAPTION_RATE_Y = 70;

/** One door of the board with its chips, its total and the player's own stake. Its origin is its middle. */
export class XocDiaDoorBox extends GameCompo {
  readonly look: DoorLook;
  readonly phinhContainer = new Container({ label: 'phinhContainer', eventMode: 'none' });
  readonly frame: Sprite;
  /** Name or beads, and the rate. */
  private readonly _face: Container;
  /** Keeps the highlight on when the pointer leaves. */
  hasSelected = false;
  /** The player has staked here in this round. */
  selected = false;
  /** The banker has sold this door. */
  sold = false;

  private readonly _light: Sprite;
  private readonly _highlight: Sprite;
  private readonly _totalText: Text;
  private readonly _ownText: Text;
  private _totalBet = 0;
  private _userBet = 0;

  constructor(readonly cuocID: number) {
    super();
    this.look = DOOR_LOOKS[cuocID]!;
    const { totalY, ownY } = this.look.shape;
    this.frame = this._makePicture('normal');
    this._face = this._makeFace();
    this._light = this._makePicture('hightlight');
    this._highlight = this._makePicture('hover');
    this._totalText = makeText('0', AMOUNT, this._textX, totalY, Anchor.TOP);
    this._ownText = makeText('0', { ...AMOUNT, fill: CYAN }, this._textX, ownY, Anchor.BOTTOM);
  }

  protected build(): void {
    this.addChild(this.frame, this._light, this._face, this.phinhContainer);
    this.addChild(this._totalText, this._ownText, this._highlight);
    const { width, height } = this.frame;
    const corners = this.look.shape.hitPolygon?.map((value, index) => (index % 2 ? value : value * this._side));
    this.hitArea = corners ? new Polygon(corners) : new Rectangle(-width / 2, -height / 2, width, height);
    this.mouseover = () => this.changeBorderColor(true);
    this.mouseout = () => this.mouseOut();
    this.reset();
  }

  /** What chips should leave legible. */
  get words(): Container[] {
    return [...this._face.children, this._totalText, this._ownText];
  }

  /** The stakes of all players, in server coins. */
  get totalBet(): number {
    return this._totalBet;
  }
  set totalBet(coin: number | undefined) {
    this._totalBet = coin ?? 0;
    this._totalText.text = coinText(this._totalBet);
  }

  /** The player's own stake, in server coins. */
  get userBet(): number {
    return this._userBet;
  }
  set userBet(coin: number | undefined) {
    this._userBet = coin ?? 0;
    this._ownText.text = coinText(this._userBet);
  }

  get phinhNum(): number {
    return this.phinhContainer.children.length;
  }

  get enabled(): boolean {
    return this.interactButtonMode;
  }
  set enabled(isEnabled: boolean) {
    this.interactButtonMode = isEnabled;
  }

  get isLit(): boolean {
    return this._light.visible;
  }

  /** The chip's position is already in the door's coordinates. */
  addPhinh(chip: BetChip, amount: number): void {
    this.phinhContainer.addChild(chip);
    if (isMe(chip.ownerId)) this.addUserBet(amount);
    this.addTotalBet(amount);
  }

  /** Only the figures change; the chips stay. */
  removePhinh(amount: number, isMine: boolean): void {
    if (isMine) this.addUserBet(-amount);
    this.addTotalBet(-amount);
  }

  addUserBet(amount: number): void {
    this.userBet = this._userBet + amount;
  }

  addTotalBet(amount: number): void {
    this.totalBet = this._totalBet + amount;
  }

  /** The chips belong to the pool and aren't destroyed. */
  reset(keepsLight = false): void {
    if (!keepsLight) this._light.visible = false;
    this.totalBet = this.userBet = 0;
    this.phinhContainer.removeChildren();
    this.selected = this.hasSelected = false;
    this.enabled = true;
    this.changeBorderColor(false);
  }

  /** Switches the win light on. */
  blink(): void {
    this._light.visible = true;
  }

  changeBorderColor(isOn: boolean): void {
    this._highlight.visible = isOn;
  }

  mouseOut(): void {
    if (!this.hasSelected) this.changeBorderColor(false);
  }

  private get _side(): number {
    return this.look.isMirrored ? -1 : 1;
  }

  private get _textX(): number {
    return this._side * this.look.shape.slant;
  }

  private _makePicture(state: string): Sprite {
    const texture = tablePicture(`${this.look.shape.pictures}_${state}`);
    return new Sprite({ texture, anchor: 0.5, scale: { x: this._side, y: 1 }, eventMode: 'none' });
  }

  private _makeFace(): Container {
    const { face: look, rate: rateKey } = this.look;
    const rate = PreLoaderConfig.RateBetBoard?.[rateKey] ?? '';
    const face = new Container({ x: this._textX, eventMode: 'none' });
    if ('picture' in look) {
      const text = makeText(rate, { fontSize: 20, fontWeight: 'bold' }, 0, 0, Anchor.TOP);
      text.y = BEAD_FACE.rateY + text.height / 2;
      face.y = BEAD_FACE.y;
      face.addChild(new Sprite({ texture: tablePicture(look.picture), anchor: 0.5 }), text);
    } else {
      const shadow = { dropShadow: true, dropShadowAlpha: 0.5, dropShadowDistance: 3 };
      const style = { fontSize: 50, fontWeight: 'bold', fill: look.color, ...outline(0xffffff, 6), ...shadow } as const;
      face.addChild(makeText(messageText(look.caption), style, 0, 0, Anchor.CENTRE));
      face.addChild(makeText(rate, { fontSize: 30 }, 0, CAPTION_RATE_Y, Anchor.TOP));
    }
    return face;
  }
}
