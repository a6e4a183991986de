import { Sprite } from 'pixi.js';
import { PreLoaderConfig } from '../../core/PreLoaderConfig.ts';
import type { PopupOwner } from '../../core/ports/popups.ts';
import { messageText } from '../../core/texts.ts';
import { texture } from '../../net/resources/Atlases.ts';
import { UIScrolling } from '../../ui/kit/UIScrolling.ts';
import { UIStackContainer } from '../../ui/kit/UIStackContainer.ts';
import { GamePopupBase } from '../../ui/widgets/GamePopupBase.ts';
import { SupportTextItem } from './SupportTextItem.ts';
import { addScrollBar } from './addScrollBar.ts';

declare module '../../core/PreLoaderConfig.ts' {
  interface PreLoaderConfig {
    /** Ways to reach the portal: the picture's name and the text. */
    phoneSupportTitle?: { name: string; number: string }[];
  }
}

const ATLAS = 'AtlasPopupBrisa';
const GAP = 20;
const LIST_Y = 70;
/** Free room over the first contact. */
const TOP = 30;
const THUMB = { width: 9, height: 70 };

/** The portal's support contacts. */
export class PopupSupportMiniGame extends GamePopupBase {
  constructor(owner: PopupOwner) {
    super(550, 350, messageText('txtHeaderSupport'), undefined, owner);
    this.name = 'popupSupportMiniGame';
  }

  override initContent(): void {
    const list = this.addChild(new UIScrolling({ width: this._w, height: this._h - LIST_Y - 10 }));
    list.y = LIST_Y;
    const rows = new UIStackContainer();
    rows.y = TOP;
    rows.space = GAP;
    const contacts = (PreLoaderConfig.phoneSupportTitle ?? []).map(
      ({ name, number }) => new SupportTextItem(name, number),
    );
    if (contacts.length) rows.addChild(...contacts);
    rows.updatePositionChild();
    list.addChildToInner(rows);
    const track = new Sprite({ texture: texture(ATLAS, 'bgscroll'), height: this._h - LIST_Y - 10 });
    const thumb = new Sprite({ texture: texture(ATLAS, 'thump'), ...THUMB });
    if (list.roomLeft('y') < 0) addScrollBar(list, track, thumb, this._w - 25);
  }
}
