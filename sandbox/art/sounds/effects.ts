/*
 * Builds short sounds from notes and bursts of noise. Each entry is a function, so every call
 * mixes a new `Track` and nothing carries over between sounds. Tracks are made a little longer
 * than their last note, because a note that runs past the end would be heard again at the front.
 * Echoes come last in a chain, as they repeat only what is already mixed in.
 */
import { chime, key, reed, sine, square, Track } from './Track.ts';

/**
 * Note `i` starts at `i * gap`, and notes overlap when `length` is greater than `gap`. The track
 * must last at least `(keys.length - 1) * gap + length`: for `coins` that is 9 * 0.075 + 0.3 =
 * 0.975 seconds of its 1.1.
 */
const run = (track: Track, keys: readonly number[], gap: number, length: number, volume = 0.3, wave = chime): Track => {
  keys.forEach((number, i) => track.note({ at: i * gap, length, pitch: key(number), volume, wave }));
  return track;
};

/** What happens on the screen, from the shortest to the longest sound. */
export const EFFECTS = {
  click: () => new Track(0.12).note({ at: 0, length: 0.09, pitch: 950, to: 520, volume: 0.5 }).noise(0, 0.02, 0.3, 0.9),
  stop: () => new Track(0.22).note({ at: 0, length: 0.16, pitch: 190, to: 90, volume: 0.7 }).noise(0, 0.05, 0.4, 0.5),
  tick: () =>
    new Track(0.3)
      .note({ at: 0, length: 0.06, pitch: 1500, volume: 0.4 })
      .note({ at: 0.14, length: 0.06, pitch: 1150, volume: 0.35 }),
  // The numbers are start, length, volume, tone, final tone and attack; here the hiss sharpens
  // from 0.55 to 0.95.
  card: () => new Track(0.26).noise(0, 0.2, 0.6, 0.55, 0.95, 0.05),
  chip: () => run(new Track(0.35), [93, 97], 0.05, 0.22, 0.35),
  coin: () => run(new Track(0.55), [88, 95], 0.07, 0.42, 0.35),
  coins: () => run(new Track(1.1), [88, 95, 91, 98, 93, 100, 95, 102, 93, 98], 0.075, 0.3, 0.25),
  shot: () =>
    new Track(0.24)
      .note({ at: 0, length: 0.18, pitch: 900, to: 160, volume: 0.35, wave: square })
      .noise(0, 0.1, 0.35, 0.8, 0.3),
  zap: () =>
    new Track(0.6)
      .note({ at: 0, length: 0.5, pitch: 1800, to: 240, volume: 0.2, wave: square })
      .noise(0, 0.45, 0.35, 0.95, 0.5),
  boom: () =>
    new Track(1.2).noise(0, 1.1, 1.1, 0.5, 0.08).note({ at: 0, length: 0.6, pitch: 120, to: 38, volume: 0.8 }),
  splash: () =>
    new Track(0.6)
      .noise(0, 0.5, 0.6, 0.75, 0.3, 0.03)
      .note({ at: 0.05, length: 0.25, pitch: 380, to: 900, volume: 0.2 }),
  spin: () => {
    const track = new Track(1.4);
    // The square of `i` makes the wheel slow down: the gaps between ticks grow from about 0.051 to
    // 0.09 seconds. The last tick ends near 1.27, within the track.
    for (let i = 0; i < 18; i++)
      track.note({ at: 0.02 + i * 0.05 + i * i * 0.0012, length: 0.05, pitch: 620 + (i % 3) * 90, volume: 0.22 });
    return track.noise(0, 1.2, 0.2, 0.35, 0.6, 0.2);
  },
  rattle: () => {
    const track = new Track(1.2);
    // The shift by `i % 3` makes the knocks uneven, with gaps of 0.077, 0.077 and 0.041 seconds.
    for (let i = 0; i < 16; i++) track.noise(i * 0.065 + (i % 3) * 0.012, 0.06, 0.7, 0.85);
    return track;
  },
  wave: () => new Track(2.6).noise(0, 2.5, 0.7, 0.2, 0.6, 0.9),
  roar: () =>
    new Track(1.6)
      .noise(0, 1.5, 0.9, 0.18, 0.1, 0.15)
      .note({ at: 0, length: 1.5, pitch: 95, to: 60, volume: 0.5, wave: square, attack: 0.15 }),
  warning: () => {
    const track = new Track(1.8);
    for (let i = 0; i < 3; i++)
      track.note({ at: i * 0.6, length: 0.5, pitch: 420, to: 640, volume: 0.3, wave: reed, attack: 0.05 });
    return track;
  },
  gong: () =>
    new Track(2.4)
      .note({ at: 0, length: 2.3, pitch: 110, volume: 0.5, wave: chime })
      .note({ at: 0, length: 1.8, pitch: 164, volume: 0.3, wave: chime }),
  open: () => run(new Track(0.8), [72, 76, 79, 84], 0.06, 0.4, 0.25, reed),
  lose: () => run(new Track(1), [67, 63, 60, 55], 0.15, 0.4, 0.3, reed),
  win: () => run(new Track(1.3), [72, 76, 79, 84, 88], 0.09, 0.6, 0.3).echo(0.16, 0.25),
  bigWin: () => {
    const track = run(new Track(3.2), [60, 64, 67, 72, 76, 79, 84, 88, 91, 96], 0.11, 0.7, 0.26);
    // The held chord enters while the last note of the run, begun at 0.99, still sounds.
    for (const number of [72, 76, 79, 84])
      track.note({ at: 1.25, length: 1.6, pitch: key(number), volume: 0.22, wave: reed });
    for (let i = 0; i < 12; i++)
      track.note({ at: 1.4 + i * 0.1, length: 0.3, pitch: key(96 + (i % 4) * 3), volume: 0.1, wave: chime });
    return track.echo(0.18, 0.25);
  },
  pop: () => new Track(0.2).note({ at: 0, length: 0.15, pitch: 420, to: 780, volume: 0.4, wave: sine }),
} satisfies Record<string, () => Track>;

export type EffectName = keyof typeof EFFECTS;
