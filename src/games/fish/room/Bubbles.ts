import { Container, Sprite } from 'pixi.js';
import { AppInfo } from '../../../core/AppInfo.ts';
import { EnterFrameInfo } from '../../../core/frames.ts';
import { texture } from '../../../net/resources/Atlases.ts';

const COUNT = 26;

interface Rise {
  sprite: Sprite;
  x: number;
  speed: number;
  sway: number;
  phase: number;
}

/** Air that rises from the ground without end. */
export class Bubbles extends Container {
  private readonly _bubbles: Rise[] = [];

  start(): void {
    for (let i = 0; i < COUNT; i++) {
      const size = 0.15 + Math.random() ** 3 * 0.75;
      const sprite = this.addChild(new Sprite({ texture: texture('AtlasBackgroundBanCa', 'bubble'), anchor: 0.5 }));
      sprite.scale.set(size);
      sprite.alpha = 0.35 + Math.random() * 0.4;
      sprite.position.y = Math.random() * AppInfo.appRealHeight;
      this._bubbles.push({
        sprite,
        x: (0.06 + Math.random() * 0.88) * AppInfo.appRealWidth,
        speed: 0.03 + size * 0.07,
        sway: 4 + Math.random() * 14,
        phase: Math.random() * 6,
      });
    }
    EnterFrameInfo.addEventEnterFrame(this._onFrame);
  }

  stop(): void {
    EnterFrameInfo.removeEventEnterFrame(this._onFrame);
  }

  private readonly _onFrame = (): void => {
    const elapsed = Math.min(EnterFrameInfo.elapsedMS, 100);
    for (const { sprite, x, speed, sway, phase } of this._bubbles) {
      let y = sprite.position.y - speed * elapsed;
      if (y < -40) y = AppInfo.appRealHeight + 40;
      sprite.position.set(x + Math.sin(y / 60 + phase) * sway, y);
    }
  };
}
