import { Sprite } from 'pixi.js';
import type { Text } from 'pixi.js';
import { GamePopupBase } from '../../../../ui/widgets/GamePopupBase.ts';
import { Anchor, makeText } from '../../framework/makeText.ts';
import { buttonPicture, popupPicture } from '../game.ts';
import { GOLD_STOPS, HALO, TAHOMA } from '../looks.ts';

export const CLOSE = { width: 60, height: 62 };

const GOLD = { fill: ['#ffed73', '#eacf47', '#f5ec93'], fillGradientStops: GOLD_STOPS };
const TITLE_STYLE = { ...TAHOMA, ...HALO, ...GOLD, fontSize: 40, stroke: '#a85603', strokeThickness: 4, padding: 30 };

/** A popup on a picture, with the room's close button and title. */
export abstract class DoanSoPopupBase extends GamePopupBase {
  protected addPicture(frame: string): Sprite {
    return (this.bgPopup = this.addChild(new Sprite({ texture: popupPicture(frame), eventMode: 'static' })));
  }

  protected addClose(x: number, y: number): void {
    const close = new Sprite({ texture: buttonPicture('btnClose_Up'), label: 'btnClose', x, y, ...CLOSE });
    close.interactButtonMode = true;
    close.mouseclick = (event) => this.btnCloseClick(event);
    this.btnClose = this.addChild(close);
  }

  /** `y` counts from the top of the picture. */
  protected addTitle(y: number): Text {
    const { width, y: top } = this.bgPopup!;
    return (this.txtHeader = this.addChild(
      makeText(this.headerName ?? '', TITLE_STYLE, width / 2, top + y, Anchor.TOP),
    ));
  }
}
