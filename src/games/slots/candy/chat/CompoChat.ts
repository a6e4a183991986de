import { texture } from '../../../../net/resources/Atlases.ts';
import { drawnPlate } from '../../../../ui/drawnTexture.ts';
import type { TextStyleRecord } from '../../../../ui/extensions/text.ts';
import { fontName } from '../../../../ui/widgets/fontName.ts';
import type { ChatStyles } from '../../../shared/chat/GameChatPanel.ts';
import { slotChatLayout, SlotChatPanel } from '../../framework/chat/SlotChatPanel.ts';
import type { SlotChatArt, SlotChatLayout } from '../../framework/chat/SlotChatPanel.ts';
import { atlas } from '../atlases.ts';
import { pony } from '../textStyles.ts';

const chatWidth = 240;
const linesHeight = 290;

const inputPlate = drawnPlate(chatWidth, 26, {
  fill: 'rgba(255, 228, 240, 0.7)',
  edge: 'rgba(255, 92, 164, 0.8)',
  radius: 4,
});
const track = drawnPlate(6, linesHeight, { fill: '#f07ab4', radius: 3 });
const thumb = drawnPlate(8, 80, { fill: '#e0338a', edge: '#ffc9e3', radius: 3 });

const nameStyle = (fill: string): TextStyleRecord => ({ ...pony(16), align: 'left', fill });
const lineStyle = (fill: string): TextStyleRecord => ({ ...nameStyle(fill), wordWrap: true, wordWrapWidth: chatWidth });

/** The chat in Candy's look. Only the control bar's button and the Enter key open and close it. */
export class CompoChat extends SlotChatPanel {
  protected override readonly closesOnOutsideTap = false;

  protected override readonly layout: SlotChatLayout = {
    ...slotChatLayout,
    input: {
      x: 20,
      fromBottom: 50,
      plate: inputPlate,
      style: nameStyle('#333333'),
      placeholder: { fill: '#af0040', fontFamily: fontName('fontPony'), fontWeight: 'bold' },
    },
    lines: { x: 22, y: 40, width: chatWidth, height: linesHeight, barX: chatWidth },
    header: { x: 0, y: 5 },
    toastMaskX: 0,
  };
  protected readonly art: SlotChatArt = {
    background: texture(atlas.background, 'BgChat'),
    track: track(),
    thumb: thumb(),
    header: pony(24),
    headerPlate: texture(atlas.background, 'BgHeaderChat'),
  };

  protected override get styles(): ChatStyles {
    return {
      generalStyleNickName: nameStyle('#850400'),
      generalStyleContent: lineStyle('#c74e00'),
      myStyleNickName: nameStyle('#29cb43'),
      myStyleContent: lineStyle('#c5004b'),
      systemStyleNickName: nameStyle('#caa200'),
      systemStyleContent: lineStyle('#ffffff'),
      // The outline keeps the dark name readable on the toast's dark plate.
      toastChatStyleNickName: { ...nameStyle('#003b9b'), stroke: '#ffffff', strokeThickness: 3 },
      toastChatStyleContent: lineStyle('#ffffff'),
    };
  }
}
