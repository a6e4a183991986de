import { gsap } from 'gsap';
import { Sprite, Text } from 'pixi.js';
import type { Container, PointData } from 'pixi.js';
import { AppInfo } from '../../../core/AppInfo.ts';
import type { SeatPort } from '../../../core/ports/games.ts';
import { listText } from '../../../core/texts.ts';
import { Coin } from '../../../core/utilities/coins.ts';
import { texture } from '../../../net/resources/Atlases.ts';
import { fitWidth, outline, toTextStyle } from '../../../ui/extensions/text.ts';
import type { TextStyleRecord } from '../../../ui/extensions/text.ts';
import { CompoBase } from '../../../ui/widgets/CompoBase.ts';
import { mustGiveWay } from '../../../ui/widgets/keepClear.ts';
import { curveToSeat, throwCoins } from './levelUpFlight.ts';

const ATLAS = 'AtlasLevel';
const GROW_SECONDS = 2;
const REST_SECONDS = 1.5;
const FLIGHT_SECONDS = 2;
/** How often a banner that waits looks whether the player has closed what is open. */
const LOOK_SECONDS = 0.3;
const TITLE_WIDTH = 246;
/** Centre of the title on the banner picture. */
const TITLE: PointData = { x: 255, y: 255 };
/** Where the coins come from, on the plate with the amount. */
const COIN_SOURCE: PointData = { x: 67, y: 37 };
/** The flight path of a banner whose player has no seat. */
const AWAY: PointData[] = [
  { x: 300, y: 150 },
  { x: 50, y: 690 },
];

const titleStyle: TextStyleRecord = {
  fontFamily: 'Arial',
  fontSize: 50,
  fontWeight: 'bold',
  fill: 0xffffff,
  stroke: 0xfff3a0,
  strokeThickness: 1,
  dropShadow: true,
  dropShadowColor: 0xffe14a,
  dropShadowBlur: 10,
  dropShadowDistance: 0,
};
const levelStyle: TextStyleRecord = {
  fontFamily: 'Arial',
  fontSize: 70,
  fontWeight: 'bold',
  fill: 0x5ff4ff,
  ...outline(0x063f4a, 7),
  dropShadow: true,
  dropShadowAlpha: 0.6,
  dropShadowBlur: 6,
  dropShadowDistance: 3,
};
const coinStyle: TextStyleRecord = {
  fontFamily: 'Tahoma',
  fontSize: 35,
  fontWeight: '600',
  fill: [0xfffbc8, 0xffc31e, 0xffffff],
  ...outline(0x6a0505, 8),
};

/** Announces a new level in the fish game, and then flies with the coins that come with it to the player's seat. */
export class CompoLevel extends CompoBase {
  /** The banner is taken until its first coin has landed. */
  tweening = false;
  userID = 0;
  callbackOnComplete?: () => void;

  private readonly _light = this._addSprite('LightLV');
  private readonly _badge = this._addSprite('BgLevelUp');
  private readonly _plate = this._addSprite('BGCoin');
  private readonly _txtCoin = new Text({ anchor: 0.5, style: toTextStyle(coinStyle) });
  private readonly _txtLevel = new Text({ anchor: 0.5, style: toTextStyle(levelStyle) });
  /** Those of an earlier announcement may still be on their way. */
  private _coins: Container[] = [];
  private _announcement = 0;
  private _flight?: gsap.core.Tween;

  constructor() {
    super();
    this.name = 'compoLevel';
    this.eventMode = 'none';
    const { width, height } = this._badge;
    const title = new Text({ text: listText('LevelUp').toUpperCase(), anchor: 0.5, style: toTextStyle(titleStyle) });
    fitWidth(title, TITLE_WIDTH);
    title.position.copyFrom(TITLE);
    this._light.anchor.set(0.5);
    this._light.position.set(width / 2, height / 2);
    this._plate.position.set((width - this._plate.width) / 2, height - 50);
    this._txtCoin.position.set(width / 2 + 30, this._plate.y + this._plate.height / 2 - 7);
    this._txtLevel.position.set(width / 2, height / 2);
    this.addChild(title, this._txtCoin, this._txtLevel);
    this.pivot.set(width / 2, height / 2);
  }

  set level(level: number) {
    this._txtLevel.text = String(level);
    if (this.userID === AppInfo.MyInfo.userID) AppInfo.MyInfo.level = level;
  }

  set award(award: number) {
    this._txtCoin.text = Coin(award);
  }

  /** `onComplete` is called when the banner has reached the seat. */
  show(userId: number, level: number, award: number, _balance?: number, onComplete?: () => void): void {
    // This banner may still be on its way to somebody else.
    this.hide();
    this.tweening = true;
    this._announcement++;
    this.userID = userId;
    this.level = level;
    this.award = award;
    this.callbackOnComplete = onComplete;
    this._appear();
  }

  private _appear(): void {
    if (mustGiveWay(this, true)) {
      this._flight = gsap.delayedCall(LOOK_SECONDS, () => this._appear());
      return;
    }
    AppInfo.preLoader.soundController.playLevelUp();
    this.parent?.addChild(this);
    this.visible = true;
    this.position.set(AppInfo.appRealWidth / 2, AppInfo.appRealHeight / 2);
    gsap.fromTo(this._light, { rotation: 0 }, { rotation: Math.PI * 2, duration: 4, ease: 'none', repeat: -1 });
    gsap.fromTo(
      this,
      { scaleX: 0, scaleY: 0 },
      { scaleX: 1, scaleY: 1, duration: GROW_SECONDS, ease: 'back.out(3)', onComplete: () => this._flyAway() },
    );
  }

  hide(): void {
    this._flight?.kill();
    gsap.killTweensOf([this, this._light]);
    this.visible = false;
    const { callbackOnComplete } = this;
    this.callbackOnComplete = undefined;
    callbackOnComplete?.();
  }

  getArrBezierByBaseStation(seat: SeatPort): PointData[] {
    return curveToSeat(this, this.parent!, seat);
  }

  /** The seats are gone with their room. */
  clear(): void {
    this.callbackOnComplete = undefined;
    this.hide();
    for (const coin of this._coins) if (!coin.destroyed) coin.destroy();
    this._coins = [];
    this.tweening = false;
  }

  private _flyAway(): void {
    const layer = this.parent!;
    const { userID, _announcement: announcement } = this;
    const findWay = (): PointData[] | undefined => {
      const seat = userID < 0 ? undefined : AppInfo.gameMovie?.displayController?.getUserSeatByUserID?.(userID);
      return seat ? this.getArrBezierByBaseStation(seat) : undefined;
    };
    const coins = throwCoins(layer, layer.toLocal(COIN_SOURCE, this._plate), findWay, () => {
      if (this._announcement === announcement) this.tweening = false;
    });
    this._coins = [...this._coins.filter((coin) => !coin.destroyed), ...coins];
    this._flight = gsap.delayedCall(REST_SECONDS, () => {
      gsap.to(this, {
        motionPath: { path: findWay() ?? AWAY, curviness: 1.5 },
        scaleX: 0,
        scaleY: 0,
        duration: FLIGHT_SECONDS,
        ease: 'power2.in',
        onComplete: () => this.hide(),
      });
    });
  }

  private _addSprite(frame: string): Sprite {
    return this.addChild(new Sprite(texture(ATLAS, frame)));
  }
}
