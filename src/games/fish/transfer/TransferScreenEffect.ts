/*
 * Moves a new sea floor in from the right behind an animated wave front. The floor, the front and
 * any waves of its own are children of this effect, so one tween of its position carries them all.
 * When the floor has arrived, the front alone runs out to the left. Only then is the real
 * background changed and the owner told, and the owner may dispose of the effect in that call.
 */
import { gsap } from 'gsap';
import { Container } from 'pixi.js';
import { AppInfo } from '../../../core/AppInfo.ts';
import { PreLoaderConfig } from '../../../core/PreLoaderConfig.ts';
import { textures } from '../../../net/resources/Atlases.ts';
import { MovieClip } from '../../../ui/extensions/MovieClip.ts';
import { RoomEffect } from '../effects/RoomEffect.ts';
import type { BanCa } from '../room/BanCa.ts';
import { makeWaves } from '../room/FishRoomBackground.ts';

declare module '../../../core/PreLoaderConfig.ts' {
  interface PreLoaderConfig {
    /** Seconds in which the wave crosses the stage. */
    TimeWaveMove?: number;
  }
}

const SECONDS = 3.5;
/** The wave's front reaches over the edge of the new floor. */
const FRONT = -20;
/**
 * Divides the crossing time: by default the front leaves in 3.5 / 3.5 = 1 second.
 */
const FRONT_LEAVES = 3.5;

/** A wave from the right that brings another sea floor. Each sweep is a wave of its own. */
export class TransferScreenEffect extends RoomEffect {
  private readonly _waveMovie = new MovieClip(textures('AtlasEffectsInGame', 'Wave'));

  constructor(
    room: BanCa,
    private readonly _onPassed: () => void,
  ) {
    super(room);
    this.name = 'transferScreen';
  }

  /** One sweep across the stage. */
  playEffectStart(): void {
    const { soundController, displayController } = this.room;
    const background = displayController.compoBackground;
    const floor = this.addChild(new Container());
    const id = background.randomBackgroundId();
    background.setBackground(id, floor);
    this._waveMovie.position.x = FRONT;
    this._waveMovie.animationSpeed = 0.1;
    this._waveMovie.play();
    this.addChild(this._waveMovie);
    const { hasWaves } = background;
    if (hasWaves) {
      this.addChild(makeWaves(1 / 6));
      background.showWaves(false);
    }
    // Starts one full stage width to the right, so x = 0 means that the new floor has arrived.
    this.position.x = AppInfo.appRealWidth;
    soundController.playWaveSound();

    // A setting of 0 also falls back to the default.
    const seconds = PreLoaderConfig.TimeWaveMove || SECONDS;
    gsap.to(this.position, { x: 0, duration: seconds, ease: 'none' });
    // The delay equals the crossing time, so the front starts to leave when the floor stands
    // still. By default the whole sweep takes 4.5 seconds.
    gsap.to(this._waveMovie.position, {
      x: -this._waveMovie.width,
      duration: seconds / FRONT_LEAVES,
      delay: seconds,
      ease: 'power1.out',
      onComplete: () => {
        // The same floor goes into the real background before _onPassed runs. Otherwise the old
        // one would show again as soon as the effect is removed.
        background.setBackground(id);
        if (hasWaves) background.showWaves(true);
        soundController.stopWaveSound();
        this._onPassed();
      },
    });
  }
}
