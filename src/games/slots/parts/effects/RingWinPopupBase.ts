import { gsap } from 'gsap';
import { Sprite, Text } from 'pixi.js';
import type { Texture } from 'pixi.js';
import { texture, textures } from '../../../../net/resources/Atlases.ts';
import { goldStyle } from '../../../../lobby/textStyles.ts';
import { MovieClip } from '../../../../ui/extensions/MovieClip.ts';
import { toTextStyle } from '../../../../ui/extensions/text.ts';
import type { TextStyleRecord } from '../../../../ui/extensions/text.ts';
import type { ButtonPictures } from '../../framework/bar/SlotButton.ts';
import type { ShareKind } from '../../framework/hud/share.ts';
import { WinClass } from '../../framework/SlotBoardBase.ts';
import { lineWinCourse } from '../../framework/effects/winCourse.ts';
import type { WinCourse } from '../../framework/effects/winCourse.ts';
import { POPUP_CENTRE, WinPopupBase } from '../../framework/effects/WinPopupBase.ts';
import { endRing, playRing } from './winRing.ts';

export interface WinPopupArt {
  /** Burns behind the plate. */
  ring: Texture[];
  plate: Texture;
  /** The medium one also serves a small win. */
  titles: Record<typeof WinClass.medium | typeof WinClass.big, Texture>;
  amount: TextStyleRecord;
  share?: Record<ShareKind, ButtonPictures>;
}

/** The frames that have the same names in most games' atlases. */
export const winPicturesOf = (atlas: {
  effect: string;
  background: string;
}): Pick<WinPopupArt, 'ring' | 'plate' | 'titles'> => ({
  ring: textures(atlas.effect, 'fireloop'),
  plate: texture(atlas.background, 'bgEffectCoinWin'),
  titles: {
    [WinClass.medium]: texture(atlas.background, 'NormalWin_en'),
    [WinClass.big]: texture(atlas.background, 'BigWin_en'),
  },
});

/** The usual look of the amount: gold that stands out from the plate. */
export const winAmountStyle = (stroke: string): TextStyleRecord => ({
  ...goldStyle(64, 'Tahoma'),
  stroke,
  strokeThickness: 4,
  dropShadow: { color: stroke, distance: 5, angle: Math.PI / 2 },
});

/** The plate's middle, below the middle of the stage. */
const PLATE_Y = 120;

/** The usual look of a win popup: a ring of fire, a title picture on a plate, and a shower of coins. */
export abstract class RingWinPopupBase extends WinPopupBase {
  /** Below the plate and the buttons under it. */
  protected override readonly countDownDrop = 190;
  private _ring!: MovieClip;
  private _title!: Sprite;
  private _text!: Text;

  protected abstract get art(): WinPopupArt;

  protected course(winClass: WinClass): WinCourse {
    return lineWinCourse(winClass);
  }

  protected override get sharePictures(): WinPopupArt['share'] {
    return this.art.share;
  }

  protected buildLook(): void {
    const { ring, plate, amount } = this.art;
    const look = { ...POPUP_CENTRE, anchor: 0.5, animationSpeed: 0.25, eventMode: 'none' } as const;
    this._ring = this.addChild(new MovieClip(ring, look));
    this._title = new Sprite({ anchor: { x: 0.5, y: 1 }, y: PLATE_Y - plate.height / 2 });
    this._text = new Text({ text: '0', style: toTextStyle(amount), anchor: 0.5, y: PLATE_Y });
    this.plate.addChild(new Sprite({ texture: plate, anchor: 0.5, y: PLATE_Y }), this._title, this._text);
  }

  protected showAmount(text: string): void {
    this._text.text = text;
  }

  protected override onOpened(winClass: WinClass): void {
    this._title.texture = this.art.titles[winClass === WinClass.big ? winClass : WinClass.medium];
    const pulse = { delay: 0.2, duration: 0.8, ease: 'back.out(3)', yoyo: true, repeat: -1, overwrite: true };
    gsap.fromTo(this._title, { scaleX: 1, scaleY: 1 }, { ...pulse, scaleX: 1.1, scaleY: 1.1 });
    this._ring.gotoAndPlay(0);
    playRing(this._ring);
    this.startCoinShower();
  }

  protected override onClosing(): void {
    this.endCoinShower();
    this._ring.gotoAndStop(0);
    endRing(this._ring);
  }

  protected override onClosed(): void {
    gsap.killTweensOf(this._title);
  }
}
