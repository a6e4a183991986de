import { Graphics, Text } from 'pixi.js';
import { AppInfo } from '../../../core/AppInfo.ts';
import { messageText } from '../../../core/texts.ts';
import { toTextStyle } from '../../../ui/extensions/text.ts';
import { GameCompo } from '../../shared/GameCompo.ts';

const WIDTH = 475;
const HEIGHT = 50;

/** Says in the middle of the sea that a fish may be chosen now. */
export class CompoTooltipLockFish extends GameCompo {
  protected override build(): void {
    this.name = 'tooltipLockFish';
    this.eventMode = 'none';
    this.visible = false;
    const { appRealWidth, appRealHeight } = AppInfo;
    this.position.set(appRealWidth / 2, appRealHeight / 2);
    const bubble = new Graphics().roundRect(-WIDTH / 2, -HEIGHT / 2, WIDTH, HEIGHT, 25);
    const text = new Text({
      text: messageText('LockFishToolTip'),
      anchor: 0.5,
      style: toTextStyle({ fontFamily: 'Arial', fontSize: 30, fill: '#ffffff' }),
    });
    this.addChild(bubble.fill({ color: 0x3d3d3d, alpha: 0.5 }), text);
  }
}
