import { gsap } from 'gsap';
import { Container, Sprite, Text } from 'pixi.js';
import { AppInfo } from '../../../core/AppInfo.ts';
import { messageText } from '../../../core/texts.ts';
import { StringUtils } from '../../../core/utilities/StringUtils.ts';
import type { TierName } from '../../../net/protocol/jackpot.ts';
import { texture, textures } from '../../../net/resources/Atlases.ts';
import { toTextStyle } from '../../../ui/extensions/text.ts';
import { fontName } from '../../../ui/widgets/fontName.ts';
import { centredText } from '../../shared/sceneParts.ts';
import { ITEMS_ATLAS } from '../tiers.ts';

const SLIDE = { from: -10, to: 30, seconds: 2 };
const ICON = { marker: '<icon>', width: 80, height: 78 };
const MESSAGE_Y = 9;

/** The banner above the coins: first it names the chosen tier's coin, then it counts the picks left. */
export class TierNotice extends Sprite {
  private readonly _message = this.addChild(new Container({ y: MESSAGE_Y }));
  private readonly _picks: Text;

  constructor() {
    super({
      texture: texture('AtlasJackpotBackground', 'BGNotify'),
      label: 'tierNotice',
      visible: false,
      eventMode: 'none',
    });
    this.x = (AppInfo.appRealWidth - this.width) / 2 - 10;
    const style = { fontFamily: fontName('fontColossalis'), fontSize: 25, fill: 0xffffff };
    this._picks = this.addChild(centredText('', style, this.width / 2, this.height / 2));
  }

  showTier(tier: TierName, onArrived: () => void): void {
    this._buildMessage(tier);
    this.visible = this._message.visible = true;
    this._picks.visible = false;
    const arrival = { alpha: 1, y: SLIDE.to, duration: SLIDE.seconds, ease: 'expo.out', overwrite: true };
    gsap.fromTo(this, { alpha: 0, y: SLIDE.from }, { ...arrival, onComplete: onArrived });
  }

  showPicks(left: number): void {
    this._message.visible = false;
    this._picks.visible = true;
    this._picks.text =
      left > 0 ? StringUtils.formatString(messageText('TxtTurnOnCoin'), left) : messageText('TxtTurnOffCoin');
  }

  private _buildMessage(tier: TierName): void {
    for (const old of this._message.removeChildren()) old.destroy();
    const style = toTextStyle({
      fontFamily: fontName('fontColossalis'),
      fontSize: 22,
      fontWeight: 'bold',
      fill: 0xffffff,
    });
    const [head = '', tail = ''] = messageText('MessagesConfig.NotifyWinJackpot').split(ICON.marker);
    const before = new Text({ text: head, style });
    const icon = new Sprite({
      texture: textures(ITEMS_ATLAS, `Item${tier}`)[0],
      width: ICON.width,
      height: ICON.height,
    });
    icon.position.set(before.width, (before.height - ICON.height) / 2);
    this._message.addChild(before, icon, new Text({ text: tail, style, x: icon.x + ICON.width }));
    this._message.x = (this.width - this._message.width) / 2;
  }
}
