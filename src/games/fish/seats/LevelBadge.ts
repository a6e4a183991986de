import { gsap } from 'gsap';
import { Text } from 'pixi.js';
import { toTextStyle } from '../../../ui/extensions/text.ts';

const PULSE = { x: 1.5, y: 1.5, duration: 0.4, repeat: 1, yoyo: true, ease: 'bounce.out', overwrite: true };

/** A player's level above the name. Rooms keep it hidden, because the name's colours tell the level. */
export class LevelBadge extends Text {
  constructor() {
    const font = { fontFamily: 'Open Sans', fontWeight: 'bold', fontSize: 18 } as const;
    const style = toTextStyle({ ...font, fill: 0xffffff, strokeThickness: 1 });
    super({ label: 'level', anchor: 0.5, visible: false, style });
  }

  pulse(): void {
    gsap.fromTo(this.scale, { x: 1, y: 1 }, PULSE);
  }
}
