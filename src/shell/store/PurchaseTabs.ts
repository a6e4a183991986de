import { Container, NineSliceSprite, Text } from 'pixi.js';
import { languageText } from '../../core/texts.ts';
import { texture } from '../../net/resources/Atlases.ts';
import { toTextStyle } from '../../ui/extensions/text.ts';
import { sliceBorders } from '../../ui/sliceBorders.ts';
import type { Seller } from './sellers.ts';

const ATLAS = 'AtlasPopupBrisa';
const HEIGHT = 60;
const MARGIN = 26;
const GAP = 8;

interface Tab {
  seller: Seller;
  button: Container;
  text: Text;
  plain: Container;
  light: Container;
}

/** The ways to buy coins, side by side; they grow to the left of where the bar stands. */
export class PurchaseTabs extends Container {
  private _tabs: Tab[] = [];

  constructor(private readonly _onChange: (seller: Seller) => void) {
    super({ label: 'tabs' });
  }

  setTabs(sellers: Seller[]): void {
    for (const { button } of this._tabs) button.destroy({ children: true });
    this._tabs = sellers.map((seller) => this._makeTab(seller));
    let right = 0;
    for (const { button } of this._tabs.toReversed()) {
      button.x = right - button.width;
      right = button.x - GAP;
    }
  }

  /** Marks the open tab without notifying the owner. */
  activate(seller: Seller): void {
    for (const tab of this._tabs) {
      tab.light.visible = tab.seller === seller;
      tab.plain.visible = tab.seller !== seller;
      tab.text.alpha = tab.seller === seller ? 1 : 0.6;
    }
  }

  private _makeTab(seller: Seller): Tab {
    const name = languageText(seller.text);
    const button = this.addChild(new Container({ label: name }));
    const style = toTextStyle({ fontFamily: 'Arial', fontWeight: 'bold', fontSize: 22, fill: 0xffffff });
    const text = new Text({ text: name, style, anchor: 0.5 });
    const width = Math.max(150, text.width + 2 * MARGIN);
    const plate = (frame: string, border: number): NineSliceSprite =>
      new NineSliceSprite({ texture: texture(ATLAS, frame), ...sliceBorders(border), width, height: HEIGHT });
    const [plain, light] = [plate('bgContentInfo', 30), plate('btnColect', 38)];
    light.visible = false;
    button.addChild(plain, light, text);
    text.position.set(width / 2, HEIGHT / 2 - 2);
    button.interactButtonMode = true;
    button.pointerTap(() => this._onChange(seller));
    return { seller, button, text, plain, light };
  }
}
