import { gsap } from 'gsap';
import { Container, Rectangle, Sprite } from 'pixi.js';
import { AppInfo } from '../../core/AppInfo.ts';
import { stopTweensOf } from '../../core/tweens.ts';
import { texture } from '../../net/resources/Atlases.ts';
import { UIScrolling } from '../../ui/kit/UIScrolling.ts';
import { makeButton } from '../makeButton.ts';
import { GameIcon } from './GameIcon.ts';

const ROWS = 2;
const SIDE = 66;
const GAP_X = 17;
const GAP_Y = 8;
const STEP_X = GameIcon.WIDTH + GAP_X;
const STEP_Y = GameIcon.HEIGHT + GAP_Y;
const HEIGHT = ROWS * STEP_Y - GAP_Y;
/** Pictures that grow under the finger stick out a little. */
const OVERHANG = 14;

/** All games in two rows, which are pushed sideways. An arrow shows where more of them wait. */
export class GameShelf extends Container {
  private readonly _scroller: UIScrolling;
  private readonly _arrows: [Sprite, Sprite];

  constructor(private readonly _icons: GameIcon[]) {
    super({ label: 'games' });
    const width = AppInfo.appRealWidth;
    this._scroller = new UIScrolling({
      width,
      height: HEIGHT,
      scrollX: true,
      scrollY: false,
      expandMaskHeight: OVERHANG,
    });
    const columns = Math.ceil(_icons.length / ROWS);
    const shelf = new Container();
    // With its free sides, so that the outer pictures can be pushed off the edges.
    shelf.boundsArea = new Rectangle(0, 0, 2 * SIDE + columns * STEP_X - GAP_X, HEIGHT);
    _icons.forEach((icon, index) => {
      icon.pivot.set(GameIcon.WIDTH / 2, GameIcon.HEIGHT / 2);
      const column = Math.floor(index / ROWS);
      icon.position.set(SIDE + column * STEP_X + icon.pivot.x, (index % ROWS) * STEP_Y + icon.pivot.y);
      shelf.addChild(icon);
    });
    this._scroller.addChildToInner(shelf);
    this._scroller.on('onUpdateDirection', () => this._updateArrows());
    this._arrows = [this._createArrow(24, 1), this._createArrow(width - 24, -1)];
    this.addChild(this._scroller, ...this._arrows);
    this._updateArrows();
  }

  /** Brings the games onto the stage, one after the other. */
  enter(): void {
    stopTweensOf(this, 'alpha');
    this.alpha = 1;
    this.visible = true;
    this._icons.forEach((icon, index) => {
      const delay = 0.05 * Math.floor(index / ROWS) + 0.08 * (index % ROWS);
      gsap.fromTo(icon, { alpha: 0 }, { alpha: 1, duration: 0.25, delay });
      gsap.fromTo(icon.scale, { x: 0.5, y: 0.5 }, { x: 1, y: 1, duration: 0.5, delay, ease: 'back.out(1.7)' });
      if (icon.config.isShowJackpot) icon.startJackpot();
    });
  }

  /** Makes room for the rooms of the fish game. */
  leave(): void {
    this.rest();
    gsap.to(this, { alpha: 0, duration: 0.25, onComplete: () => (this.visible = false) });
  }

  rest(): void {
    for (const icon of this._icons) icon.rest();
  }

  /** From 0 for the first games to 1 for the last ones. */
  slideTo(part: number): void {
    this._scroller.forcePctPosition('x', part);
    gsap.delayedCall(0.35, () => this._updateArrows());
  }

  private get _place(): number {
    return this._scroller.innerContainer.x;
  }

  private _createArrow(x: number, direction: 1 | -1): Sprite {
    const arrow = new Sprite({ texture: texture('AtlasLobby', 'BtnNextRoom'), anchor: 0.5, x, y: HEIGHT / 2 });
    arrow.label = direction === 1 ? 'btnGamesBack' : 'btnGamesNext';
    arrow.scale.x = direction;
    makeButton(arrow, () => this._turn(direction));
    return arrow;
  }

  /** By three of four columns, so that one known column stays in view. */
  private _turn(direction: 1 | -1): void {
    const room = Math.min(0, this._scroller.roomLeft('x'));
    const place = Math.max(room, Math.min(0, this._place + direction * 3 * STEP_X));
    this.slideTo(room ? place / room : 0);
  }

  private _updateArrows(): void {
    const [back, next] = this._arrows;
    back.visible = this._place < -SIDE;
    next.visible = this._place > this._scroller.roomLeft('x') + SIDE;
  }
}
