import { gsap } from 'gsap';
import type { PointData } from 'pixi.js';
import { stopTweensOf } from '../../../../core/tweens.ts';
import { NumberUtils } from '../../../../core/utilities/NumberUtils.ts';
import { textures } from '../../../../net/resources/Atlases.ts';
import type { MovieClip } from '../../../../ui/extensions/MovieClip.ts';
import { SlotCompo } from '../../framework/SlotCompo.ts';
import { curveThrough, hideMovie, makeMovie, scaled, startMovie } from '../../lineb/motion.ts';
import { atlas } from '../atlases.ts';

const COINS = 20;
const GAP_SECONDS = 0.05;
const FLIGHT_SECONDS = 2;
const REST_SCALE = 0.3;
const SCALES = [1, 0.8, 0.5, REST_SCALE];

/** The coins that carry the gift's prize to the balance. */
export class DedOzirEffectCoinFly extends SlotCompo {
  private _coins: MovieClip[] = [];

  protected build(): void {
    const frames = textures(atlas.item, 'ParticleBigWin');
    this._coins = Array.from({ length: COINS }, () =>
      this.addChild(makeMovie(frames, { speed: 1 / 6, loop: true, visible: false })),
    );
  }

  playEffect(from: PointData, to: PointData): void {
    // Both middle points are measured from the stage's origin, which gives the flight its wide swing.
    const middle = (divisor: number): PointData => ({ x: (from.x + to.x) / divisor, y: (from.y + to.y) / divisor });
    const path = [middle(4), middle(1.5), to];
    this._coins.forEach((coin, index) => {
      stopTweensOf(coin);
      coin.position.copyFrom(from);
      coin.scale.set(REST_SCALE);
      const timing = { delay: index * GAP_SECONDS, duration: FLIGHT_SECONDS };
      const rotation = NumberUtils.randRange(-5, 5) * Math.PI;
      gsap.to(coin, {
        ...timing,
        ...curveThrough(path, 1),
        rotation,
        onStart: () => startMovie(coin),
        onComplete: () => hideMovie(coin),
      });
      gsap.to(coin, { ...timing, keyframes: SCALES.map((scale) => ({ ...scaled(scale), ease: 'none' })) });
    });
  }
}
