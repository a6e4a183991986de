import { gsap } from 'gsap';
import { Container, Polygon } from 'pixi.js';
import type { PointData, Sprite } from 'pixi.js';
import { now } from '../../../../core/clock.ts';
import { BaccaratTypes } from '../../../../rules/baccarat/BaccaratTypes.ts';
import type { BetType } from '../../../../rules/baccarat/BaccaratTypes.ts';
import type { CurvedStrip } from '../../../../ui/space/CurvedStrip.ts';
import { stage } from '../../../../ui/stage.ts';
import { game } from '../game.ts';
import { BaccaratBetBoardBase, MIRRORED } from './BaccaratBetBoardBase.ts';
import type { BetArea } from './BaccaratBetBoardBase.ts';
import { makeMobileBand } from './makeMobileBand.ts';

const { PLAYER, BANKER, TIE, PLAYER_PAIR, BANKER_PAIR } = BaccaratTypes.TYPE;

const ORIGIN = { x: 640, y: 325 };
/** A press of this many seconds only shows the stake. */
const LONG_PRESS = 0.5;
const TOOLTIP_SECONDS = 1;

/** Hit outlines for a sprite's width and height, with x running from -w to 0. */
type Outline = (w: number, h: number) => number[];
const SIDE: Outline = (w, h) => [135 - w, 0, -2, 25, -66, h, -w / 2 - 75, h - 28, 30 - w, h - 55, -w, h - 72];
const PAIR: Outline = (w, h) => [48 - w, 2, 0, 5, 0, h, 10 - w, h - 10];

/** Five large areas, for fingers. */
export class BaccaratBetBoardMobile extends BaccaratBetBoardBase {
  readonly atlas = 'AtlasBaccaratMBBoard';

  /** By pointer: two thumbs may tap at once. */
  private readonly _presses = new Map<number, { area: BetArea; time: number }>();
  private _hidingTooltip?: gsap.core.Tween;

  override dispose(): void {
    this._hidingTooltip?.kill();
    super.dispose();
  }

  protected _addAreas(): void {
    this._containerBackGround.position.copyFrom(ORIGIN);
    const tie = new Container({ y: 68, children: [this._left('BgBetTie'), this._right('BgBetTie')] });
    const tieOutline: Outline = (w, h) => [-w / 2 + 32, 0, w / 2 - 32, 0, w / 2, h - 5, 0, h, -w / 2, h - 5];
    this._place(TIE, tie, tieOutline, { x: 584, y: 395 });
    this._place(BANKER_PAIR, this._right('BgBetPair', 1, 145), PAIR, { x: 680, y: 425 });
    this._place(PLAYER_PAIR, this._left('BgBetPair', 1, 145), PAIR, { x: 460, y: 425 });
    this._place(PLAYER, this._left('BgBetNormal', 175, 44), SIDE, { x: 350, y: 440 });
    this._place(BANKER, this._right('BgBetNormal', 175, 44), SIDE, { x: 800, y: 440 });
  }

  protected _addWinHighlights(): void {
    this._containerHighLight.position.copyFrom(ORIGIN);
    this._addWinHighlight(PLAYER, this._left('HighLightNormal', 167, 37));
    this._addWinHighlight(BANKER, this._right('HighLightNormal', 167, 37));
    this._addWinHighlight(TIE, this._sprite('HighLightTie', { anchor: { x: 0.5, y: 0 }, y: 59 }));
    this._addWinHighlight(PLAYER_PAIR, this._left('HighLightPair', -9, 138));
    this._addWinHighlight(BANKER_PAIR, this._right('HighLightPair', -9, 138));
  }

  protected _makeLines(): Container {
    return new Container({ position: ORIGIN, children: [this._left('LineBoard'), this._right('LineBoard')] });
  }

  protected _makePrints(): CurvedStrip[] {
    return [makeMobileBand()];
  }

  /** A finger cannot hover, so pressing shows the stake and a quick release bets. */
  protected override _listenTo(area: BetArea): void {
    if (!stage.isMobilePage) return super._listenTo(area);
    area.target.pointerDown(({ pointerId }) => {
      this._hidingTooltip?.kill();
      this._showStake(area);
      this._presses.set(pointerId, { area, time: now() });
    });
    area.target.pointerUp(({ pointerId }) => {
      const press = this._presses.get(pointerId);
      // A finger that has slid over from another area bets nothing. Up to the last frame: a tap on a phone that stalls
      // is still a tap.
      const isTap = press?.area === area && gsap.globalTimeline.time() - press.time < LONG_PRESS;
      if (isTap) game().commonManager.sendUserBet(area.type);
      this._endPress(pointerId);
    });
    area.target.pointerUpOutSide(({ pointerId }) => this._endPress(pointerId));
  }

  private _endPress(pointerId: number): void {
    this._presses.delete(pointerId);
    this._hidingTooltip?.kill();
    this._hidingTooltip = gsap.delayedCall(TOOLTIP_SECONDS, () => game().componentManager.compoTooltip.hide());
  }

  private _place(type: BetType, target: Container, outline: Outline, tooltip: PointData): void {
    target.hitArea = new Polygon(outline(target.width, target.height));
    this._containerBackGround.addChild(target);
    this._addArea({ type, target, tooltip: { x: target.x + tooltip.x, y: target.y + tooltip.y } });
  }

  /** A picture whose inner edge lies `gap` pixels left of the table's middle. */
  private _left(frame: string, gap = 0, y = 0): Sprite {
    return this._sprite(frame, { anchor: { x: 1, y: 0 }, x: -gap, y });
  }

  private _right(frame: string, gap = 0, y = 0): Sprite {
    return this._sprite(frame, { anchor: { x: 1, y: 0 }, x: gap, y, scale: MIRRORED });
  }
}
