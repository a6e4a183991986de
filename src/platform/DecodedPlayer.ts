import { fetchFile } from './fetchFile.ts';
import type { Loudspeaker } from './Loudspeaker.ts';
import type { MediaPlayer, PlayOptions } from './services.ts';

/** Milliseconds in which a sound still belongs to what has set it off. */
const FRESH = 1000;
/** Seconds in which a stopped sound dies away; without them it clicks. */
const FADE = 0.02;
/** Samples a second. A minute in stereo takes 21 MB. */
const RATE = 44_100;
/** Seconds; longer sounds are decoded for each play, so that the music of other screens takes no memory. */
const LONG = 10;

/** A sound that is decoded once and then begins at once, however often it is played. A new play cuts off the last one. */
export class DecodedPlayer implements MediaPlayer {
  private _sound: AudioBuffer | undefined;
  private _source: AudioBufferSourceNode | undefined;
  private _gain: GainNode | undefined;
  private _isLoading = false;
  private _isWanted = false;
  private _isMusic = false;
  private _loops = false;
  private _volume = 1;
  private _playedAt = 0;

  constructor(
    readonly id: string,
    private readonly _address: string,
    private readonly _speaker: Loudspeaker,
    private readonly _onFinish?: () => void,
    private readonly _onError?: (player: MediaPlayer) => void,
  ) {
    _speaker.players.add(this);
  }

  play({ loop, volume, isMusic }: PlayOptions = {}): void {
    // The new beginning drowns the click.
    this._source?.stop();
    this._source = undefined;
    this._loops = loop === -1 || loop === true;
    this._isMusic = this._loops || isMusic === true;
    if (volume !== undefined) this.setVolume(volume);
    this._playedAt = performance.now();
    this._isWanted = true;
    this.wake();
  }

  /** Begins, if it should sound and doesn't. Music waits until it can, any other sound is soon forgotten. */
  wake(): void {
    const { context } = this._speaker;
    if (!context || !this._isWanted || this._isHeard) return;
    if (!this._isMusic && performance.now() - this._playedAt > FRESH) this._end();
    else if (this._sound) this._start(context, this._sound);
    else void this._load();
  }

  stop(): void {
    if (this._source && this._gain) {
      const now = this._source.context.currentTime;
      this._gain.gain.setTargetAtTime(0, now, FADE / 4);
      this._source.stop(now + FADE);
      this._source = this._gain = undefined;
    }
    this._end();
  }

  release(): void {
    this.stop();
    this._speaker.players.delete(this);
  }

  getDuration(): number {
    return this._sound?.duration ?? 0;
  }

  setVolume(volume: number): void {
    this._volume = Math.min(1, Math.max(0, volume));
    if (this._gain) this._gain.gain.value = this._volume;
  }

  isPlaying(): boolean {
    return this._isWanted && (this._isMusic || this._isHeard);
  }

  /** What began in a context that was closed since is not. */
  private get _isHeard(): boolean {
    return this._source !== undefined && this._source.context === this._speaker.context;
  }

  private async _load(): Promise<void> {
    if (this._isLoading) return;
    this._isLoading = true;
    try {
      const reply = await fetchFile(this._address);
      // Needs no tap, and what it decodes outlives every context.
      this._sound = await new OfflineAudioContext(1, 1, RATE).decodeAudioData(await reply.arrayBuffer());
      if (this._isWanted) this.wake();
      else this._end();
    } catch {
      this._onError?.(this);
    } finally {
      this._isLoading = false;
    }
  }

  private _start(context: AudioContext, buffer: AudioBuffer): void {
    if (this._gain?.context !== context) {
      this._gain = new GainNode(context, { gain: this._volume });
      this._gain.connect(context.destination);
    }
    const source = new AudioBufferSourceNode(context, { buffer, loop: this._loops });
    source.connect(this._gain);
    source.onended = () => {
      if (this._source !== source || !this._isHeard) return;
      this._source = undefined;
      this._end();
      this._onFinish?.();
    };
    source.start();
    this._source = source;
  }

  private _end(): void {
    this._isWanted = false;
    if (this.getDuration() > LONG) this._sound = undefined;
  }
}
