import { gsap } from 'gsap';
import { AppInfo } from '../../../../core/AppInfo.ts';
import { Graphics } from '../../../../ui/extensions/Graphics.ts';
import { slot } from '../slot.ts';
import { SlotCompo } from '../SlotCompo.ts';

declare module '../../../../core/AppInfo.ts' {
  interface AppInfoOperations {
    /** Whether the player has muted the game, and whether a game's switch manages that setting. */
    OriginalMuteAll?: boolean;
    VisibilityMuteAll?: boolean;
  }
}

const knobX = { on: 30, off: 10 };

/** The sound switch: green while sound is on, grey while it is off. */
export class SwitchSound extends SlotCompo {
  enable = false;
  private readonly _off = Graphics.RoundedRect(0, 0, 40, 20, 10, 0x99a0a7);
  private readonly _on = Graphics.RoundedRect(0, 0, 40, 20, 10, 0x24ff7c);
  private readonly _knob = Graphics.Circle(0, 0, 10, 0xffffff);

  protected build(): void {
    this.enable = !slot().soundController.IsMuteAll;
    this._knob.position.set(this.enable ? knobX.on : knobX.off, 10);
    this.addChild(this._off, this._on, this._knob);
    this.updateBackgroundEnable();
    this.label = 'switchSound';
    this.interactButtonMode = true;
    this.mouseclick = () => this.onSwitch();
    AppInfo.OriginalMuteAll = !this.enable;
    AppInfo.VisibilityMuteAll = true;
  }

  onSwitch(): void {
    this.enable = !this.enable;
    slot().soundController.IsMuteAll = !this.enable;
    AppInfo.OriginalMuteAll = !this.enable;
    gsap.to(this._knob, {
      x: this.enable ? knobX.on : knobX.off,
      duration: 0.1,
      ease: 'none',
      overwrite: true,
      onComplete: () => this.updateBackgroundEnable(),
    });
  }

  updateBackgroundEnable(): void {
    this._on.visible = this.enable;
    this._off.visible = !this.enable;
  }
}
