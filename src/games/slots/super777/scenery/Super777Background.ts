import { gsap } from 'gsap';
import { Sprite } from 'pixi.js';
import type { PointData } from 'pixi.js';
import { texture, textures } from '../../../../net/resources/Atlases.ts';
import type { Cell } from '../../../../rules/slots/board.ts';
import { BONUS, CHERRY, JACKPOT } from '../../../../rules/slots/super777.ts';
import { MovieClip } from '../../../../ui/extensions/MovieClip.ts';
import { SlotCompo } from '../../framework/SlotCompo.ts';
import { atlas } from '../atlases.ts';
import { movie } from '../looks.ts';
import { NAMEITEM, Super777BackgroundAnimation } from './Super777BackgroundAnimation.ts';

/** A cell of the reels, with its centre on the stage and the look of its symbol. */
export type EffectPlace = Cell & PointData & { scale: number; alpha: number };

const BLINK = { seconds: 0.3, repeats: 3, tint: 0x434343 };
const WHITE = 0xffffff;
const SPEED = { win: 0.4, jackpot: 0.2 };

/** Sevens and bars have no animation; they blink. */
const isItemStatic = (symbol: number): boolean => symbol > CHERRY && symbol < BONUS;

/** What lies over the reels: their frame, two ornaments, the fire of free spins and the effects of winning cells. */
export class Super777Background extends SlotCompo {
  private _spineFreeSpin!: MovieClip;
  private _itemDauLau!: MovieClip;
  /** One for each cell that has won so far, by its label. */
  private readonly _listItemEffect = new Map<string, MovieClip>();

  protected build(): void {
    this.eventMode = 'none';
    const frame = new Sprite({ texture: texture(atlas.background, 'UiSpin'), x: 52, y: 74 });
    const fire = { label: 'fire', anchor: 0.5, x: 640, y: 370, scale: { x: 2, y: 1.8 }, visible: false };
    this._spineFreeSpin = movie(atlas.freeSpin, 'FireFree', 0.45, fire);
    this._itemDauLau = new Super777BackgroundAnimation(NAMEITEM.daulau, 0.25, { x: 484, y: 35, scale: 1.25 });
    const itemBinh = new Super777BackgroundAnimation(NAMEITEM.binh, 0.25, {
      x: 200,
      y: 500,
      scale: { x: -0.7, y: 0.7 },
    });
    itemBinh.play();
    this.addChild(frame, this._spineFreeSpin, this._itemDauLau, itemBinh);
  }

  /** Plays a symbol's effect once. `onEnd` doesn't come if the effect is stopped before. */
  playItemEffectWin(kind: number | 'Ship', place: EffectPlace, onEnd?: () => void): void {
    const effect = this.getItemEffect(kind, place);
    const end = (): void => {
      effect.visible = false;
      onEnd?.();
    };
    if (kind !== 'Ship' && isItemStatic(kind)) return this._playEffectByType(effect, end);
    effect.scale.set(place.scale);
    effect.onComplete = end;
    effect.play();
  }

  /** Loops until it is stopped. */
  playItemJackpotWin(place: EffectPlace): void {
    const effect = this.getItemEffect(JACKPOT, place);
    effect.loop = true;
    effect.animationSpeed = SPEED.jackpot;
    effect.play();
  }

  /** The cell's effect, shown on its first frame. */
  getItemEffect(kind: number | 'Ship', { reel, row, x, y, alpha }: EffectPlace): MovieClip {
    const label = `effect${reel}${row}`;
    const effect = this._listItemEffect.get(label) ?? this.addChild(new MovieClip());
    this._listItemEffect.set(label, effect);
    effect.textures = textures(atlas.item, kind === 'Ship' ? 'item1BigRun' : `item${kind}Run`);
    this._rewind(effect);
    const look = { label, x, y, alpha, anchor: 0.5, scale: 1, tint: WHITE, visible: true };
    return Object.assign(effect, look, { loop: false, animationSpeed: SPEED.win });
  }

  stopAllItemEffect(): void {
    for (const effect of this._listItemEffect.values()) {
      this._rewind(effect);
      effect.visible = false;
    }
  }

  playAniFireFreeSpin(): void {
    this._spineFreeSpin.visible = true;
    for (const clip of [this._spineFreeSpin, this._itemDauLau]) clip.gotoAndPlay(0);
  }

  stopAniFireFreeSpin(): void {
    this._spineFreeSpin.visible = false;
    for (const clip of [this._spineFreeSpin, this._itemDauLau]) clip.gotoAndStop(0);
  }

  private _rewind(effect: MovieClip): void {
    gsap.killTweensOf(effect);
    effect.gotoAndStop(0);
  }

  private _playEffectByType(effect: MovieClip, onComplete: () => void): void {
    const onRepeat = (): void => void (effect.tint = effect.tint === WHITE ? BLINK.tint : WHITE);
    gsap.to(effect, { duration: BLINK.seconds, repeat: BLINK.repeats, onRepeat, onComplete });
  }
}
