import { gsap } from 'gsap';
import { Container, Graphics, Sprite, Text, Texture } from 'pixi.js';
import { ParticleView } from '../src/ui/particles/ParticleView.ts';

type Kind = 'boolean' | 'any';

/** What the scene graph itself keeps in its objects. */
const engineFields = new Set([new Container(), new Sprite(), new Graphics(), new Text()].flatMap(Object.keys));
/** Stores of used objects, what only moves pictures, and what a reel happens to show. */
const PASSING =
  /^_?(pool|free|isSent|runs|running|playing|emitter|drum|scroll|playedAt|localBounds|effectFireWork|value(Holder|Text))/i;

/**
 * All fields of a game by their paths, and whether each is set: true, not 0 and not empty. Objects of the screen also
 * tell whether they are shown.
 */
export function fieldsIn(game: object, kind: Kind = 'any'): Map<string, boolean> {
  const found = new Map<string, boolean>();
  const seen = new Set<unknown>();
  /** What isn't on the screen yet, or not any more, has no parent. */
  const isShown = (node: Container): boolean =>
    node === game || (node.visible && node.parent !== null && isShown(node.parent));
  const add = (path: string, value: unknown): void => {
    if (kind === 'any' || typeof value === 'boolean') found.set(path, Boolean(value));
  };
  const visit = (value: unknown, path: string): void => {
    if (typeof value === 'function' || value instanceof gsap.core.Animation || seen.has(value)) return;
    // They know all others of their file, also those of earlier tests.
    if (value instanceof Texture) return;
    if (typeof value !== 'object' || value === null) return add(path, value);
    seen.add(value);
    if (value instanceof Container && !(value instanceof ParticleView)) found.set(`${path}.isShown`, isShown(value));
    if (Array.isArray(value)) add(path, value.length);
    for (const [key, own] of Object.entries(value)) {
      const isEngines = value instanceof Container && engineFields.has(key);
      if (!isEngines && !PASSING.test(key)) visit(own, path ? `${path}.${key}` : key);
    }
  };
  visit(game, '');
  return found;
}

/** The fields that are set at one of two moments only, without those of objects that are made late. */
export const changedFields = (before: Map<string, boolean>, after: Map<string, boolean>): string[] =>
  [...before].filter(([path, isSet]) => after.has(path) && after.get(path) !== isSet).map(([path]) => path);
