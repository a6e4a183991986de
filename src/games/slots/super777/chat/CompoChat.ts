import { drawnPlate } from '../../../../ui/drawnTexture.ts';
import { fontName } from '../../../../ui/widgets/fontName.ts';
import type { ChatStyles } from '../../../shared/chat/GameChatPanel.ts';
import {
  plainChatStyles,
  slotChatLayout,
  SlotChatPanel,
  slotChatPictures,
} from '../../framework/chat/SlotChatPanel.ts';
import type { SlotChatArt, SlotChatLayout } from '../../framework/chat/SlotChatPanel.ts';
import { atlas } from '../atlases.ts';
import { agency, GOLD } from '../looks.ts';

const CHAT_WIDTH = 190;
const inputPlate = drawnPlate(CHAT_WIDTH + 20, 26, {
  fill: 'rgba(128, 128, 128, 0.7)',
  edge: '#29cb43',
  radius: 5,
  line: 2,
});

/** The chat. Its button stays in place and takes taps while the box slides. */
export class CompoChat extends SlotChatPanel {
  protected override readonly layout: SlotChatLayout = {
    ...slotChatLayout,
    input: {
      ...slotChatLayout.input,
      x: 20,
      textX: 30,
      fromBottom: 38,
      plate: inputPlate,
      placeholder: { fill: 'white', fontFamily: fontName('fontAlberta') },
    },
    lines: { x: 30, y: 50, width: CHAT_WIDTH, height: 260, barX: CHAT_WIDTH + 2 },
    header: { x: -5, y: 22 },
    openX: -30,
    // The panel stands 5 px from the edge, and nothing of the closed box may show.
    showsWhenClosed: -5,
    button: { closedY: 455, overlap: 0 },
  };
  protected readonly art: SlotChatArt = {
    ...slotChatPictures(atlas, { down: 'BtnChatUp' }),
    header: agency(26, { fill: GOLD }),
  };

  protected override get styles(): ChatStyles {
    const styles = plainChatStyles(180, { fontFamily: fontName('fontAlberta'), fill: '#5c0606' });
    return {
      ...styles,
      // Dark like the text, as the paper is light.
      generalStyleNickName: { ...styles.generalStyleNickName, fill: '#1b742a' },
      myStyleNickName: { ...styles.myStyleNickName, fill: '#876000' },
      toastChatStyleContent: { ...styles.toastChatStyleContent, wordWrapWidth: 141 },
    };
  }
}
