/*
 * Fits the shared notice list to this game's panel, with a short upper part and a longer lower
 * one.
 */
import { NotifyListBase, notifyListLayout, notifyListPictures } from '../../framework/notices/NotifyListBase.ts';
import type { NotifyListArt, NotifyListLayout } from '../../framework/notices/NotifyListBase.ts';
import { atlas } from '../atlases.ts';
import { panelHeaderStyle } from '../textStyles.ts';

export class CompoNotifyList extends NotifyListBase {
  /**
   * The parts must not overlap: the upper one ends at 45 + 70 = 115, where the divider lies, and
   * the lower one runs from 120 to 320. Lines wrap at 200, the width of both.
   */
  protected override readonly layout: NotifyListLayout = {
    ...notifyListLayout,
    header: { x: 0, y: 15 },
    upper: { x: 30, y: 45, width: 200, height: 70, thumbX: 200 },
    lower: { x: 30, y: 120, width: 200, height: 200, thumbX: 200 },
    divider: { x: 35, y: 115, width: 190 },
    line: { ...notifyListLayout.line, fontSize: 11, wordWrapWidth: 200 },
  };
  protected readonly art: NotifyListArt = {
    ...notifyListPictures(atlas),
    header: panelHeaderStyle,
  };
}
