import { gsap } from 'gsap';
import { Container, Sprite } from 'pixi.js';
import { texture } from '../../../../../net/resources/Atlases.ts';
import { NumberUtils } from '../../../../../core/utilities/NumberUtils.ts';
import { Track } from '../../../../../rules/fish/paths.ts';
import { MovieClip } from '../../../../../ui/extensions/MovieClip.ts';
import type { Boss } from '../Boss.ts';
import { randomShake, SHAKE_SECONDS } from './randomShake.ts';

const LIGHTS = [
  { frame: 'Item2Efect', x: 0, y: 360, scale: 1.3 },
  { frame: 'Item3Efect', x: 0, y: 410, scale: 1 },
  { frame: 'Item4Efect', x: 0, y: 290, scale: 1 },
  { frame: 'Item5Efect', x: 800, y: 0, scale: 1 },
  { frame: 'Item6Efect', x: 0, y: 170, scale: 1 },
  { frame: 'Item7Efect', x: 0, y: 320, scale: 1.25 },
];
const SPARKLES = 50;
const RAINBOW = { x: -80, y: 120, scale: 1.5 };

/** Behind the fish: a rainbow, coloured lights, sparkles and a large clef while a mermaid sings. */
export class MermaidBackgroundEffect extends Container {
  constructor(private readonly _boss: Boss) {
    super({ eventMode: 'none', label: 'mermaidBackground' });
  }

  show(): void {
    this._boss.room.layerFish.addChildAt(this, 0);
    const rainbow = this._makeRainbow();
    this.addChild(...LIGHTS.map((light) => this._makeLight(light)), rainbow);
    for (let i = 0; i < SPARKLES; i++) this.addChild(this._makeSparkle());
    this.addChild(this._makeClef(rainbow.y + rainbow.height / 2));
    gsap.fromTo(this, { alpha: 0 }, { alpha: 1, duration: 2 });
  }

  private _makeLight({ frame, x, y, scale }: (typeof LIGHTS)[number]): Sprite {
    const light = new Sprite({ texture: texture(this._boss.record.atlas, frame), x, y, scale, alpha: 0 });
    const [duration, delay] = [1 + 2 * Math.random(), 1 + 2 * Math.random()];
    gsap.to(light, { alpha: 1, duration, delay, repeat: -1, yoyo: true });
    return light;
  }

  private _makeRainbow(): MovieClip {
    return new MovieClip(this._boss.frames('BGRainbow'), { ...RAINBOW, animationSpeed: 0.1, autoPlay: true });
  }

  private _makeClef(y: number): MovieClip {
    const clef = new MovieClip(this._boss.frames('Treble'), { y, anchor: 0.5, animationSpeed: 0.05, autoPlay: true });
    clef.x = clef.width;
    gsap.fromTo(clef, { alpha: 0 }, { alpha: 1, duration: 0.5, repeat: 5 });
    const loop = new Track().through(randomShake(clef.position));
    const place = { x: 0, y: 0, rotation: 0 };
    const onUpdate = (): void => {
      loop.at(shake.progress(), place);
      clef.position.copyFrom(place);
    };
    const shake = gsap.to(clef, { duration: SHAKE_SECONDS, repeat: -1, onUpdate });
    return clef;
  }

  private _makeSparkle(): Sprite {
    const sparkle = new Sprite({ texture: this._boss.frames('LightEffectMermaid')[0]!, anchor: 0.5 });
    sparkle.scale.set(0.1 * NumberUtils.randRange(1, 10));
    const jump = (): void => {
      sparkle.position.set(NumberUtils.randRange(50, 1280), NumberUtils.randRange(200, 400));
    };
    jump();
    gsap.to(sparkle, { alpha: 0, duration: NumberUtils.randRange(1, 4), repeat: -1, onRepeat: jump });
    return sparkle;
  }
}
