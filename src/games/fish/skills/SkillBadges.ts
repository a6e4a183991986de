import { gsap } from 'gsap';
import { BitmapText, Container, Graphics, Sprite } from 'pixi.js';
import { texture } from '../../../net/resources/Atlases.ts';
import type { SeatLayout } from '../seats/seatLayout.ts';
import { placeOnSeat } from '../seats/seatLayout.ts';

const SLIDE = 0.4;
/** The last seconds beat faster. */
const HURRY = 10;
const FONT = 'CoinWinOwner';

interface Badge {
  body: Container;
  light: Sprite;
  text: BitmapText;
}

/** Clear of the gun, however it turns. */
const ASIDE = 138;

/** Two burning discs beside my gun: how many times a skill pays, and its seconds. */
export class SkillBadges extends Container {
  private readonly _power: Badge;
  private readonly _time: Badge;
  private readonly _fraction: BitmapText;
  private readonly _beat: gsap.core.Timeline;
  private readonly _slide: gsap.core.Tween;

  constructor(private readonly _layout: SeatLayout) {
    super({ label: 'skillBadges', eventMode: 'none', visible: false });
    this._power = this._makeBadge('Blue', 48, -ASIDE, 26);
    this._time = this._makeBadge('Red', 34, ASIDE, 30);
    this._fraction = this._time.body.addChild(
      new BitmapText({ text: '', anchor: 0.5, style: { fontFamily: FONT, fontSize: 16 } }),
    );
    this._fraction.position.y = 19;
    this._time.text.position.y = -3;
    this._beat = this._makeBeat();
    this._slide = gsap.from(this.position, { y: 180 * _layout.up, duration: SLIDE, ease: 'power2.out', paused: true });
    this._slide.eventCallback('onReverseComplete', () => this._rest());
  }

  showMultiple(times: number): void {
    this._power.text.text = `X${times}`;
  }

  show(): void {
    this.visible = true;
    this._beat.timeScale(1).restart();
    this._slide.timeScale(1).restart();
  }

  hide(): void {
    if (this.visible) this._slide.reverse();
  }

  /** Parts of a second show only while it passes. */
  showTime(seconds: number): void {
    const whole = String(Math.floor(seconds)).padStart(2, '0');
    if (this._time.text.text !== whole) this._time.text.text = whole;
    this._fraction.text = `.${String(Math.floor((seconds % 1) * 100)).padStart(2, '0')}`;
    if (seconds <= HURRY) this._beat.timeScale(1.5);
  }

  override destroy(): void {
    this._beat.kill();
    this._slide.kill();
    super.destroy({ children: true });
  }

  private _rest(): void {
    this.visible = false;
    this._beat.pause();
  }

  /** The disc's middle lies so far from the left edge of its flames. */
  private _makeBadge(color: 'Blue' | 'Red', middle: number, x: number, fontSize: number): Badge {
    const body = placeOnSeat(this.addChild(new Container()), this._layout, x, -104);
    const flames = body.addChild(new Sprite(texture('AtlasBaseStation', `Fire${color}`)));
    flames.position.set(-middle, -54);
    body.addChild(new Graphics().circle(0, 0, 31).fill({ color: color === 'Blue' ? 0x06225a : 0x5a0a06, alpha: 0.85 }));
    const light = body.addChild(new Sprite({ texture: texture('AtlasBaseStation', `Circle${color}`), anchor: 0.5 }));
    const text = body.addChild(new BitmapText({ text: '', anchor: 0.5, style: { fontFamily: FONT, fontSize } }));
    return { body, light, text };
  }

  private _makeBeat(): gsap.core.Timeline {
    const beat = gsap.timeline({ repeat: -1, yoyo: true, paused: true });
    for (const { light } of [this._power, this._time])
      beat.fromTo(light, { alpha: 0.4 }, { alpha: 1, duration: 0.3 }, 0);
    return beat.fromTo(this._time.text.scale, { x: 1, y: 1 }, { x: 1.15, y: 1.15, duration: 0.3 }, 0);
  }
}
