import { AppInfo } from '../../../../core/AppInfo.ts';
import { PreLoaderConfig } from '../../../../core/PreLoaderConfig.ts';
import type { ButtonPictures } from '../../framework/bar/SlotButton.ts';
import { slot } from '../../framework/slot.ts';
import { SlotCompo } from '../../framework/SlotCompo.ts';
import { ActionButton } from '../../framework/hud/ActionButton.ts';
import { canShareBy, shareFB, shareMes } from '../../framework/hud/share.ts';
import { SoundButton } from './SoundButton.ts';

declare module '../../../../core/PreLoaderConfig.ts' {
  interface PreLoaderConfig {
    /** Shows a home button to the left of the lobby button. */
    ButtonBack?: { visible: boolean };
  }
}

export interface TopButtonPictures {
  home: ButtonPictures;
  /** Without it the home button is the only way out. */
  lobby?: ButtonPictures;
  facebook: ButtonPictures;
  messenger: ButtonPictures;
  tutorial: ButtonPictures;
  soundOn: ButtonPictures;
  soundOff: ButtonPictures;
}

const y = 11;
const pitch = 76;
const left = 21;

/** The buttons along the top edge: leave, share, rules and sound. */
export abstract class TopButtonsBase extends SlotCompo {
  protected abstract readonly pictures: TopButtonPictures;
  protected readonly soundY: number = y;

  protected build(): void {
    const { home, lobby, facebook, messenger, tutorial, soundOn, soundOff } = this.pictures;
    const leave = (): void => AppInfo.onRequestBackToLobby();
    const hasHome = PreLoaderConfig.ButtonBack?.visible;
    if (hasHome) this._addButton('btnHome', home, left, leave);
    const afterHome = left + (hasHome ? pitch : 0);
    if (lobby) this._addButton('btnBackToLobby', lobby, afterHome, leave);

    if (PreLoaderConfig.ListBtnShareVisible?.isShow) {
      const hasFacebook = canShareBy('facebook');
      if (hasFacebook) this._addButton('btnFB', facebook, afterHome + pitch, shareFB);
      const place = afterHome + (hasFacebook ? 2 * pitch - 1 : pitch + 1);
      if (canShareBy('messenger')) this._addButton('btnMS', messenger, place, shareMes);
    }

    this._addButton('btnTutorial', tutorial, 1117, () => slot().popupController.showPopupTutorialThanThu());
    this.addChild(new SoundButton(soundOn, soundOff, 'btnVolume')).position.set(1193, this.soundY);
  }

  private _addButton(name: string, pictures: ButtonPictures, x: number, action: () => void): void {
    this.addChild(new ActionButton(pictures, name, action)).position.set(x, y);
  }
}
