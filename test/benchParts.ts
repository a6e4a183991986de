import type { Container } from 'pixi.js';

/** A stand-in whose missing methods do nothing. */
export const silent = <T extends object>(members: Partial<T> = {}): T =>
  new Proxy(members, { get: (own, key) => (key in own ? own[key as keyof T] : () => undefined) }) as T;

export const isShown = (node: Container): boolean => node.visible && (!node.parent || isShown(node.parent));

/** Taps an object of a scene, or its child that listens, and throws when it is hidden or takes no touches. */
export function tapIn(scene: Container, label: string): void {
  const named = scene.getChildByLabel(label, true);
  const node = named?.mouseclick ? named : named?.children.find((child) => child.mouseclick);
  if (!node?.mouseclick || !node.interactive || !isShown(node)) throw new Error(`${label} can't be tapped`);
  node.mouseclick({ stopPropagation() {} } as never);
}

/** The texts that can be read on an object, itself included. */
export function shownTexts(node: Container): string[] {
  if (!node.visible) return [];
  const { text } = node as { text?: unknown };
  return [...(typeof text === 'string' ? [text] : []), ...node.children.flatMap(shownTexts)];
}
