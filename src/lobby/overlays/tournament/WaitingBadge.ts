import { Container } from 'pixi.js';
import { label, picture, plainStyle } from './parts.ts';

/** A number of players. */
export class WaitingBadge extends Container {
  private readonly _icon = this.addChild(picture('iconPlayer'));
  private readonly _count = this.addChild(label('0', plainStyle(20), 0, 0, { x: 0, y: 0.5 }));

  constructor() {
    super({ label: 'players', eventMode: 'none' });
    this.setUser(0);
  }

  /** The badge stands around its origin. */
  setUser(count: number | string): void {
    this._count.text = String(count);
    const width = this._icon.width + 6 + this._count.width;
    this._icon.x = (this._icon.width - width) / 2;
    this._count.x = this._icon.width + 6 - width / 2;
  }
}
