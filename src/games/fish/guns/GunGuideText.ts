import { gsap } from 'gsap';
import { Container, Graphics, Text } from 'pixi.js';
import { PreLoaderConfig } from '../../../core/PreLoaderConfig.ts';
import { messageText } from '../../../core/texts.ts';
import { toTextStyle } from '../../../ui/extensions/text.ts';
import type { CompoGun } from './CompoGun.ts';

const AIR = 10;
/** Beside the barrel, however it turns. */
const ASIDE = 125;
/** From the gun; a skill's seconds burn below. */
const HEIGHT = { gun: 50, skill: 135 };
const SHOWN = 3;

/** Says for some seconds what a boss gun or a skill does. */
export class GunGuideText extends Container {
  /** Nothing for what needs no words. Some skills leave the player his gun. */
  static showBeside(gun: CompoGun, kind = gun.type): GunGuideText | undefined {
    const note = PreLoaderConfig.ListNoteGunBoss?.[kind];
    if (!note) return undefined;
    const { layout, state } = gun.seat;
    const { side, up } = layout;
    const text = gun.addChild(
      new GunGuideText(messageText(`GunBossNote.${kind}`, note.text), note.bgColor, note.stokeColor),
    );
    text.position.set((text.width / 2 + ASIDE) * side, -HEIGHT[state.skill ? 'skill' : 'gun'] * up);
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
    this.addChild(box.fill({ color: background, alpha: 0.7 }).stroke({ color, width: 2 }), label);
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
