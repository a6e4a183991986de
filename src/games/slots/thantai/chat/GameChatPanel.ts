/*
 * Fits the shared slot chat panel to this game by giving it positions, pictures, text styles and
 * an opening note. Layout and art start from the framework's defaults and replace just the entries
 * named here, so a change to the defaults reaches the rest.
 */
import { messageText } from '../../../../core/texts.ts';
import { texture } from '../../../../net/resources/Atlases.ts';
import { drawnPlate } from '../../../../ui/drawnTexture.ts';
import type { ChatStyles } from '../../../shared/chat/GameChatPanel.ts';
import {
  plainChatStyles,
  SlotChatPanel,
  slotChatLayout,
  slotChatPictures,
} from '../../framework/chat/SlotChatPanel.ts';
import type { SlotChatArt, SlotChatLayout } from '../../framework/chat/SlotChatPanel.ts';
import { atlas } from '../atlases.ts';
import { panelHeaderStyle } from '../textStyles.ts';

const inputPlate = drawnPlate(200, 26, { fill: 'rgba(167, 167, 167, 0.7)', radius: 5 });
/**
 * A function, so the atlas is asked for the picture when a panel is made and not when the module
 * loads.
 */
const track = () => texture(atlas.background, 'BackgroundThumb');

export class GameChatPanel extends SlotChatPanel {
  /**
   * The list of messages takes its height from the track picture, so the two stay equally long if
   * the picture changes.
   */
  protected override readonly layout: SlotChatLayout = {
    ...slotChatLayout,
    input: { ...slotChatLayout.input, plate: inputPlate },
    lines: { x: 30, y: 45, width: 200, height: track().height, barX: 195, barY: 5 },
    header: { x: 0, y: 25 },
  };
  protected readonly art: SlotChatArt = {
    ...slotChatPictures(atlas, { track: track() }),
    header: panelHeaderStyle,
  };

  protected override get styles(): ChatStyles {
    // The entries after the spread win: 190 applies in general, while the general content takes
    // its style from a set made with 151 and the toast content from one made with 200.
    return {
      ...plainChatStyles(190),
      generalStyleContent: plainChatStyles(151).generalStyleContent!,
      toastChatStyleContent: plainChatStyles(200).toastChatStyleContent!,
    };
  }

  protected override get openingNote(): [string, string] {
    return ['Luu Ý', messageText('MessageOpenChat')];
  }
}
