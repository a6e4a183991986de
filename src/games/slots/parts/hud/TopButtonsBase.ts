import { PreLoaderConfig } from '../../../../core/PreLoaderConfig.ts';
import { OWN_ATLAS } from '../../../../net/resources/ownPictures.ts';
import type { ButtonPictures, SlotButton } from '../../framework/bar/SlotButton.ts';
import { slot } from '../../framework/slot.ts';
import { SlotCompo } from '../../framework/SlotCompo.ts';
import { ActionButton } from '../../framework/hud/ActionButton.ts';
import { canShareBy, shareFB, shareMes } from '../../framework/hud/share.ts';
import { BtnLeaveGame } from './BtnLeaveGame.ts';
import { SoundButton } from './SoundButton.ts';

declare module '../../../../core/PreLoaderConfig.ts' {
  interface PreLoaderConfig {
    /** Shows a home button to the left of the lobby button. */
    ButtonBack?: { visible: boolean };
  }
}

interface TopButtonPictures {
  home: ButtonPictures;
  /** Without it the home button is the only way out. */
  lobby?: ButtonPictures;
  facebook: ButtonPictures;
  messenger: ButtonPictures;
  /** Without it the button has the app's own picture, as that of the sound always has. */
  tutorial?: ButtonPictures;
}

const own = (up: string): ButtonPictures => ({ atlas: OWN_ATLAS, up });

const y = 11;
const pitch = 76;
const left = 21;

/** The buttons along the top edge: leave, share, rules and sound. */
export abstract class TopButtonsBase extends SlotCompo {
  protected abstract readonly pictures: TopButtonPictures;
  protected readonly soundY: number = y;

  protected build(): void {
    const { home, lobby, facebook, messenger, tutorial = own('BtnRules') } = this.pictures;
    const hasHome = PreLoaderConfig.ButtonBack?.visible;
    if (hasHome) this._place(new BtnLeaveGame(home, 'btnHome'), left);
    const afterHome = left + (hasHome ? pitch : 0);
    if (lobby) this._place(new BtnLeaveGame(lobby, 'btnBackToLobby'), afterHome);

    if (PreLoaderConfig.ListBtnShareVisible?.isShow) {
      const hasFacebook = canShareBy('facebook');
      if (hasFacebook) this._place(new ActionButton(facebook, 'btnFB', shareFB), afterHome + pitch);
      const place = afterHome + (hasFacebook ? 2 * pitch - 1 : pitch + 1);
      if (canShareBy('messenger')) this._place(new ActionButton(messenger, 'btnMS', shareMes), place);
    }

    const showRules = (): void => slot().popupController.showPopupTutorialThanThu();
    this._place(new ActionButton(tutorial, 'btnTutorial', showRules), 1117);
    this._place(new SoundButton(own('BtnVolumeOn'), own('BtnVolumeOff'), 'btnVolume'), 1193, this.soundY);
  }

  private _place(button: SlotButton, x: number, top = y): void {
    this.addChild(button).position.set(x, top);
  }
}
