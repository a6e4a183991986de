import { texture } from '../../../../net/resources/Atlases.ts';
import { NotifyListBase, notifyListLayout } from '../../framework/notices/NotifyListBase.ts';
import type { NotifyListArt, NotifyListLayout } from '../../framework/notices/NotifyListBase.ts';
import { swappedWinColors, winText } from '../../framework/notices/winTexts.ts';
import { atlas } from '../atlases.ts';
import { lettering } from '../looks.ts';

export class CompoNotifyList extends NotifyListBase {
  protected override readonly layout: NotifyListLayout = {
    ...notifyListLayout,
    header: { x: 2, y: 7 },
    upper: { x: 10, y: 35, width: 212, height: 130 },
    lower: { x: 10, y: 180, width: 212, height: 180 },
    divider: { x: 10, y: 173, width: 182 },
    tab: { x: -5, y: 45, foldedX: -13 },
    foldedX: 1278,
    hidesWhenFolded: false,
    line: { fontFamily: 'Arial', fontSize: 13, wordWrap: true, wordWrapWidth: 190 },
    colors: swappedWinColors,
    longestName: 11,
  };
  protected readonly art: NotifyListArt = {
    background: texture(atlas.background, 'BackGroundNotify'),
    header: lettering('fontHelvetins', 14),
    tab: texture(atlas.button, 'BtnNextTutorialUp'),
    tabHover: texture(atlas.button, 'BtnNextTutorialHover'),
  };

  protected override toastText(amount: string, label: string): string {
    return winText('MessageWinWhenHideNotify', amount, label);
  }
}
