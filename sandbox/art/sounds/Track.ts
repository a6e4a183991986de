/** Samples a second. */
export const RATE = 22050;

export type Wave = (phase: number) => number;

export const sine: Wave = (phase) => Math.sin(phase * Math.PI * 2);
/** A soft hollow tone between a flute and an organ. */
export const reed: Wave = (phase) => sine(phase) * 0.75 + sine(phase * 2) * 0.18 + sine(phase * 3) * 0.12;
/** A struck metal bar. */
export const chime: Wave = (phase) => sine(phase) * 0.7 + sine(phase * 2.76) * 0.2 + sine(phase * 5.4) * 0.1;
export const square: Wave = (phase) => (phase % 1 < 0.5 ? 0.5 : -0.5);

export interface Note {
  at: number;
  length: number;
  pitch: number;
  /** The pitch at the end, for tones that glide. */
  to?: number;
  volume?: number;
  wave?: Wave;
  /** Seconds until the full volume. */
  attack?: number;
}

/** One channel of sound that notes and noises are mixed into. */
export class Track {
  readonly samples: Float32Array;
  private _seed = 7;

  constructor(seconds: number) {
    this.samples = new Float32Array(Math.ceil(seconds * RATE));
  }

  /** A tone that fades away. What reaches past the end begins again at the front, so that loops have no seam. */
  note({ at, length, pitch, to = pitch, volume = 0.4, wave = sine, attack = 0.004 }: Note): this {
    const count = Math.floor(length * RATE);
    const start = Math.floor(at * RATE);
    let phase = 0;
    for (let i = 0; i < count; i++) {
      const share = i / count;
      phase += (pitch * (to / pitch) ** share) / RATE;
      const loudness = Math.min(1, i / (attack * RATE)) * (1 - share) ** 2;
      this.samples[(start + i) % this.samples.length]! += wave(phase) * loudness * volume;
    }
    return this;
  }

  /** A rush of air: `tone` from 0 (rumble) to 1 (hiss), gliding to `toTone`. */
  noise(at: number, length: number, volume: number, tone: number, toTone = tone, attack = 0.004): this {
    const count = Math.floor(length * RATE);
    const start = Math.floor(at * RATE);
    let last = 0;
    for (let i = 0; i < count; i++) {
      const share = i / count;
      this._seed = (this._seed * 16807) % 2147483647;
      const sharp = tone + (toTone - tone) * share;
      last += (this._seed / 1073741823.5 - 1 - last) * (0.03 + sharp * sharp * 0.9);
      const loudness = Math.min(1, i / (attack * RATE)) * (1 - share) ** 1.6;
      const index = start + i;
      if (index < this.samples.length) this.samples[index]! += last * loudness * volume * (1.6 - sharp);
    }
    return this;
  }

  /** Throws soft echoes, as in a hall. */
  echo(delay: number, strength: number): this {
    const step = Math.floor(delay * RATE);
    for (let i = step; i < this.samples.length; i++) this.samples[i]! += this.samples[i - step]! * strength;
    return this;
  }

  /** The samples from -1 to 1. Quiet sounds stay quiet. */
  levelled(): Float32Array {
    let peak = 1;
    for (const sample of this.samples) peak = Math.max(peak, Math.abs(sample));
    return this.samples.map((sample) => sample / peak);
  }
}

/** The pitch of a key of the piano; 69 is the A of 440 hertz. */
export const key = (number: number): number => 440 * 2 ** ((number - 69) / 12);
