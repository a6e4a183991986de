import { Rectangle } from 'pixi.js';
import type { Text } from 'pixi.js';
import { fitWidth } from '../../../../ui/extensions/text.ts';
import type { TextStyleRecord } from '../../../../ui/extensions/text.ts';
import type { TextureButton } from '../../../../ui/widgets/TextureButton.ts';
import { centredText } from '../../../shared/sceneParts.ts';
import type { ButtonPictures } from '../../framework/bar/SlotButton.ts';
import { ActionButton } from '../../framework/hud/ActionButton.ts';

const CAPTION_MARGIN = 20;

/** "name_Up", "name_Hover" and "name_Down". */
export const pressPictures = (atlas: string, name: string): ButtonPictures => ({
  atlas,
  up: `${name}_Up`,
  hover: `${name}_Hover`,
  down: `${name}_Down`,
});

/** The same with "name_Disable". */
export const lockablePictures = (atlas: string, name: string): ButtonPictures => ({
  ...pressPictures(atlas, name),
  disable: `${name}_Disable`,
});

/** "name", "nameHover" and "nameDown", as the buttons of popups have them. */
export const popupPictures = (atlas: string, name: string): ButtonPictures => ({
  atlas,
  up: name,
  hover: `${name}Hover`,
  down: `${name}Down`,
});

/** A button whose action decides whether the click is heard. */
export class SilentButton extends ActionButton {
  protected override playClickSound(): void {}
}

export function addCaption(button: TextureButton, caption: string, style: TextStyleRecord): Text {
  const { width, height } = button.upSprite;
  const text = button.addChild(centredText(caption, style, width / 2, height / 2));
  fitWidth(text, width - CAPTION_MARGIN);
  return text;
}

/** A touch area of twice the button's size. It begins the given shares of that size left of and above the button. */
export function doubleHitArea({ upSprite: { width, height } }: TextureButton, lead = 0.5): Rectangle {
  return new Rectangle(-lead * width, -lead * height, 2 * width, 2 * height);
}
