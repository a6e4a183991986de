import { Sprite } from 'pixi.js';
import type { Container, Text, Texture } from 'pixi.js';
import { toTextStyle } from '../../ui/extensions/text.ts';
import type { TextStyleRecord } from '../../ui/extensions/text.ts';
import { centredText } from './sceneParts.ts';

export type TabLooks = Record<'active' | 'inactive', { texture: Texture; style: TextStyleRecord }>;

interface TabDescription {
  label: string;
  caption: string;
  onTap: () => void;
}

/** Two tabs side by side, of which one is active. */
export class TabPair {
  readonly left: Sprite;
  readonly right: Sprite;
  private readonly _captions = new Map<Sprite, Text>();

  constructor(
    parent: Container,
    private readonly _looks: TabLooks,
    [left, right]: [TabDescription, TabDescription],
  ) {
    this.left = parent.addChild(this._makeTab(left));
    this.right = parent.addChild(this._makeTab(right));
  }

  /** The corner of the left tab. */
  moveTo(x: number, y: number): void {
    this.left.position.set(x, y);
    this.right.position.set(x + this.left.width, y);
  }

  activate(active: Sprite): void {
    for (const [tab, caption] of this._captions) {
      const { texture, style } = this._looks[tab === active ? 'active' : 'inactive'];
      tab.texture = texture;
      caption.style = toTextStyle(style);
    }
  }

  private _makeTab({ label, caption, onTap }: TabDescription): Sprite {
    const { texture, style } = this._looks.inactive;
    const tab = new Sprite({ texture, label, eventMode: 'static', cursor: 'pointer' });
    tab.mouseclick = onTap;
    this._captions.set(tab, tab.addChild(centredText(caption, style, tab.width / 2, tab.height / 2)));
    return tab;
  }
}
