import { Container, NineSliceSprite, Text } from 'pixi.js';
import { texture } from '../../net/resources/Atlases.ts';
import { toTextStyle } from '../../ui/extensions/text.ts';
import { sliceBorders } from '../../ui/sliceBorders.ts';

const ATLAS = 'AtlasPopupBrisa';
const HEIGHT = 60;
const MARGIN = 26;
const GAP = 8;

interface Tab {
  name: string;
  button: Container;
  text: Text;
  plain: Container;
  light: Container;
}

/** The ways to buy coins, side by side; they grow to the left of where the bar stands. */
export class PurchaseTabs extends Container {
  private _tabs: Tab[] = [];

  constructor(private readonly _onChange: (name: string) => void) {
    super({ label: 'tabs' });
  }

  setTabs(names: string[]): void {
    for (const { button } of this._tabs) button.destroy({ children: true });
    this._tabs = names.map((name) => this._makeTab(name));
    let right = 0;
    for (const { button } of this._tabs.toReversed()) {
      button.x = right - button.width;
      right = button.x - GAP;
    }
  }

  /** Marks the open tab without notifying the owner. */
  activate(name: string): void {
    for (const tab of this._tabs) {
      tab.light.visible = tab.name === name;
      tab.plain.visible = tab.name !== name;
      tab.text.alpha = tab.name === name ? 1 : 0.6;
    }
  }

  private _makeTab(name: string): Tab {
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
    button.pointerTap(() => this._onChange(name));
    return { name, button, text, plain, light };
  }
}
