import { PreLoaderConfig } from '../../../../core/PreLoaderConfig.ts';
import { StringUtils } from '../../../../core/utilities/StringUtils.ts';
import { texture } from '../../../../net/resources/Atlases.ts';
import { fontName } from '../../../../ui/widgets/fontName.ts';
import { NotifyListBase, notifyListLayout } from '../../framework/notices/NotifyListBase.ts';
import type { NotifyListArt, NotifyListLayout } from '../../framework/notices/NotifyListBase.ts';
import { swappedWinColors } from '../../framework/notices/winTexts.ts';

/** The wide list at the right edge of games whose control bar has the button that folds it away. */
export class SideNotifyList extends NotifyListBase {
  protected override readonly layout: NotifyListLayout = {
    ...notifyListLayout,
    origin: { x: 1055, y: 150 },
    header: { x: 0, y: 5 },
    upper: { x: 25, y: 45, width: 250, height: 130, thumbX: 210 },
    lower: { x: 25, y: 178, width: 260, height: 185, thumbX: 210 },
    divider: { x: 15, y: 176 },
    foldedX: 285,
    line: { fontFamily: 'Arial', fontSize: 13, wordWrap: true, wordWrapWidth: 190 },
    colors: swappedWinColors,
    longestName: 11,
  };

  /** `atlas` is the game's background atlas. */
  constructor(private readonly _atlas: string) {
    super();
  }

  protected get art(): NotifyListArt {
    return {
      background: texture(this._atlas, 'BackGroundNotify'),
      thumb: texture(this._atlas, 'Thumb'),
      headerPlate: texture(this._atlas, 'BgHeaderNotify'),
      header: { fontFamily: fontName('fontNovecentosans'), fontSize: 21, fill: '#563f00' },
    };
  }

  protected override toastText(amount: string, label: string): string {
    return StringUtils.formatString(PreLoaderConfig.CompoNotify.MessageWinWhenHideNotify ?? '', amount, label);
  }
}
