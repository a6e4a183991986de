import { PreLoaderConfig } from '../../../../core/PreLoaderConfig.ts';
import { ActionButton } from '../../framework/hud/ActionButton.ts';
import { shareLink } from '../../framework/hud/share.ts';
import type { ShareKind } from '../../framework/hud/share.ts';
import { SlotCompo } from '../../framework/SlotCompo.ts';
import { lockablePictures } from '../../lineb/bar/buttons.ts';
import { atlas } from '../atlases.ts';

const GAP = 10;
const BUTTONS = {
  facebook: { name: 'btnFB', pictures: 'BtnShareFB', link: 'LinkShareFace' },
  messenger: { name: 'btnMS', pictures: 'BtnShareMS', link: 'LinkSendMessenger' },
} as const;

export function shareButton(kind: ShareKind): ActionButton {
  const { name, pictures, link } = BUTTONS[kind];
  const share = (): void => shareLink(kind, PreLoaderConfig.ConfigGameVisibleCompo?.[link] ?? '');
  return new ActionButton(lockablePictures(atlas.button, pictures), name, share);
}

export class DedOzirShareButtons extends SlotCompo {
  private _btnFB!: ActionButton;
  private _btnMS!: ActionButton;

  protected build(): void {
    this._btnFB = this.addChild(shareButton('facebook'));
    this._btnMS = this.addChild(shareButton('messenger'));
    this._btnMS.x = this._btnFB.upSprite.width + GAP;
  }

  enableItems(isEnabled: boolean): void {
    this._btnFB.enabled = this._btnMS.enabled = isEnabled;
  }
}
