import { AbstractText } from 'pixi.js';
import type { Container, Sprite, Texture } from 'pixi.js';
import { SCREEN } from './BenchScreen.ts';

/** Texts whose middles are that close stand in one line. */
const LINE = 14;

interface Word {
  text: string;
  x: number;
  y: number;
}

/** A frame's name, or the address of a picture that was loaded alone. */
function nameOf({ label, source }: Texture): string {
  return label ?? (source?.resource as { src?: string } | undefined)?.src?.replace(/^.*\//, '') ?? '';
}

/**
 * What a person reads on an object: line by line, and from left to right. With `pictures`, also the names of those
 * pictures that tell something, such as which of several is lit.
 */
export function readLines(node: Container, pictures?: RegExp): string[] {
  const words: Word[] = [];
  const visit = (part: Container): void => {
    if (!part.visible || part.alpha === 0) return;
    const { texture } = part as Sprite;
    const picture = texture ? nameOf(texture) : '';
    const text = part instanceof AbstractText ? part.text : pictures?.test(picture) ? `[${picture}]` : '';
    if (text) {
      const { x, y, width, height } = part.getBounds();
      const middle = { x: x + width / 2, y: y + height / 2 };
      if (SCREEN.contains(middle.x, middle.y)) words.push({ text, ...middle });
    }
    part.children.forEach(visit);
  };
  visit(node);
  const lines: Word[][] = [];
  for (const word of words.toSorted((a, b) => a.y - b.y)) {
    const line = lines.at(-1);
    if (line && word.y - line[0]!.y < LINE) line.push(word);
    else lines.push([word]);
  }
  return lines.map((line) =>
    line
      .toSorted((a, b) => a.x - b.x)
      .map(({ text }) => text)
      .join(' '),
  );
}
