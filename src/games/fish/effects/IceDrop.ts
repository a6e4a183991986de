import { gsap } from 'gsap';
import { Container, Sprite } from 'pixi.js';
import { texture } from '../../../net/resources/Atlases.ts';
import { SkeletonView } from '../../../net/resources/SkeletonView.ts';

const HEIGHT = 300;

/** An icicle that falls and breaks, again and again. */
export class IceDrop extends Container {
  private readonly _ice = this.addChild(
    new Sprite({ texture: texture('AtlasEffectsInGame', 'IceDrop'), anchor: { x: 0.5, y: 1 }, visible: false }),
  );
  private readonly _shatter = this.addChild(new SkeletonView('AtlasExplodeFrozenBones'));
  private _fall?: gsap.core.Timeline;

  constructor() {
    super();
    this._rest();
  }

  /** Onto this point. `onDone` comes when the last piece has gone. */
  play(x: number, y: number, onDone: () => void): void {
    const { _ice: ice } = this;
    ice.position.set(x, y - HEIGHT);
    this._fall = gsap
      .timeline()
      .set(ice, { visible: true }, Math.random() * 1.5)
      .to(ice.position, { y, duration: 0.3, ease: 'none' })
      .call(() => {
        ice.visible = false;
        this._break(x, y - 20, onDone);
      });
  }

  override destroy(): void {
    this._fall?.kill();
    super.destroy({ children: true });
  }

  private _break(x: number, y: number, onDone: () => void): void {
    this._shatter.position.set(x, y);
    this._shatter.visible = true;
    this._shatter.play('animation', {
      onEnd: () => {
        this._rest();
        onDone();
      },
    });
  }

  private _rest(): void {
    this._shatter.visible = false;
    this._shatter.paused = true;
  }
}
