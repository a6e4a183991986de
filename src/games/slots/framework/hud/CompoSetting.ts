import { gsap } from 'gsap';
import { Sprite, Text, Texture } from 'pixi.js';
import { AppInfo } from '../../../../core/AppInfo.ts';
import { messageText } from '../../../../core/texts.ts';
import { Graphics } from '../../../../ui/extensions/Graphics.ts';
import { toTextStyle } from '../../../../ui/extensions/text.ts';
import { SlotCompo } from '../SlotCompo.ts';
import { hudFont } from './HudArt.ts';
import { SwitchSound } from './SwitchSound.ts';

const shownY = 62;
const hiddenY = -85;

/** Slides down from above the stage when the player wants to change something. */
export class CompoSetting extends SlotCompo {
  private readonly _outside = new Sprite({ texture: Texture.WHITE, alpha: 0, label: 'overlaySetting' });

  protected build(): void {
    this._outside.setSize(AppInfo.appRealWidth, AppInfo.appRealHeight);
    this._outside.position.set(-this.x, -shownY);
    this._outside.eventMode = 'static';
    this._outside.mouseclick = () => this.hideSetting();
    const panel = Graphics.RoundedRect(0, 0, 120, 150, 10, 0, 0.5, 2, 0xffffff);
    panel.eventMode = 'static';
    const label = new Text({ text: messageText('Sound', 'Sound'), x: 10, y: 20, style: toTextStyle(hudFont(14)) });
    this.addChild(this._outside, panel, label);
    const sound = this.addChild(new SwitchSound());
    sound.position.set(label.x + label.width + 10, label.y);
    sound.init();
    this.position.y = hiddenY;
    this.visible = false;
  }

  /** The button that opens it closes it too. */
  show(): void {
    if (this.visible) this.hideSetting();
    else this.slide(shownY, 1);
  }

  hideSetting(): void {
    this.slide(hiddenY, 0, () => (this.visible = false));
  }

  private slide(y: number, alpha: number, onComplete?: () => void): void {
    this.visible = true;
    gsap.to(this, { y, alpha, duration: 0.2, ease: 'none', overwrite: true, onComplete });
  }
}
