import { Sprite } from 'pixi.js';
import type { Container } from 'pixi.js';
import { expect } from 'vitest';
import { pathTo } from './benchParts.ts';

/**
 * All that can be seen on an object: texts, and things with a name, by the labels that lead there. Where atlases are
 * loaded, the names of the pictures can be told too.
 */
export function sights(node: Container, tellsPictures = false, above = ''): string[] {
  if (!node.visible || node.alpha === 0) return [];
  const { children, text } = node as Container & { text?: string };
  const path = pathTo(node, above);
  const picture = tellsPictures && node instanceof Sprite && node.texture.label;
  const look = text ?? (picture && `[${picture}]`);
  const own = look === undefined || look === false || look === '' ? path : `${path}: ${look}`;
  return [...(own === above ? [] : [own]), ...children.flatMap((child) => sights(child, tellsPictures, path))];
}

/** The second of the same kind is another sight. */
function numbered(seen: string[]): string[] {
  const counts = new Map<string, number>();
  return seen.map((sight) => {
    const count = (counts.get(sight) ?? 0) + 1;
    counts.set(sight, count);
    return count > 1 ? `${sight} (${count})` : sight;
  });
}

/** What stayed on one screen for a second, but wasn't on the other at that time. Amounts that count up differ by a frame. */
const missing = (one: string[][], other: string[][]): string[] =>
  one.flatMap((seen, second) => {
    const around = new Set(other.slice(Math.max(0, second - 1), second + 2).flat());
    return seen
      .filter((sight) => one[second + 1]?.includes(sight) && !around.has(sight))
      .map((sight) => `second ${second}: ${sight}`);
  });

/** Compares what was seen in each second of two rounds. */
export function expectSame(first: string[][], second: string[][], what = 'a round'): void {
  const [one, other] = [first.map(numbered), second.map(numbered)];
  const changes = { onlyTheFirst: missing(one, other), onlyTheSecond: missing(other, one) };
  expect(changes, `twice ${what}`).toEqual({ onlyTheFirst: [], onlyTheSecond: [] });
}
