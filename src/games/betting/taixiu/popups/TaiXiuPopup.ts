import { AppInfo } from '../../../../core/AppInfo.ts';
import type { PopupOwner } from '../../../../core/ports/popups.ts';
import { messageText } from '../../../../core/texts.ts';
import { fitWidth, outline } from '../../../../ui/extensions/text.ts';
import { Anchor, makeText } from '../../framework/makeText.ts';
import { RoomPopup } from '../../framework/popups/RoomPopup.ts';
import { RowList } from '../../framework/popups/RowList.ts';
import type { RowListLook } from '../../framework/popups/RowList.ts';
import { POPUP_ATLAS, popupPicture } from '../game.ts';
import { GOLD_GRADIENT, tahomaBold } from '../styles.ts';

export interface TaiXiuPopupLook {
  name: string;
  background: string;
  /** `key` names the text; `dx` moves it from the background's middle. */
  title: { key: string; fontSize: number; dx: number; y: number };
  closeX: number;
}

const TITLE_MARGIN = 60;
const THUMB = { width: 12, height: 70 };

/** A popup of this room: as large as its picture, in the middle of the stage, under a golden title. */
export abstract class TaiXiuPopup extends RoomPopup {
  constructor(
    private readonly _own: TaiXiuPopupLook,
    owner: PopupOwner,
  ) {
    const { background, title } = _own;
    const { width, height } = popupPicture(background);
    const top = (AppInfo.appRealHeight - height) / 2;
    super({ atlas: POPUP_ATLAS, background, width, height, top, title: messageText(title.key) }, owner);
    this.label = _own.name;
  }

  override initBackGround(): void {
    super.initBackGround();
    this.btnClose!.x = this._own.closeX;
  }

  override initHeader(): void {
    const { fontSize, dx, y } = this._own.title;
    const style = { ...tahomaBold(fontSize, GOLD_GRADIENT), ...outline(0x3a1400, 4) };
    this.txtHeader = this.addChild(makeText(this.look.title, style, this.look.width / 2 + dx, y, Anchor.TOP));
    fitWidth(this.txtHeader, this.look.width - 2 * TITLE_MARGIN);
  }

  /** `barX` counts from the list's left edge. */
  protected addList(look: Omit<RowListLook, 'atlas'>, x: number, y: number, barX: number): RowList {
    const list = this.addChild(new RowList({ ...look, atlas: POPUP_ATLAS }));
    list.position.set(x, y);
    list.scrollBar.x = barX;
    Object.assign(list.scrollBar.thumb, THUMB);
    return list;
  }
}
