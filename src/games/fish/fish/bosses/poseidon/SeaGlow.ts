import { gsap } from 'gsap';
import { NumberUtils } from '../../../../../core/utilities/NumberUtils.ts';
import { MovieClip } from '../../../../../ui/extensions/MovieClip.ts';
import type { Boss } from '../Boss.ts';

const FEET = 220;
const SPARKS = 10;

/** The water glows under him; in an attack there are rays and sparks around him, too. */
export class SeaGlow {
  private readonly _ring: MovieClip;
  private readonly _rays: MovieClip;
  private readonly _sparks: MovieClip[];
  private readonly _pulse: gsap.core.Tween;

  constructor(private readonly _boss: Boss) {
    this._rays = this._add('Fish103Light', 1 / 6);
    this._rays.visible = false;
    this._ring = this._add('Fish103Base', 0.5, 0);
    this._ring.position.y = FEET;
    this._ring.play();
    this._pulse = gsap.fromTo(this._ring, { alpha: 0 }, { alpha: 1, duration: 1, repeat: -1, yoyo: true });
    this._sparks = Array.from({ length: SPARKS }, () => {
      const spark = this._add('ThunderBoss', 1 / NumberUtils.randRange(1, 8));
      spark.position.set(NumberUtils.randRange(-250, 250), NumberUtils.randRange(-169, -70));
      spark.visible = false;
      return spark;
    });
  }

  playBaseEffect(): void {
    this._pulse.pause();
    this._ring.alpha = 1;
    this._ring.gotoAndPlay(0);
    this._rays.visible = true;
    this._rays.gotoAndPlay(0);
    this._sparks.forEach((spark, i) => {
      const onStart = (): void => {
        spark.visible = true;
        spark.gotoAndPlay(0);
      };
      gsap.to(spark.position, { y: '+=20', duration: 0.5, delay: 0.1 * i, repeat: -1, onStart });
    });
  }

  stopBaseEffect(): void {
    this._pulse.resume();
    this._ring.gotoAndStop(0);
    this._rays.visible = false;
    this._rays.stop();
    for (const spark of this._sparks) {
      gsap.killTweensOf(spark.position);
      spark.visible = false;
      spark.stop();
    }
  }

  dispose(): void {
    for (const part of [this._ring, this._rays, ...this._sparks]) part.destroy();
  }

  private _add(frames: string, speed: number, index = this._boss.children.length): MovieClip {
    const look = { anchor: 0.5, animationSpeed: speed };
    return this._boss.addChildAt(new MovieClip(this._boss.frames(frames), look), index);
  }
}
