import { gsap } from 'gsap';
import { Container } from 'pixi.js';
import type { BitmapText, PointData, Sprite, Text } from 'pixi.js';
import { tweenCoin } from '../../../core/utilities/textEffects.ts';
import { texture } from '../../../net/resources/Atlases.ts';
import type { EmitterConfig } from '../../../ui/particles/EmitterConfig.ts';
import type { ParticleArtEffect } from '../../../ui/particles/ParticleArtEffect.ts';
import { ParticleEffect } from '../../../ui/particles/ParticleEffect.ts';
import { addCompo } from '../../shared/sceneParts.ts';
import { makeShade, SHADE_ALPHA } from '../framework/shade.ts';
import { SlotCompo } from '../framework/SlotCompo.ts';
import type { Delay } from '../framework/SlotCompo.ts';
import { lineB } from './lineB.ts';
import { endlessly, scaled, spinForever } from './motion.ts';

const COUNT_SECONDS = 4;

/** All over the stage. Each game adds how they move. */
const stars = {
  alpha: { start: 1, end: 0 },
  color: { start: '#e4f9ff', end: '#ffffff' },
  startRotation: { min: 90, max: 90 },
  frequency: 0.001,
  spawnType: 'rect',
  spawnRect: { x: 0, y: 0, w: 1280, h: 720 },
} satisfies Partial<EmitterConfig>;

/** The win popup of both games: a title grows before a turning light, stars and coins fly, and the amount counts up. */
export abstract class BigWinBase extends SlotCompo {
  protected readonly containerBackground = new Container({ x: 640, y: 300, eventMode: 'none' });
  protected effectBigWin!: Sprite;
  protected txtCoinWin!: BitmapText | Text;
  protected coinParticle!: ParticleArtEffect;
  /** Closes the popup. */
  protected countDownTime?: Delay;

  /** The angle of the light's turn in radians, the scale to which it breathes, and where the coins come from. */
  protected abstract readonly motion: { turn: number; lightScale: number; coinsFrom: PointData };

  private _stars!: ParticleEffect;

  /** While the popup grows, a tap is still meant for the spin button. */
  protected addShade(onTap: () => void): void {
    const takeTap = (): void => {
      if (!gsap.isTweening(this.containerBackground)) onTap();
    };
    this.addChild(makeShade(SHADE_ALPHA, takeTap));
  }

  protected addStars(atlas: string, motion: Pick<EmitterConfig, 'lifetime'> & Partial<EmitterConfig>): void {
    this._stars = addCompo(this, new ParticleEffect(texture(atlas, 'Start'), { ...stars, ...motion }));
  }

  /** `total` is in server units. */
  protected open(total: number): void {
    const { turn, lightScale, coinsFrom } = this.motion;
    this.visible = true;
    gsap.fromTo(this.containerBackground, scaled(0.1), { ...scaled(1), duration: 1, ease: 'none' });
    spinForever(this.effectBigWin, 8, turn);
    gsap.fromTo(this.effectBigWin, scaled(1), { ...scaled(lightScale), ...endlessly, duration: 4, ease: 'none' });
    this._stars.playParticle(0, 0);
    this.coinParticle.playParticle(coinsFrom.x, coinsFrom.y);
    this.txtCoinWin.text = '0';
    tweenCoin(this.txtCoinWin, lineB().gameBoard.setBetRate(total), COUNT_SECONDS);
  }

  override hide(): void {
    this.countDownTime?.kill();
    this._stars.stopParticle();
    this.coinParticle.stopParticle();
    gsap.killTweensOf([this.containerBackground, this.effectBigWin, this.txtCoinWin]);
    this.visible = false;
  }
}
