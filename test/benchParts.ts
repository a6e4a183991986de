import type { Container } from 'pixi.js';

/** A stand-in whose missing methods do nothing. */
export const silent = <T extends object>(members: Partial<T> = {}): T =>
  new Proxy(members, { get: (own, key) => (key in own ? own[key as keyof T] : () => undefined) }) as T;

export const isShown = (node: Container): boolean => node.visible && (!node.parent || isShown(node.parent));

/** Taps an object of a scene, and throws when it is hidden or takes no touches. */
export function tapIn(scene: Container, label: string): void {
  const node = scene.getChildByLabel(label, true);
  if (!node?.mouseclick || !node.interactive || !isShown(node)) throw new Error(`${label} can't be tapped`);
  node.mouseclick({ stopPropagation() {} } as never);
}
