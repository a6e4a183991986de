import { Text } from 'pixi.js';
import type { AbstractText, CanvasTextOptions } from 'pixi.js';
import { fitWidth } from '../../../ui/extensions/text.ts';

/** Font sizes by text length. Each holds from its number of characters on. */
export type SizesByLength = Readonly<Record<number, number>>;

/** Without a matching entry the size stays as it is. */
function resize(label: AbstractText, sizes: SizesByLength): void {
  const size = Object.entries(sizes).findLast(([fromLength]) => label.text.length >= Number(fromLength))?.[1];
  if (size !== undefined && size !== label.style.fontSize) label.style.fontSize = size;
}

/** Writes a text at the size that its length asks for. */
export function writeSized(label: AbstractText, text: string, sizes: SizesByLength = {}): void {
  label.text = text;
  resize(label, sizes);
}

/** A text that takes the size for its length, whoever writes it. */
export class SizedText extends Text {
  /** A text that is still wider than this is scaled down. */
  widthLimit?: number | undefined;
  private readonly _sizes?: SizesByLength;

  constructor(options: CanvasTextOptions, sizes: SizesByLength = {}) {
    super(options);
    this._sizes = sizes;
  }

  override get text(): string {
    return super.text;
  }
  override set text(text: string | number) {
    super.text = text;
    // The base constructor writes the first text before the sizes are there.
    if (this._sizes) resize(this, this._sizes);
    if (this.widthLimit) fitWidth(this, this.widthLimit);
  }
}
