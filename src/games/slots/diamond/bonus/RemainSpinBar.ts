import { gsap } from 'gsap';
import { Container, Sprite } from 'pixi.js';
import { messageText } from '../../../../core/texts.ts';
import { texture } from '../../../../net/resources/Atlases.ts';
import { outline } from '../../../../ui/extensions/text.ts';
import { fontName } from '../../../../ui/widgets/fontName.ts';
import { centredText } from '../../../shared/sceneParts.ts';
import { atlas } from '../atlases.ts';

const HIDDEN_Y = 750;
const SHOWN_Y = 590;
const LAMP = { pitch: 60, scale: 0.8, darkTint: 0x7a7a7a };

/** A row of numbered lamps. The one with the number of turns left is lit. */
export class RemainSpinBar extends Container {
  private readonly _listNumRemain = new Container({ label: 'lamps' });

  constructor() {
    super({ label: 'remainSpinContainer', x: 640, y: HIDDEN_Y, visible: false, eventMode: 'none' });
    const bar = new Sprite({ texture: texture(atlas.bonus, 'bgRemainSpin'), anchor: 0.5 });
    const fill = ['#ffffff', '#fff67e', '#ffff0d', '#f0c417'];
    const font = { fontFamily: fontName('fontHelvetins'), fontSize: 18, fontWeight: 'bold' } as const;
    const style = { ...outline('#34004c', 3), ...font, fill, trim: true };
    const label = centredText(messageText('key_remain_spin_bonus'), style, -bar.width / 2 + 20);
    label.anchor.x = 0;
    this.addChild(bar, label, this._listNumRemain);
  }

  /** Makes `count` dark lamps and puts the bar below the stage. */
  reset(count: number): void {
    for (const lamp of this._listNumRemain.removeChildren()) lamp.destroy({ children: true });
    const style = { ...outline('#000000', 2), fontFamily: fontName('fontNeutra'), fontSize: 26, fill: 'white' };
    for (let index = 0; index < count; index++) {
      const picture = new Sprite({ texture: texture(atlas.bonus, 'bgTurnBack'), anchor: 0.5 });
      const children = [picture, centredText(String(index + 1), style)];
      this._listNumRemain.addChild(new Container({ x: index * LAMP.pitch, children }));
    }
    this.light(0);
    gsap.killTweensOf(this);
    this.y = HIDDEN_Y;
    this.visible = false;
  }

  rise(onArrived: () => void): void {
    this.visible = true;
    gsap.to(this, { y: SHOWN_Y, duration: 1, ease: 'elastic.out(1, 0.3)', onComplete: onArrived });
  }

  light(remaining: number): void {
    this._listNumRemain.children.forEach((lamp, index) => {
      const isLit = index + 1 === remaining;
      gsap.killTweensOf(lamp);
      lamp.scale.set(LAMP.scale);
      lamp.tint = isLit ? 0xffffff : LAMP.darkTint;
      if (isLit) gsap.to(lamp, { scaleX: 1, scaleY: 1, duration: 1, ease: 'none', yoyo: true, repeat: -1 });
    });
  }
}
