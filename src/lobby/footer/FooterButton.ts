import { Container, Rectangle, Sprite, Text } from 'pixi.js';
import { AppInfo } from '../../core/AppInfo.ts';
import { GlobalConstants } from '../../core/GlobalConstants.ts';
import { GameLauncher } from '../../net/launcher/GameLauncher.ts';
import { texture } from '../../net/resources/Atlases.ts';
import { ClientWebHelper } from '../../portal/ClientWebHelper.ts';
import { fitFontSize, toTextStyle } from '../../ui/extensions/text.ts';
import { makeButton } from '../makeButton.ts';
import { captionStyle } from '../textStyles.ts';

export const FOOTER_BUTTON_WIDTH = 110;

const actions: Record<string, () => void> = {
  deposit: () => AppInfo.preLoader.popUpController.showPopupPurchase(),
  history: () => ClientWebHelper.showPopupHistoryCoin(),
  giftcode: () => ClientWebHelper.showPopupEventNhapMaDuocTienBrisa(),
  guide: () => ClientWebHelper.showPopupGuide(),
  luckyspin: () => GameLauncher.loadAndConnectSlot(GlobalConstants.LuckySpinGameId),
};

/** A picture with its name below; what it opens is known by the configuration's name for it. */
export class FooterButton extends Container {
  constructor(frame: string, label: string, name: string) {
    super({ label: name });
    const picture = new Sprite({ texture: texture('AtlasLobby', frame), anchor: 0.5, y: -12 });
    const text = new Text({ text: label, style: toTextStyle(captionStyle(19)), anchor: 0.5, y: 29 });
    fitFontSize(text, FOOTER_BUTTON_WIDTH + 6);
    this.addChild(picture, text);
    this.hitArea = new Rectangle(-FOOTER_BUTTON_WIDTH / 2, -54, FOOTER_BUTTON_WIDTH, 98);
    makeButton(this, () => AppInfo.callFunctionCheckLogin(() => actions[name]?.()));
  }
}
