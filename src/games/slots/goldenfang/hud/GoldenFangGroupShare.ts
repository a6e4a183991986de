import { CompoGroupShare } from '../../parts/hud/CompoGroupShare.ts';
import type { ShareFrames } from '../../parts/hud/CompoGroupShare.ts';
import type { ShareKind } from '../../framework/hud/share.ts';
import { atlas } from '../atlases.ts';

/** The atlas names these two the other way round. */
export const SHARE_PICTURES: Record<ShareKind, string> = { messenger: 'BtnShareFB', facebook: 'BtnShareMS' };

export class GoldenFangGroupShare extends CompoGroupShare {
  constructor() {
    super(atlas.button);
  }

  protected override framesOf(button: ShareKind | 'btnMain'): ShareFrames {
    if (button === 'btnMain') return ['BtnMain_Up', 'BtnMain_Hover', 'BtnMain_Down', 'BtnMain_Diable'];
    const name = SHARE_PICTURES[button];
    return [`${name}_Up`, `${name}_Hover`, `${name}_Down`];
  }
}
