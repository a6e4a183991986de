import { messageText } from '../../../../core/texts.ts';
import { addCaption, popupPictures, SilentButton } from '../../lineb/bar/buttons.ts';
import { atlas } from '../atlases.ts';
import { titleStyle } from '../textStyles.ts';

/** The button of both popups, centred on `middleX`. */
export function collectButton(name: string, captionKey: string, middleX: number, collect: () => void): SilentButton {
  const button = new SilentButton(popupPictures(atlas.popup, 'BtnCollect'), name, collect);
  button.x = middleX - button.upSprite.width / 2;
  addCaption(button, messageText(captionKey), titleStyle(22));
  return button;
}
