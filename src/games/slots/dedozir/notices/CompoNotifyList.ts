import { texture } from '../../../../net/resources/Atlases.ts';
import { NotifyListBase, notifyListLayout } from '../../framework/notices/NotifyListBase.ts';
import type { NotifyListArt, NotifyListLayout } from '../../framework/notices/NotifyListBase.ts';
import { atlas } from '../atlases.ts';
import { panelHeaderStyle } from '../textStyles.ts';

export class CompoNotifyList extends NotifyListBase {
  protected override readonly layout: NotifyListLayout = {
    ...notifyListLayout,
    header: { x: 0, y: 8 },
    lower: { x: 30, y: 118, width: 155, height: 150 },
    tab: { x: 5, y: 75 },
  };
  protected readonly art: NotifyListArt = {
    background: texture(atlas.notify, 'BGNotify'),
    thumb: texture(atlas.notify, 'thumb'),
    tab: texture(atlas.notify, 'BtnNotifyUp'),
    header: panelHeaderStyle(),
  };
}
