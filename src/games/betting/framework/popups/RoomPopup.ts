import { Sprite } from 'pixi.js';
import { AppInfo } from '../../../../core/AppInfo.ts';
import type { PopupOwner } from '../../../../core/ports/popups.ts';
import { texture } from '../../../../net/resources/Atlases.ts';
import { fitWidth } from '../../../../ui/extensions/text.ts';
import { GamePopupBase } from '../../../../ui/widgets/GamePopupBase.ts';
import { Anchor, makeText } from '../makeText.ts';

export interface RoomPopupLook {
  /** Holds the background, `btnClose`, `scrollBG` and `scrollThumb`. */
  atlas: string;
  background: string;
  width: number;
  height: number;
  title: string;
  /** The popup's y on the stage. */
  top: number;
}

const CLOSE = { width: 60, height: 62, left: 10, up: 12 };
const TITLE = { y: 5, height: 62, margin: 60 };

/** A popup of a room on a picture of its own in place of the drawn frame. */
export abstract class RoomPopup extends GamePopupBase {
  constructor(
    protected readonly look: RoomPopupLook,
    owner: PopupOwner,
  ) {
    super(look.width, look.height, undefined, undefined, owner);
    this.updateSize(look.width, look.height);
  }

  override initBackGround(): void {
    const { atlas, background, width, height } = this.look;
    this.bgPopup = this.addChild(new Sprite({ texture: texture(atlas, background), width, height }));
    this.bgPopup.eventMode = 'static';
    const close = this.addChild(new Sprite({ texture: texture(atlas, 'btnClose'), label: 'btnClose' }));
    close.setSize(CLOSE.width, CLOSE.height);
    close.position.set(width - CLOSE.width / 2 - CLOSE.left, -CLOSE.height / 2 - CLOSE.up);
    close.interactButtonMode = true;
    close.mouseclick = (event) => this.btnCloseClick(event);
    this.btnClose = close;
  }

  override initHeader(): void {
    const { title, width } = this.look;
    const style = { fontSize: 34, fontWeight: 'bold', fill: 0xffe9a8, stroke: 0x3a1400, strokeThickness: 4 } as const;
    const text = makeText(title, { ...style, lineJoin: 'round' }, width / 2, TITLE.y + TITLE.height / 2, Anchor.CENTRE);
    fitWidth(text, width - 2 * TITLE.margin);
    this.txtHeader = this.addChild(text);
  }

  override show(...args: unknown[]): void {
    super.show(...args);
    this.position.set((AppInfo.appRealWidth - this._w) / 2, this.look.top);
  }
}
