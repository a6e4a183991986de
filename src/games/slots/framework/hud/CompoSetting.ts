import { gsap } from 'gsap';
import { Rectangle, Text } from 'pixi.js';
import type { Sprite } from 'pixi.js';
import { languageText } from '../../../../core/texts.ts';
import { Graphics } from '../../../../ui/extensions/Graphics.ts';
import { toTextStyle } from '../../../../ui/extensions/text.ts';
import type { TextStyleRecord } from '../../../../ui/extensions/text.ts';
import { makeShade } from '../shade.ts';
import { SlotCompo } from '../SlotCompo.ts';
import { hudFont } from './HudArt.ts';
import { SwitchSound } from './SwitchSound.ts';

export interface SettingLook {
  /** Alpha of the shade behind the open panel; unseen by default. */
  shade?: number;
  label?: TextStyleRecord;
}

const WIDTH = 120;
const SHOWN_Y = 62;
const HIDDEN_Y = -85;

/** The settings panel. It slides down from above the stage. */
export class CompoSetting extends SlotCompo {
  private _shade!: Sprite;
  private _isOpen = false;

  constructor(private readonly _look: SettingLook = {}) {
    super();
  }

  protected build(): void {
    const { shade = 0, label: style = hudFont({}, 14) } = this._look;
    this._shade = makeShade(shade, () => this.hideSetting());
    this._shade.label = 'overlaySetting';
    const panel = Graphics.RoundedRect(0, 0, WIDTH, 150, 10, 0, 0.5, 2, 0xffffff);
    panel.eventMode = 'static';
    const label = new Text({ text: languageText('Sound', 'Sound'), x: 10, y: 20, style: toTextStyle(style) });
    this.addChild(this._shade, panel, label);
    const sound = this.addChild(new SwitchSound());
    sound.position.set(label.x + label.width + 10, label.y);
    // The switch alone is smaller than a thumb.
    sound.hitArea = new Rectangle(-sound.x, -sound.y, WIDTH, 60);
    sound.init();
    this.y = HIDDEN_Y;
    this.alpha = 0;
    this.visible = false;
  }

  /** Opens the panel, or closes it if it is open. */
  override show(): void {
    this._slide(!this._isOpen);
  }

  hideSetting(): void {
    if (this._isOpen) this._slide(false);
  }

  private _slide(open: boolean): void {
    this._isOpen = open;
    this.visible = true;
    gsap.to(this, {
      y: open ? SHOWN_Y : HIDDEN_Y,
      alpha: open ? 1 : 0,
      duration: 0.2,
      ease: 'none',
      overwrite: true,
      onUpdate: () => void this._shade.position.set(-this.x, -this.y),
      onComplete: () => void (this.visible = open),
    });
  }
}
