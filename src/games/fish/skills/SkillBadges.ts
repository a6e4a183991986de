/*
 * Shows a running timed skill as two discs beside the seat: how many shots it is worth, and the
 * seconds left. The constructor builds both discs and collects their endless tweens, still paused,
 * in one list. showTimeSkill makes the badges visible, restarts the list and slides them in.
 * showTime then rewrites the digits and speeds the list up near the end, and hideTimeSkill slides
 * them out before they are hidden and paused. The list has to be killed in destroy, because its
 * tweens repeat without end.
 */
import { gsap } from 'gsap';
import { BitmapText, Container, Graphics, Text } from 'pixi.js';
import type { PointData, Sprite } from 'pixi.js';
import { toGradient, toTextStyle } from '../../../ui/extensions/text.ts';
import type { TextStyleRecord } from '../../../ui/extensions/text.ts';
import { turnOnSeat } from '../seats/seatLayout.ts';
import type { SeatLayout } from '../seats/seatLayout.ts';
import { seatPicture } from '../seats/seatPicture.ts';

interface BadgeLook {
  color: 'Blue' | 'Red';
  /** The left edge of the flames on the seat, and the disc's middle from there. */
  x: number;
  discX: number;
  /** A streak of light that crosses the disc. */
  shine: { degrees: number; from: PointData; to: PointData };
}

interface Badge {
  disc: Sprite;
  content: Container;
}

const POWER: BadgeLook = {
  color: 'Blue',
  x: -114,
  discX: 48,
  shine: { degrees: -45, from: { x: -45, y: 100 }, to: { x: -90, y: 30 } },
};
const TIME: BadgeLook = {
  color: 'Red',
  x: 28,
  discX: 34,
  shine: { degrees: 45, from: { x: -55, y: 0 }, to: { x: -10, y: -70 } },
};
const DISC = { y: 54, radius: 32 };
const SLIDE = { from: 50, to: -84, seconds: 0.4 };
/** From so many seconds left the badges pulse faster. */
const HURRY = 10;
/**
 * Shared by the two pulses. They are created paused, so nothing moves until effectTimeSkill
 * restarts them; with yoyo, one swell and return takes 0.6 seconds.
 */
const PULSE = { duration: 0.3, repeat: -1, yoyo: true, paused: true };

const FONT: TextStyleRecord = {
  fontFamily: 'Tahoma',
  fontWeight: '800',
  dropShadow: true,
  dropShadowAngle: 1.3,
  dropShadowDistance: 2,
};
const TIME_FONT: TextStyleRecord = { ...FONT, stroke: 0xdf0b0a, strokeThickness: 3, dropShadowColor: 0x4f0803 };
const TIME_FILL = { fill: [0xfffc01, 0xffeb34], fillGradientStops: [0.3, 0.5] };
const BOTTOM_LEFT = { x: 0, y: 1 };

const label = (text: string, x: number, y: number, style: TextStyleRecord): Text =>
  new Text({ text, x, y, anchor: BOTTOM_LEFT, style: toTextStyle(style) });

/** Two burning discs beside my gun: how many times a skill pays, and its seconds. */
export class SkillBadges extends Container {
  private readonly _badges = new Container({ y: SLIDE.from });
  private readonly _multiple = label('X1', -15, 15, { ...FONT, fontSize: 24, fill: 0x26e526 });
  private readonly _seconds = label('', 0, 0, { ...TIME_FONT, ...TIME_FILL, fontSize: 20 });
  // It changes on every frame, so its glyphs are drawn once.
  private readonly _hundredths = new BitmapText({
    x: 27,
    y: -1,
    anchor: BOTTOM_LEFT,
    style: { ...toTextStyle({ ...TIME_FONT, fontSize: 14, fill: TIME_FILL.fill[0] }), padding: 0 },
  });
  private readonly _loops: gsap.core.Tween[] = [];

  constructor(layout: SeatLayout) {
    super({ label: 'skillBadges', eventMode: 'none', visible: false });
    // The turn has to come before the badges are built, because _addBadge copies this.rotation
    // into each badge's content once.
    turnOnSeat(this, layout).addChild(this._badges);
    this._addBadge(POWER).content.addChild(this._multiple);
    const { disc, content } = this._addBadge(TIME);
    const time = new Container({ x: -26, y: 11, children: [this._seconds, this._hundredths] });
    const unit = label('Sec', -12, 26, { ...TIME_FONT, ...TIME_FILL, fontSize: 12 });
    content.addChild(time, unit);
    // The pulse starts from this width, and redden counts 0.98 as its white end. Each swing
    // therefore runs from 0.98 to 1.03.
    disc.scale.x = 0.98;
    this._loops.push(
      gsap.to(disc.scale, { x: 1.03, y: 1.01, ...PULSE, onUpdate: () => redden(disc) }),
      gsap.to([time.scale, unit.scale], { x: 1.1, y: 1.2, ...PULSE }),
    );
  }

  showMultiple(times: number): void {
    this._multiple.text = `X${times}`;
  }

  /** A skill is worth one shot until the server says otherwise. */
  showTimeSkill(): void {
    this.visible = true;
    this.showMultiple(1);
    this.effectTimeSkill();
    // A slide out may still be running. Overwriting kills it together with its onComplete, which
    // would otherwise hide the badges just after they were shown again.
    gsap.fromTo(this._badges.position, { y: SLIDE.from }, { y: SLIDE.to, duration: SLIDE.seconds, overwrite: true });
  }

  hideTimeSkill(): void {
    // SkillUse also calls this before each start, when there may be nothing to slide out.
    if (!this.visible) return;
    const slide = { y: SLIDE.from, duration: SLIDE.seconds, ease: 'power1.in', overwrite: true };
    gsap.to(this._badges.position, { ...slide, onComplete: () => this._rest() });
  }

  showTime(seconds: number): void {
    // Seconds and hundredths are two texts: 7.25 gives "07" and ".25".
    this._seconds.text = twoDigits(seconds);
    this._hundredths.text = `.${twoDigits((seconds % 1) * 100)}`;
    // True strictly between 10 and 11, so 10.4 speeds the pulse up, while a countdown that begins
    // at exactly 10 keeps its normal pace. It can hold for many updates in a row, which does no
    // harm, as setting the same speed again changes nothing.
    if (Math.floor(seconds) === HURRY && seconds > HURRY) this.effectTimeSkillFast();
  }

  effectTimeSkill(): void {
    // The speed is reset as well, since the last use may have left it at 1.5. The list holds the
    // streaks of light too, so they follow the same pace.
    for (const loop of this._loops) loop.timeScale(1).restart();
  }

  effectTimeSkillFast(): void {
    for (const loop of this._loops) loop.timeScale(1.5);
  }

  override destroy(): void {
    for (const loop of this._loops) loop.kill();
    super.destroy({ children: true });
  }

  /**
   * Runs only when the slide out has finished. Without the pause the endless tweens would go on
   * working on hidden discs.
   */
  private _rest(): void {
    this.visible = false;
    for (const loop of this._loops) loop.pause();
  }

  private _addBadge({ color, x, discX, shine }: BadgeLook): Badge {
    const flames = seatPicture(`Fire${color}`);
    flames.x = x;
    const disc = seatPicture(`Circle${color}`);
    disc.anchor.set(0.5);
    // Upright also on a top seat.
    const content = new Container({ rotation: this.rotation });
    // The middle lies at -114 + 48 = -66 for POWER and at 28 + 34 = 62 for TIME. Disc, streak and
    // mask share this origin, and the content comes last so that the text is drawn over the light.
    const middle = new Container({ x: x + discX, y: DISC.y, children: [disc, ...this._makeShine(shine), content] });
    this._badges.addChild(flames, middle);
    return { disc, content };
  }

  /** The streak and its round mask. A gradient softens its edges, which costs less than a blur. */
  private _makeShine({ degrees, from, to }: BadgeLook['shine']): Graphics[] {
    // Centred on the origin like the disc. It is returned with the streak so that both get the
    // same parent, which keeps the mask in place on the disc.
    const mask = new Graphics().circle(0, 0, DISC.radius).fill(0xffffff);
    const streak = new Graphics({ alpha: 0.3, angle: degrees, position: from, mask });
    streak.rect(0, -4, 220, 21).fill(toGradient(['#ffffff00', '#ffffff', '#ffffff', '#ffffff00']));
    this._loops.push(gsap.to(streak.position, { ...to, duration: 0.75, ease: 'power1.in', repeat: -1, paused: true }));
    return [streak, mask];
  }
}

/**
 * Cuts off rather than rounds, so 99.7 hundredths stay "99" and don't grow to three digits.
 */
const twoDigits = (value: number): string => String(Math.floor(value)).padStart(2, '0');

/** From white to light red, in step with the disc's width. */
function redden(disc: Sprite): void {
  // A width of 1.005 is halfway, which gives 204 and the tint 0xffcccc; at 1.03 it is 0xff9999.
  const pale = Math.round(gsap.utils.mapRange(0.98, 1.03, 0xff, 0x99, disc.scale.x));
  disc.tint = 0xff0000 | (pale << 8) | pale;
}
