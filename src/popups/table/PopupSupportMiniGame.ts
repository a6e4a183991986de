import { Container, Sprite, Text } from 'pixi.js';
import { PreLoaderConfig } from '../../core/PreLoaderConfig.ts';
import type { PopupOwner } from '../../core/ports/popups.ts';
import { messageText } from '../../core/texts.ts';
import { hasTexture, texture } from '../../net/resources/Atlases.ts';
import { toTextStyle } from '../../ui/extensions/text.ts';
import { UIScrolling } from '../../ui/kit/UIScrolling.ts';
import { UIStackContainer } from '../../ui/kit/UIStackContainer.ts';
import { GamePopupBase } from '../../ui/widgets/GamePopupBase.ts';
import { addScrollBar } from './tableScrollBar.ts';

declare module '../../core/PreLoaderConfig.ts' {
  interface PreLoaderConfig {
    /** Ways to reach the portal: the picture's name and the text. */
    phoneSupportTitle?: { name: string; number: string }[];
  }
}

const ATLAS = 'AtlasPopupBrisa';
const ROW = 92;
const THUMB = { width: 9, height: 70 };

/** How to reach the portal's people. */
export class PopupSupportMiniGame extends GamePopupBase {
  constructor(owner: PopupOwner) {
    super(550, 350, messageText('txtHeaderSupport').toUpperCase(), undefined, owner);
    this.name = 'popupSupportMiniGame';
  }

  override initContent(): void {
    const list = this.addChild(new UIScrolling({ width: this._w, height: this._h - 70 }));
    list.y = 60;
    const rows = new UIStackContainer();
    // Known sizes spare measuring every row.
    rows.widthCustom = this._w;
    rows.heightCustom = ROW;
    const contacts = (PreLoaderConfig.phoneSupportTitle ?? []).map(({ name, number }) => makeContact(name, number));
    if (contacts.length) rows.addChild(...contacts);
    list.addChildToInner(rows);
    const track = new Sprite({ texture: texture(ATLAS, 'bgscroll'), height: this._h - 80 });
    const thumb = new Sprite({ texture: texture(ATLAS, 'thump'), ...THUMB });
    addScrollBar(list, track, thumb, this._w - 25);
  }
}

function makeContact(frame: string, text: string): Container {
  const row = new Container({ label: text });
  const icon = new Sprite(texture(ATLAS, hasTexture(ATLAS, frame) ? frame : 'PhoneSupport'));
  icon.position.set(50, 10);
  const style = toTextStyle({
    fontFamily: 'Myriad Pro',
    fontSize: 32,
    fontWeight: 'bold',
    fill: 0xffffff,
    stroke: 0,
    strokeThickness: 4,
  });
  const label = new Text({ text, style, anchor: { x: 0, y: 0.5 } });
  label.position.set(icon.x + icon.width + 30, icon.y + icon.height / 2);
  const line = new Sprite({ texture: texture(ATLAS, 'lineItemSp'), x: 45, y: ROW - 8 });
  row.addChild(icon, label, line);
  return row;
}
