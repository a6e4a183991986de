import { Container, Graphics, Rectangle, Sprite, Text } from 'pixi.js';
import { AppInfo } from '../../core/AppInfo.ts';
import { drawnPlate } from '../../ui/drawnTexture.ts';
import { fitWidth, toTextStyle } from '../../ui/extensions/text.ts';
import { lobbyText } from '../lobbyText.ts';
import { makeButton } from '../makeButton.ts';
import { captionStyle } from '../textStyles.ts';

const WIDTH = 340;
const HEIGHT = 60;
const ICON_ROOM = 46;
const plate = drawnPlate(WIDTH, HEIGHT, { fill: '#1c0746bf', edge: '#ffd873', radius: HEIGHT / 2, line: 3 });

/** The sign-in button for portal accounts. It is drawn here, because portals have no picture for it. */
export class AccountButton extends Container {
  private readonly _caption = new Text({ style: toTextStyle(captionStyle(24)), anchor: 0.5 });
  private readonly _icon = new Graphics().circle(0, -7, 7).roundRect(-13, 3, 26, 13, 7).fill(0xffd873);

  constructor() {
    super({ label: 'btnAccount', hitArea: new Rectangle(-WIDTH / 2, -HEIGHT / 2 - 8, WIDTH, HEIGHT + 16) });
    this.addChild(new Sprite({ texture: plate(), anchor: 0.5 }), this._icon, this._caption);
    makeButton(this, () => AppInfo.preLoader.popUpController.showPopupLogin());
  }

  /** In the present language. */
  updateText(): void {
    const { _caption: caption, _icon: icon } = this;
    caption.text = lobbyText('key_text_login_account');
    fitWidth(caption, WIDTH - ICON_ROOM - 40);
    caption.x = ICON_ROOM / 2 - 4;
    icon.x = caption.x - caption.width / 2 - ICON_ROOM / 2;
  }
}
