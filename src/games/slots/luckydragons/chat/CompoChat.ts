import { SlotChatPanel, slotChatPictures } from '../../framework/chat/SlotChatPanel.ts';
import type { SlotChatArt } from '../../framework/chat/SlotChatPanel.ts';
import { atlas } from '../atlases.ts';
import { panelTitleStyle } from '../textStyles.ts';

export class CompoChat extends SlotChatPanel {
  protected readonly art: SlotChatArt = {
    ...slotChatPictures(atlas),
    header: panelTitleStyle,
  };
}
