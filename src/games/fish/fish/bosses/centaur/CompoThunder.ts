/*
 * Draws a thunderstorm around one boss: a dark sheet fades in first, then a timeline drops bolts
 * at random places. darken has to come before rain, since only darken shows the sheet, and the end
 * of the timeline hides it. Bolts are pooled: each leaves the idle list, falls, and returns to it
 * by addThunder, while a second list keeps every bolt made so that dispose can destroy them.
 */
import { gsap } from 'gsap';
import { Graphics } from 'pixi.js';
import { AppInfo } from '../../../../../core/AppInfo.ts';
import { NumberUtils } from '../../../../../core/utilities/NumberUtils.ts';
import { MovieClip } from '../../../../../ui/extensions/MovieClip.ts';
import type { Boss } from '../Boss.ts';

const BOLTS = 50;
/**
 * The last of 50 bolts starts at 49 * 0.05 = 2.45 s and the timeline ends there, so the sky clears
 * while the last bolts still fall.
 */
const GAP = 0.05;
const FALL = { distance: 50, seconds: 0.3 };
const AREA = { left: 120, right: 1160, top: 70, bottom: 500 };

/** The sky goes dark, and bolts rain over the whole sea. */
export class CompoThunder {
  private readonly _sky: Graphics;
  /** Bolts at rest. */
  private readonly _idle: MovieClip[] = [];
  private readonly _bolts: MovieClip[] = [];
  private _rain?: gsap.core.Timeline;

  constructor(private readonly _boss: Boss) {
    const { appRealWidth: width, appRealHeight: height } = AppInfo;
    // A part of the boss, so that it lies over all fish but under him; it reaches over the stage wherever he is.
    this._sky = _boss.addChildAt(new Graphics({ label: 'DarkSky', eventMode: 'none', visible: false }), 0);
    // Drawn one stage size to each side of him: on a stage 1280 wide with him at 300, it spans
    // -980 to 1580.
    this._sky.rect(-width, -height, 2 * width, 2 * height).fill({ color: 0, alpha: 0.8 });
  }

  darken(): void {
    this._sky.visible = true;
    // Multiplied by the 0.8 of the fill, the darkness goes from 0.4 to 0.8.
    gsap.fromTo(this._sky, { alpha: 0.5 }, { alpha: 1, duration: 1.5, overwrite: true });
  }

  rain(): void {
    // Killing the earlier timeline also drops its onComplete, which would otherwise hide the sky
    // in the midst of the new rain.
    this._rain?.kill();
    this._rain = gsap.timeline({ onComplete: () => void (this._sky.visible = false) });
    for (let i = 0; i < BOLTS; i++) this._rain.call(() => this.playThunder(), undefined, GAP * i);
  }

  playThunder(): void {
    const bolt = this.getThunder();
    bolt.position.set(NumberUtils.randRange(AREA.left, AREA.right), NumberUtils.randRange(AREA.top, AREA.bottom));
    bolt.visible = true;
    bolt.gotoAndPlay(0);
    gsap.to(bolt.position, {
      y: bolt.position.y + FALL.distance,
      duration: FALL.seconds,
      onComplete: () => this.addThunder(bolt),
    });
  }

  /**
   * A bolt falls for 0.3 s and a new one starts every 0.05 s, so about seven clips serve all 50.
   */
  getThunder(): MovieClip {
    return this._idle.pop() ?? this._makeBolt();
  }

  addThunder(bolt: MovieClip): void {
    bolt.visible = false;
    bolt.stop();
    this._idle.push(bolt);
  }

  dispose(): void {
    this._rain?.kill();
    for (const bolt of this._bolts) bolt.destroy();
    this._sky.destroy();
  }

  private _makeBolt(): MovieClip {
    const bolt = this._boss.room.layerEffect.addChild(
      new MovieClip(this._boss.frames('thunderEffect'), { anchor: 0.5, animationSpeed: 1 / 4, loop: false }),
    );
    this._bolts.push(bolt);
    return bolt;
  }
}
