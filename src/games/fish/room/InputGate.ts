import type { Container } from 'pixi.js';

/** Blocks input to the whole app while any holder requests it. */
export class InputGate {
  private readonly _owners = new Set<object>();

  constructor(private readonly _root: Pick<Container, 'interactiveChildren'>) {}

  get isClosed(): boolean {
    return this._owners.size > 0;
  }

  hold(owner: object): void {
    this._owners.add(owner);
    this._root.interactiveChildren = false;
  }

  release(owner: object): void {
    this._owners.delete(owner);
    this._root.interactiveChildren = !this.isClosed;
  }

  dispose(): void {
    this._owners.clear();
    this._root.interactiveChildren = true;
  }
}
