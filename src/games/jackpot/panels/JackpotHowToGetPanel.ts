import { Text } from 'pixi.js';
import { AppInfo } from '../../../core/AppInfo.ts';
import { messageText } from '../../../core/texts.ts';
import { toTextStyle } from '../../../ui/extensions/text.ts';
import { fontName } from '../../../ui/widgets/fontName.ts';
import { centredText } from '../../shared/sceneParts.ts';
import { LIST_SIZE, SlidingPanel } from './SlidingPanel.ts';

const TITLE_STYLE = { fontSize: 48, fill: 0xff0000, stroke: 0xffffff, strokeThickness: 4, miterLimit: 2 };
const CONTENT_STYLE = { fontSize: 18, fill: 0xffffff, wordWrap: true, wordWrapWidth: LIST_SIZE.width };

/** The help text on tickets and jackpots. */
export class JackpotHowToGetPanel extends SlidingPanel {
  override label = 'compoHowToGetJackpot';

  protected override build(): void {
    super.build();
    const style = { ...TITLE_STYLE, fontFamily: fontName('fontColossalis') };
    const title = this.addChild(centredText(messageText('ContentGetJackpot.title'), style, AppInfo.appRealWidth / 2));
    title.y = this.background.y - title.height / 2;
    this.btnClose.y = this.background.y - this.btnClose.height + 8;
  }

  override show(): void {
    super.show();
    this.addDataToLayoutGroup();
  }

  addDataToLayoutGroup(): void {
    const style = toTextStyle({ ...CONTENT_STYLE, fontFamily: fontName('fontColossalis') });
    this.list.setRows([new Text({ text: messageText('ContentGetJackpot.content'), style })]);
    this.updateScrollBar();
  }
}
