import { gsap } from 'gsap';
import { Container, Graphics, Text } from 'pixi.js';
import { PreLoaderConfig } from '../../../core/PreLoaderConfig.ts';
import { BanCaConstants, isBossGun } from '../../../rules/fish/BanCaConstants.ts';
import { toTextStyle } from '../../../ui/extensions/text.ts';
import type { CompoGun } from './CompoGun.ts';
import { gunRecord } from './gunRecord.ts';

const { MERMAID, CERBERUS } = BanCaConstants.BOSS;

const AIR = 10;
/** How far the buttons beside the gun reach into the sea. */
const BUTTONS = 125;
/** How far up the gun's picture the note stands, unless it would touch the buttons; half-way on other guns. */
const HEIGHTS: Record<number, number | undefined> = { [MERMAID]: 1, [CERBERUS]: 0.8 };
const SHOWN = 3;

/** Says for some seconds what a boss gun does. */
export class GunGuideText extends Container {
  static showBeside(gun: CompoGun): GunGuideText | undefined {
    const note = PreLoaderConfig.ListNoteGunBoss?.[gun.type];
    if (!note || !isBossGun(gun.type)) return undefined;
    const { side, up } = gun.seat.layout;
    const { width, height } = gun.movie.texture;
    const text = gun.addChild(new GunGuideText(note.text, note.bgColor, note.stokeColor));
    const rise = Math.max(height * (HEIGHTS[gun.type] ?? 0.5), BUTTONS + text.height / 2 + gunRecord(gun.type).restY);
    text.position.set(((text.width + width) / 2) * side, -rise * up);
    return text;
  }

  private constructor(text: string, background: number, color: number) {
    super({ label: 'gunNote', alpha: 0 });
    const label = new Text({
      text,
      anchor: 0.5,
      style: toTextStyle({
        fontFamily: 'Tahoma',
        fontWeight: 'bold',
        fontSize: 18,
        align: 'center',
        fill: color,
        stroke: '#000000',
        strokeThickness: 2,
      }),
    });
    const [width, height] = [label.width + 2 * AIR, label.height + 2 * AIR];
    const box = new Graphics().roundRect(-width / 2, -height / 2, width, height, 15);
    this.addChild(box.fill({ color: background, alpha: 0.3 }).stroke({ color, width: 2 }), label);
    gsap.to(this, { alpha: 1, duration: 1, ease: 'expo.out' });
    gsap.to(this, {
      alpha: 0,
      duration: 1,
      delay: 1 + SHOWN,
      ease: 'expo.in',
      onComplete: () => this.destroy({ children: true }),
    });
  }
}
