import { gsap } from 'gsap';
import { Container } from 'pixi.js';
import { outline } from '../../../../ui/extensions/text.ts';
import { setNonEvent } from '../../../../ui/touch.ts';
import { game } from '../game.ts';
import { makeNineSlice, makeSprite, makeText, TablePart } from '../parts.ts';
import type { FlipEvent } from './BaccaratCardManager.ts';

const BOX_Y = 360;
/** Seconds in which a box opens or closes. */
const BOX_TIME = 0.5;
const STRIP_WIDTH = { twoCards: 230, threeCards: 350 };
const POINT_STYLE = { fontSize: 40, fontWeight: 'bold', fill: 0xfffb68, ...outline(0x163726, 5) } as const;

/** One side's points. */
class ScoreBox extends Container {
  /** The place in its hand of the side's last turned card; -1 before the first. */
  lastCard = -1;
  isOpen = false;

  private readonly _text = makeText('', POINT_STYLE);
  private _hasPoint = false;

  constructor(x: number, name: string) {
    super({ x, y: BOX_Y });
    this._text.label = name;
    this.addChild(
      makeSprite('AtlasBaccaratProfile', 'BgNickName', { anchor: 0.5, width: 200, height: 50 }),
      this._text,
    );
  }

  reset(): void {
    gsap.killTweensOf(this);
    this.scaleX = 0;
    this.lastCard = -1;
    this.isOpen = this._hasPoint = false;
    this._text.text = '';
  }

  /** A side's first card comes with the point 0, which is not shown. */
  update(point: number): void {
    if (this._hasPoint || point !== 0) this.showPoint(point);
    this._hasPoint = true;
  }

  showPoint(point: number): void {
    this._text.text = point;
    if (!this.isOpen) gsap.to(this, { scaleX: 1, duration: BOX_TIME });
    this.isOpen = true;
  }

  close(onComplete?: () => void): void {
    gsap.killTweensOf(this);
    gsap.to(this, { scaleX: 0, duration: BOX_TIME, onComplete });
  }
}

/** Both sides' points while the cards are turned, and a strip over the winner's cards at the end. */
export class BaccaratScoresPanel extends TablePart {
  private readonly _strip = this.addChild(makeNineSlice('AtlasBaccaratCommon', 'highlineWin', 100, 40));
  private readonly _player = this.addChild(new ScoreBox(540, 'pointsPlayer'));
  private readonly _banker = this.addChild(new ScoreBox(740, 'pointsBanker'));
  private _isShown = false;

  constructor() {
    super({ visible: false });
    setNonEvent(this);
    this._strip.label = 'winStrip';
    game().cardManager.onFlipCardObservable.add((event) => this.updateScores(event));
  }

  /** Without an event the panel closes. */
  updateScores(event?: FlipEvent): void {
    if (!event) return this.hide();
    if (!this._isShown) this.show();
    const { card, scoresPlayer, scoresBanker } = event;
    const box = card.isCardPlayer ? this._player : this._banker;
    box.lastCard = card.indexCard;
    if (event.isCardPlayer === undefined) this._showResult(scoresPlayer, scoresBanker);
    else box.update(card.isCardPlayer ? scoresPlayer : scoresBanker);
  }

  show(): void {
    this.visible = this._isShown = true;
    this._strip.visible = false;
    this._player.reset();
    this._banker.reset();
  }

  hide(): void {
    if (!this._isShown) return;
    this._isShown = this._strip.visible = false;
    this._player.close();
    this._banker.close(() => (this.visible = false));
  }

  private _showResult(playerPoint: number, bankerPoint: number): void {
    this._player.showPoint(playerPoint);
    this._banker.showPoint(bankerPoint);
    if (playerPoint === bankerPoint) return;

    const playerWins = playerPoint > bankerPoint;
    const strip = this._strip;
    strip.width =
      (playerWins ? this._player : this._banker).lastCard === 2 ? STRIP_WIDTH.threeCards : STRIP_WIDTH.twoCards;
    strip.scale.x = playerWins ? 1 : -1;
    strip.position.set(playerWins ? 645 - strip.width : 635 + strip.width, BOX_Y - 22 - strip.height / 2);
    strip.visible = true;
  }
}
