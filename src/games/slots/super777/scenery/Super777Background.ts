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

/** A cell of the reels, with its centre on the stage and the scale of its symbol. */
export type EffectPlace = Cell & PointData & { scale: number };

const BLINK = { seconds: 0.3, repeats: 3, tint: 0x434343 };
const WHITE = 0xffffff;
const SPEED = { win: 0.4, jackpot: 0.2 };

/** Sevens and bars have no animation; they blink. */
const isItemStatic = (symbol: number): boolean => symbol > CHERRY && symbol < BONUS;

/** What lies over the reels: their frame, two ornaments, the fire of free spins and the effects of winning cells. */
export class Super777Background extends SlotCompo {
  private _fire!: MovieClip;
  private _skull!: MovieClip;
  /** One for each cell that has won so far, by its label. */
  private readonly _cellEffects = new Map<string, MovieClip>();

  protected build(): void {
    this.eventMode = 'none';
    const frame = new Sprite({ texture: texture(atlas.background, 'UiSpin'), x: 52, y: 74 });
    const fire = { label: 'fire', anchor: 0.5, x: 640, y: 370, scale: { x: 2, y: 1.8 }, visible: false };
    this._fire = movie(atlas.freeSpin, 'FireFree', 0.45, fire);
    this._skull = movie(atlas.scenery, 'bgDualau', 0.25, { x: 484, y: 35, scale: 1.25 });
    const bottle = movie(atlas.scenery, 'bgBinh', 0.25, { x: 200, y: 500, scale: { x: -0.7, y: 0.7 } });
    bottle.play();
    this.addChild(frame, this._fire, this._skull, bottle);
  }

  /** Plays a symbol's effect once. `onEnd` doesn't come if the effect is stopped before. */
  playItemEffectWin(kind: number | 'Ship', place: EffectPlace, onEnd?: () => void): void {
    const effect = this.getItemEffect(kind, place);
    const end = (): void => {
      effect.visible = false;
      onEnd?.();
    };
    if (kind !== 'Ship' && isItemStatic(kind)) {
      this._blink(effect, end);
      return;
    }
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
  getItemEffect(kind: number | 'Ship', { reel, row, x, y }: EffectPlace): MovieClip {
    const label = `effect${reel}${row}`;
    const effect = this._cellEffects.get(label) ?? this.addChild(new MovieClip());
    this._cellEffects.set(label, effect);
    effect.textures = textures(atlas.item, kind === 'Ship' ? 'item1BigRun' : `item${kind}Run`);
    this._rewind(effect);
    const look = { label, x, y, anchor: 0.5, scale: 1, tint: WHITE, visible: true };
    return Object.assign(effect, look, { loop: false, animationSpeed: SPEED.win });
  }

  stopAllItemEffect(): void {
    for (const effect of this._cellEffects.values()) {
      this._rewind(effect);
      effect.visible = false;
    }
  }

  playAniFireFreeSpin(): void {
    this._fire.visible = true;
    for (const clip of [this._fire, this._skull]) clip.gotoAndPlay(0);
  }

  stopAniFireFreeSpin(): void {
    this._fire.visible = false;
    for (const clip of [this._fire, this._skull]) clip.gotoAndStop(0);
  }

  private _rewind(effect: MovieClip): void {
    gsap.killTweensOf(effect);
    effect.gotoAndStop(0);
  }

  private _blink(effect: MovieClip, onComplete: () => void): void {
    const onRepeat = (): void => void (effect.tint = effect.tint === WHITE ? BLINK.tint : WHITE);
    gsap.to(effect, { duration: BLINK.seconds, repeat: BLINK.repeats, onRepeat, onComplete });
  }
}
