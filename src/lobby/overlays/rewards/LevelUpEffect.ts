/*
 * Draws a level number on an emblem of two mirrored halves and animates it. The constructor places
 * the parts around `middle`, `show` restarts the animation from its beginning, and `hide` ends it.
 * Both go through `_stop` first, because two of the tweens repeat without end.
 */
import { gsap } from 'gsap';
import { Text } from 'pixi.js';
import { outline, toTextStyle } from '../../../ui/extensions/text.ts';
import { CompoBase } from '../../../ui/widgets/CompoBase.ts';
import { fontName } from '../../../ui/widgets/fontName.ts';
import { particles, sprite } from './bannerParts.ts';
import { EFFECT_PARTICLE } from './rewardParticles.ts';

/** How far outside of its place each half of the emblem starts. */
const WAY = 150;
/** Middle of the ribbon over the emblem, from the emblem's top. */
const BANNER_Y = -40;

/** The player's new level on a winged emblem. The origin is the emblem's top left corner. */
export class LevelUpEffect extends CompoBase {
  /**
   * The order of these fields is the drawing order: the number comes last and lies on top.
   */
  private readonly _left = this.addChild(sprite('bgLevelUp'));
  private readonly _right = this.addChild(sprite('bgLevelUp'));
  private readonly _circle = this.addChild(sprite('cricle', 0.5));
  private readonly _banner = this.addChild(sprite('bannerLevelUp', 0.5));
  private readonly _title = this.addChild(sprite('levelUpTitle', 0.5));
  private readonly _sparks = this.addChild(particles('itemParcticle', EFFECT_PARTICLE));
  private readonly _level = this.addChild(
    new Text({
      text: '1',
      anchor: { x: 0.5, y: 0 },
      style: toTextStyle({
        fontFamily: fontName('TahomaBold'),
        fontSize: 100,
        fontWeight: 'bold',
        fill: [0xffc81e, 0xffffff, 0xffa51e, 0xfff3a0],
        fillGradientStops: [0.25, 0.45, 0.5, 0.7],
        ...outline(0xd0121b, 8),
      }),
    }),
  );

  constructor() {
    super();
    this.name = 'LevelUpEffect';
    this.visible = false;
    const { middle } = this;
    // Flipped, the right half reaches leftwards from its `x`, so it stands at twice the middle and
    // fills the way back to it.
    this._right.scaleX = -1;
    this._right.x = middle * 2;
    this._circle.position.set(middle, 0);
    this._circle.scale.set(0.6);
    this._banner.position.set(middle, BANNER_Y);
    this._title.position.set(middle, BANNER_Y + 30);
    this._level.position.set(middle, 50);
  }

  /** Where the two halves meet. */
  get middle(): number {
    return this._left.width;
  }

  show(level: number | string): void {
    const { _left: left, _right: right, _circle: circle, _title: title } = this;
    this._stop();
    this.visible = true;
    this._level.text = String(level);
    this._sparks.playParticle(left.width, -50);
    // The halves slide 150 inwards and meet after 0.4 s, when the number begins to fade in.
    gsap.fromTo(left, { x: -WAY }, { x: 0, duration: 0.4 });
    gsap.fromTo(right, { x: left.width * 2 + WAY }, { x: left.width * 2, duration: 0.4 });
    // `fromTo` sets the start value at once despite the delay, so the number is hidden while the
    // halves move.
    gsap.fromTo(this._level, { alpha: 0 }, { alpha: 1, duration: 0.2, delay: 0.4 });
    gsap.fromTo(title, { scaleX: 1, scaleY: 1 }, { scaleX: 1.1, scaleY: 1.1, duration: 0.4, repeat: -1, yoyo: true });
    gsap.fromTo(circle, { rotation: 0 }, { rotation: Math.PI * 2, duration: 5, ease: 'none', repeat: -1 });
  }

  hide(): void {
    this._stop();
    this.visible = false;
  }

  private _stop(): void {
    this._sparks.stop();
    // A part that gets a tween in `show` has to be listed here, or its tween would go on after
    // `hide`.
    gsap.killTweensOf([this._left, this._right, this._level, this._title, this._circle]);
  }
}
