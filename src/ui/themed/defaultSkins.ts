import { Container } from 'pixi.js';
import { Graphics } from '../extensions/Graphics.ts';
import type { Theme } from './Theme.ts';

interface BoxLook {
  fill: number;
  line: number;
  radius?: number;
  alpha?: number;
  /** Draws what lies on the box, such as a tick. */
  mark?: (box: Graphics, width: number, height: number) => void;
}

/** A drawn box that is drawn anew at each size, so that its corners stay round. */
class BoxSkin extends Container {
  private readonly _box = this.addChild(new Graphics());

  constructor(
    private readonly _look: BoxLook,
    private _boxWidth: number,
    private _boxHeight: number,
  ) {
    super();
    this._draw();
  }

  override get width(): number {
    return this._boxWidth;
  }
  override set width(value: number) {
    this.setSize(value, this._boxHeight);
  }
  override get height(): number {
    return this._boxHeight;
  }
  override set height(value: number) {
    this.setSize(this._boxWidth, value);
  }

  override setSize(value: number | { width: number; height?: number }, height?: number): void {
    const size = typeof value === 'number' ? { width: value, height: height ?? value } : value;
    this._boxWidth = size.width;
    this._boxHeight = size.height ?? size.width;
    this._draw();
  }

  private _draw(): void {
    const { fill, line, alpha, radius = 8, mark } = this._look;
    const round = Math.min(radius, this._boxWidth / 2, this._boxHeight / 2);
    this._box.clear().roundRect(0, 0, this._boxWidth, this._boxHeight, round).paint(fill, alpha, 2, line, alpha);
    mark?.(this._box, this._boxWidth, this._boxHeight);
  }
}

const VIOLET = 0x5d2783;
const BRIGHT = 0x8a45bd;
const DARK = 0x2b0b42;
const GOLD = 0xffd34d;

const tick: BoxLook['mark'] = (box, width, height) =>
  box
    .moveTo(width * 0.22, height * 0.52)
    .lineTo(width * 0.43, height * 0.74)
    .lineTo(width * 0.8, height * 0.26)
    .stroke({ width: Math.max(2, width / 7), color: GOLD, cap: 'round', join: 'round' });

const dot: BoxLook['mark'] = (box, width, height) => box.circle(width / 2, height / 2, width / 4).fill({ color: GOLD });

/** Looks of every control for which no art is given. */
export function addDefaultSkins(theme: Theme): void {
  const box = (skinName: string, state: string, width: number, height: number, look: BoxLook) =>
    theme.setSkin(skinName, state, () => new BoxSkin(look, width, height));

  box('button', 'up', 140, 44, { fill: VIOLET, line: GOLD, radius: 14 });
  box('button', 'hover', 140, 44, { fill: BRIGHT, line: GOLD, radius: 14 });
  box('button', 'down', 140, 44, { fill: DARK, line: GOLD, radius: 14 });
  box('button', 'disable', 140, 44, { fill: 0x55505c, line: 0x8c8794, radius: 14 });

  for (const [state, fill] of Object.entries({ up: DARK, hover: VIOLET, down: VIOLET })) {
    for (const [prefix, checked] of [
      ['', false],
      ['selected_', true],
    ] as const) {
      box('check_box', prefix + state, 22, 22, { fill, line: BRIGHT, radius: 5, mark: checked ? tick : undefined });
      box('radio_button', prefix + state, 22, 22, { fill, line: BRIGHT, radius: 11, mark: checked ? dot : undefined });
      box('toggle_button', prefix + state, 140, 44, { fill: checked ? BRIGHT : fill, line: GOLD, radius: 14 });
    }
  }

  for (const [lies, width, height] of [
    ['horizontal', 60, 10],
    ['vertical', 10, 60],
  ] as const) {
    box('scroll_bar', `${lies}_track`, width, height, { fill: DARK, line: DARK, radius: 5, alpha: 0.6 });
    box('scroll_bar', `${lies}_up`, width, height, { fill: BRIGHT, line: BRIGHT, radius: 5 });
    box('scroll_bar', `${lies}_hover`, width, height, { fill: GOLD, line: GOLD, radius: 5 });
    box('scroll_bar', `${lies}_down`, width, height, { fill: GOLD, line: GOLD, radius: 5 });
  }

  box('text_input', 'background', 200, 32, { fill: DARK, line: BRIGHT, radius: 8 });
}
