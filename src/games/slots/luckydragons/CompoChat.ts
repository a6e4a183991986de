import { texture } from '../../../net/resources/Atlases.ts';
import { SlotChatPanel } from '../framework/chat/SlotChatPanel.ts';
import type { SlotChatArt } from '../framework/chat/SlotChatPanel.ts';
import { atlas } from './atlases.ts';
import { panelTitleStyle } from './textStyles.ts';

export class CompoChat extends SlotChatPanel {
  protected get art(): SlotChatArt {
    return {
      background: texture(atlas.background, 'BackGroundNotify'),
      track: texture(atlas.button, 'BackgroundThum'),
      thumb: texture(atlas.background, 'Thumb'),
      button: {
        up: texture(atlas.button, 'BtnChatUp'),
        hover: texture(atlas.button, 'BtnChatHover'),
        down: texture(atlas.button, 'BtnChatDown'),
      },
      header: panelTitleStyle,
    };
  }
}
