import { Container } from 'pixi.js';
import { label, picture, plainStyle } from './parts.ts';

/** A number of players. */
export class WaitingBadge extends Container {
  private readonly icon = this.addChild(picture('iconPlayer'));
  private readonly count = this.addChild(label('0', plainStyle(20), 0, 0, { x: 0, y: 0.5 }));

  constructor() {
    super({ label: 'players', eventMode: 'none' });
    this.setUser(0);
  }

  /** The badge stands around its origin. */
  setUser(count: number | string): void {
    this.count.text = String(count);
    const width = this.icon.width + 6 + this.count.width;
    this.icon.x = (this.icon.width - width) / 2;
    this.count.x = this.icon.width + 6 - width / 2;
  }
}
