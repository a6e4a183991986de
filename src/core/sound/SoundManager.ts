import { platform } from '../../platform/Platform.ts';
import type { MediaPlayer, PlayOptions } from '../../platform/Platform.ts';
import { AppInfo } from '../AppInfo.ts';
import { soundRepairs, Sounds } from './Sounds.ts';

export interface SoundOptions extends PlayOptions {
  /** Belongs to the player, so only the first `play` of a sound sets it. */
  complete?: () => void;
}

/** One player for each sound file. The sound controllers of the shell and of every game build on it. */
export class SoundManager {
  private readonly _players = new Map<string, MediaPlayer>();

  /** Applies the saved mute switch. */
  init(): void {
    this.isMuteSound = AppInfo.gameSetting.IsMuteSound;
  }

  play(path: string | undefined, options: SoundOptions = {}): void {
    this.getMedia(path, true, options)?.play(options);
  }

  stop(path: string | undefined): void {
    this.getMedia(path)?.stop();
  }

  setVolume(path: string | undefined, volume: number): void {
    this.getMedia(path)?.setVolume(volume);
  }

  /** In seconds; 0 for a sound that was never played. */
  getDuration(path: string | undefined): number {
    return this.getMedia(path)?.getDuration() ?? 0;
  }

  isPlaying(path: string | undefined): boolean {
    return this.getMedia(path)?.isPlaying() ?? false;
  }

  getMedia(path: string | undefined, create = false, options: SoundOptions = {}): MediaPlayer | undefined {
    if (!path) return undefined;
    let player = this._players.get(path);
    if (!player && create) {
      const onError = (failed: MediaPlayer): void => {
        soundRepairs.get(path)?.();
        this._onSoundError(failed);
      };
      player = platform.media.create(path, options.complete, onError, Boolean(options.loop) || options.isMusic);
      this._players.set(path, player);
    }
    return player;
  }

  /** The same by the names of the loaded sounds; one that isn't loaded stays silent. */
  playSound(name: string, options?: SoundOptions): void {
    this.play(Sounds.get(name), options);
  }

  stopSound(name: string): void {
    this.stop(Sounds.get(name));
  }

  isSoundPlaying(name: string): boolean {
    return this.isPlaying(Sounds.get(name));
  }

  /** Operations for the lists of sounds in the controllers. */
  protected plays(name: string, options?: SoundOptions): () => void {
    return () => this.playSound(name, options);
  }
  protected stops(name: string): () => void {
    return () => this.stopSound(name);
  }

  stopAll(): void {
    for (const player of this._players.values()) player.stop();
  }

  dispose(): void {
    for (const player of this._players.values()) player.release();
    this._players.clear();
  }

  /** One switch for the lobby and every game; it is kept on the device. */
  get isMuteSound(): boolean {
    return AppInfo.gameSetting.IsMuteSound;
  }
  set isMuteSound(muted: boolean) {
    if (muted) platform.media.muteAll();
    else platform.media.unmuteAll();
    AppInfo.gameSetting.IsMuteSound = muted;
    AppInfo.preLoader.storageController.save();
  }

  get IsMuteAll(): boolean {
    return this.isMuteSound;
  }
  set IsMuteAll(muted: boolean) {
    this.isMuteSound = muted;
  }

  protected _onSoundError(_player: MediaPlayer): void {}
}
