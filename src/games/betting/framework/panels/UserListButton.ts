import { Rectangle } from 'pixi.js';
import type { Text } from 'pixi.js';
import { messageText } from '../../../../core/texts.ts';
import { texture } from '../../../../net/resources/Atlases.ts';
import { fontName } from '../../../../ui/widgets/fontName.ts';
import { TextureButton } from '../../../../ui/widgets/TextureButton.ts';
import { Anchor, makeText } from '../makeText.ts';

const COUNT_Y = 45;
/** By this much the words may reach beyond the picture on each side. */
const OVERHANG = 20;

/** Shows how many users are in the room; a tap asks for their list. */
export class UserListButton extends TextureButton {
  protected readonly txtUserOnline: Text;

  /** `endings` are those of the three frames' names. */
  constructor(atlas: string, onClick: () => void, endings = ['', '_hover', '_down']) {
    const [up, hover, down] = endings.map((look) => texture(atlas, `UserOnline${look}`));
    super(up!, hover, down, 'btnUserList');
    const style = { fontFamily: fontName('UTMFACEBOOK'), fontSize: 18 };
    this.txtUserOnline = this.addChild(makeText('0 Online', style, up!.width / 2, COUNT_Y, Anchor.CENTRE));
    // The picture with the words below it.
    this.hitArea = new Rectangle(-OVERHANG, 0, up!.width + 2 * OVERHANG, COUNT_Y + style.fontSize);
    this.mouseclick = onClick;
  }

  /** The word after the number. */
  protected get word(): string {
    return messageText('txtOnline', 'Online');
  }

  setUserQuantity(count: number): void {
    this.txtUserOnline.text = `${count} ${this.word}`;
  }
}
