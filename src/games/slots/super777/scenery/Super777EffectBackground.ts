import { gsap } from 'gsap';
import { Container, Sprite } from 'pixi.js';
import { NumberUtils } from '../../../../core/utilities/NumberUtils.ts';
import { texture } from '../../../../net/resources/Atlases.ts';
import type { MovieClip } from '../../../../ui/extensions/MovieClip.ts';
import { makeShade } from '../../framework/shade.ts';
import { SlotCompo } from '../../framework/SlotCompo.ts';
import { atlas } from '../atlases.ts';
import { CENTRE } from '../looks.ts';
import { NAMEITEM, Super777BackgroundAnimation } from './Super777BackgroundAnimation.ts';

const SHIP = { top: 430, scale: 1.265, tilt: Math.PI / 90, seconds: 4 };
const CLOUDS = { scale: { x: 2, y: 1.5 }, overlap: 2, endX: -1818, seconds: 60 };
const BIRD = { endX: 1500, lowestY: 200, seconds: [0, 60], pause: [5, 20] } as const;

/** The scenery behind the reels. In free spins the sky is dark, and ropes and waves move. */
export class Super777EffectBackground extends SlotCompo {
  readonly overlayFree = makeShade();
  private _ropesAndWaves: MovieClip[] = [];

  protected build(): void {
    this.eventMode = 'none';
    const waves = [
      new Super777BackgroundAnimation(NAMEITEM.song, 0.2, { x: 0, y: 270, scale: 1.25 }),
      new Super777BackgroundAnimation(NAMEITEM.song, 0.2, { x: 1070, y: 270, scale: 1.35 }),
    ];
    const ropes = [
      new Super777BackgroundAnimation(NAMEITEM.dayThung, 0.15, { x: -90, y: -30 }),
      new Super777BackgroundAnimation(NAMEITEM.dayThung, 0.2, { x: 1400, y: -20, scale: { x: -1, y: 1 } }),
    ];
    this._ropesAndWaves = [...ropes, ...waves];
    this.overlayFree.visible = false;
    this.addChild(...waves, this._makeClouds(), this._makeBird(), this.overlayFree, ...ropes, this._makeShip());
  }

  playEffectBackground(): void {
    this.overlayFree.visible = true;
    for (const clip of this._ropesAndWaves) clip.gotoAndPlay(0);
  }

  stopEffectBackground(): void {
    this.overlayFree.visible = false;
    for (const clip of this._ropesAndWaves) clip.gotoAndStop(0);
  }

  private _makeClouds(): Container {
    const look = { texture: texture(atlas.scenery, 'may'), scale: CLOUDS.scale };
    const first = new Sprite(look);
    const clouds = new Container({ children: [first, new Sprite({ ...look, x: first.width - CLOUDS.overlap })] });
    gsap.to(clouds, { x: CLOUDS.endX, duration: CLOUDS.seconds, ease: 'none', repeat: -1 });
    return clouds;
  }

  private _makeBird(): MovieClip {
    const bird = new Super777BackgroundAnimation(NAMEITEM.bird, 0.2);
    const onRepeat = (): void => {
      const size = Math.random();
      bird.scale.set(-size, size);
      bird.y = NumberUtils.randRange(0, BIRD.lowestY);
    };
    onRepeat();
    bird.play();
    const [duration, repeatDelay] = [NumberUtils.randRange(...BIRD.seconds), NumberUtils.randRange(...BIRD.pause)];
    gsap.to(bird, { x: BIRD.endX, duration, repeatDelay, ease: 'none', repeat: -1, onRepeat });
    return bird;
  }

  private _makeShip(): Sprite {
    const ship = new Sprite({ texture: texture(atlas.scenery, 'thuyen'), anchor: 0.5, scale: SHIP.scale });
    ship.position.set(CENTRE.x, SHIP.top + ship.height / 2);
    const rock = { rotation: SHIP.tilt, duration: SHIP.seconds, ease: 'power1.inOut', yoyo: true, repeat: -1 };
    gsap.fromTo(ship, { rotation: -SHIP.tilt }, rock);
    return ship;
  }
}
