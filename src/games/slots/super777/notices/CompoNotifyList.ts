import { texture } from '../../../../net/resources/Atlases.ts';
import { centredSprite } from '../../../shared/sceneParts.ts';
import { NotifyListBase, notifyListLayout, notifyListPictures } from '../../framework/notices/NotifyListBase.ts';
import type { NotifyListArt, NotifyListLayout } from '../../framework/notices/NotifyListBase.ts';
import { winText } from '../../framework/notices/winTexts.ts';
import { atlas } from '../atlases.ts';
import { agency, GOLD } from '../looks.ts';

/** The usual colours, as dark as the chat's text, which lies on the same light background. */
const darkWinColors = { 1: '#a83a00', 2: '#0b6e00', 3: '#00508c', 4: '#006446', 5: '#7a5200' };

/** Other players' wins. The list appears with the first of them. */
export class CompoNotifyList extends NotifyListBase {
  protected override readonly layout: NotifyListLayout = {
    ...notifyListLayout,
    header: { x: -4, y: 16 },
    upper: { x: 50, y: 45, width: 250, height: 125, thumbX: 177 },
    lower: { x: 50, y: 195, width: 250, height: 130, thumbX: 180 },
    divider: { x: 24, y: 173 },
    tab: { x: 26, y: 65 },
    foldedX: 1235,
    hidesWhenFolded: false,
    line: { ...notifyListLayout.line, fontSize: '9pt', wordWrapWidth: 170 },
    colors: darkWinColors,
    longestName: 11,
  };
  protected readonly art: NotifyListArt = {
    ...notifyListPictures(atlas),
    header: agency(26, { fill: GOLD, trim: true }),
    tabArrow: texture(atlas.button, 'NotifyItem'),
    divider: texture(atlas.background, 'lineNotify'),
  };

  protected override build(): void {
    super.build();
    this.panel.addChild(centredSprite(texture(atlas.background, 'botNotify'), 107, 317)).eventMode = 'none';
    this.visible = false;
  }

  override addContent(kind: number, nickName: string, coins: number, label?: string, detail?: string): void {
    if (!this.visible) this.foldAfterStart();
    this.visible = true;
    super.addContent(kind, nickName, coins, label, detail);
  }

  protected override toastText(amount: string, label: string): string {
    return winText('MessageWinWhenHideNotify', amount, label);
  }
}
