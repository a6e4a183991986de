/*
 * Gives the shared notice list this game's pictures and title style, and has it fold after the
 * start.
 */
import { texture } from '../../../../net/resources/Atlases.ts';
import { NotifyListBase } from '../../framework/notices/NotifyListBase.ts';
import type { NotifyListArt } from '../../framework/notices/NotifyListBase.ts';
import { atlas } from '../atlases.ts';
import { panelTitleStyle } from '../textStyles.ts';

export class CompoNotifyList extends NotifyListBase {
  protected readonly art: NotifyListArt = {
    background: texture(atlas.background, 'BackGroundNotify'),
    thumb: texture(atlas.background, 'Thumb'),
    tab: texture(atlas.button, 'BtnOpenNotifyUp'),
    header: panelTitleStyle,
  };

  /** It stands on half of the lines' numbers. */
  protected override build(): void {
    // The base builds first, because the list's parts have to exist before folding is asked for.
    super.build();
    this.foldAfterStart();
  }
}
