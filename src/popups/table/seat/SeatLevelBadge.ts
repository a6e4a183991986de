import { Sprite, Text } from 'pixi.js';
import type { Texture } from 'pixi.js';
import { textures } from '../../../net/resources/Atlases.ts';
import { fitFontSize, toTextStyle } from '../../../ui/extensions/text.ts';
import { SingleUseCompo } from '../../../ui/widgets/SingleUseCompo.ts';

/** The highest level of each badge, with its place in the list of pictures. */
const BANDS = [
  [5, 3],
  [15, 2],
  [25, 1],
  [55, 0],
  [Infinity, 4],
] as const;

/** The badge of a level; nothing below 0. */
export function levelPicture(level: number): Texture | undefined {
  const band = level >= 0 ? BANDS.find(([highest]) => level <= highest) : undefined;
  return band && textures('AtlasCompoUserWait', 'Level')[band[1]];
}

const FONT_SIZE = 15;
const ICON_WIDTH = 42;

export class SeatLevelBadge extends SingleUseCompo {
  private _level = 1;
  private readonly _icon = this.addChild(new Sprite({ x: -7, y: -6 }));
  private readonly _text = this.addChild(
    new Text({
      anchor: 0.5,
      x: 14,
      y: 6,
      style: toTextStyle({ fontFamily: 'Arial', fontSize: FONT_SIZE, fontWeight: 'bold' }),
    }),
  );

  constructor(_owner?: unknown) {
    super();
    this._text.style.fill = '#f6ff00';
    this.level = 1;
  }

  get level(): number {
    return this._level;
  }
  set level(level: number) {
    this._level = level;
    this._icon.texture = levelPicture(level) ?? this._icon.texture;
    this._text.text = `lv. ${level}`;
    this._text.style.fontSize = FONT_SIZE;
    fitFontSize(this._text, (this._icon.width || ICON_WIDTH) - 8);
  }
}
