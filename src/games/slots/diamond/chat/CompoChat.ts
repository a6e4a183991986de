import { texture } from '../../../../net/resources/Atlases.ts';
import { drawnPlate } from '../../../../ui/drawnTexture.ts';
import type { ChatStyles } from '../../../shared/chat/GameChatPanel.ts';
import { plainChatStyles, slotChatLayout, SlotChatPanel } from '../../framework/chat/SlotChatPanel.ts';
import type { SlotChatArt, SlotChatLayout } from '../../framework/chat/SlotChatPanel.ts';
import { atlas } from '../atlases.ts';
import { novecento } from '../textStyles.ts';

const CHAT_WIDTH = 180;
const inputPlate = drawnPlate(CHAT_WIDTH, 26, { fill: 'rgba(203, 206, 212, 0.7)', radius: 1 });
const track = drawnPlate(10, 290, { fill: '#262a41' });
const thumb = drawnPlate(10, 50, { fill: '#9095a0' });

export class CompoChat extends SlotChatPanel {
  protected override readonly layout: SlotChatLayout = {
    ...slotChatLayout,
    input: {
      ...slotChatLayout.input,
      x: 20,
      fromBottom: 45,
      plate: inputPlate,
      placeholder: { fill: '#d5d8e2', fontFamily: 'Tahoma', fontWeight: 'bold' },
    },
    lines: { x: 20, y: 40, width: CHAT_WIDTH, height: 290, barX: CHAT_WIDTH },
    header: { x: 0, y: 5 },
    toastMaskX: 0,
  };
  protected readonly art: SlotChatArt = {
    background: texture(atlas.background, 'BackGroundNotify'),
    track: track(),
    thumb: thumb(),
    headerPlate: texture(atlas.background, 'BgHeaderChat'),
    header: { ...novecento(21), fill: '#16434b' },
  };

  protected override get styles(): ChatStyles {
    return plainChatStyles(175);
  }
}
