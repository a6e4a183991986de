import { texture } from '../../../../net/resources/Atlases.ts';
import { drawnPlate } from '../../../../ui/drawnTexture.ts';
import { SlotChatPanel, slotChatLayout } from '../../framework/chat/SlotChatPanel.ts';
import type { SlotChatArt, SlotChatLayout } from '../../framework/chat/SlotChatPanel.ts';
import { atlas } from '../atlases.ts';
import { panelHeaderStyle } from '../textStyles.ts';

const LINES_HEIGHT = 207;
const inputPlate = drawnPlate(160, 26, { fill: '#a7a7a7', radius: 5 });
const unseenTrack = drawnPlate(10, LINES_HEIGHT, { radius: 5 });

export class GameChatPanel extends SlotChatPanel {
  protected override readonly layout: SlotChatLayout = {
    ...slotChatLayout,
    input: { ...slotChatLayout.input, x: 28, plate: inputPlate },
    lines: { x: 30, y: 38, width: 156, height: LINES_HEIGHT, barX: 158 },
    showsWhenClosed: 17,
    button: { closedY: 250, openY: 0, overlap: 0 },
    toasts: { y: 190, hides: true },
  };

  protected get art(): SlotChatArt {
    const picture = (look: string) => texture(atlas.popup, `btnShowChat_${look}`);
    return {
      background: texture(atlas.notify, 'BGNotify'),
      track: unseenTrack(),
      thumb: texture(atlas.popup, 'Thumb'),
      button: { up: picture('Up'), hover: picture('Hover'), down: picture('Down') },
      header: panelHeaderStyle(),
    };
  }
}
