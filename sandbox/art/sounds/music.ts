/*
 * Composes a loop from a mood and a seed. The mood sets the tempo, scale and chords, while the
 * seed steers only the melody. Bar by bar, bass, held chord, broken chord and melody are mixed
 * into one `Track`. It is exactly as long as its bars, and notes that ring past the end continue
 * at the front, which hides the seam.
 */
import { chance } from '../kit/noise.ts';
import { chime, key, reed, sine, Track } from './Track.ts';

interface Mood {
  /** Seconds for a quarter. */
  beat: number;
  /** One a bar. */
  chords: string;
  /** Steps of the scale over the root of the piece. */
  scale: readonly number[];
  root: number;
}

/** Chord names to the keys of their bass. */
const BASS: Record<string, number> = { E: 40, F: 41, 'F#': 42, G: 43, A: 45, B: 47, C: 48, D: 50 };

const MOODS = {
  calm: {
    beat: 0.5,
    root: 60,
    scale: [0, 2, 4, 7, 9],
    chords: 'C Am F G C Am Dm G',
  },
  bright: {
    beat: 0.38,
    root: 62,
    scale: [0, 2, 4, 7, 9],
    chords: 'D Bm G A D F#m G A',
  },
  mystic: {
    beat: 0.46,
    root: 57,
    scale: [0, 3, 5, 7, 10],
    chords: 'Am F C G Am Dm F E',
  },
} satisfies Record<string, Mood>;

export type MoodName = keyof typeof MOODS;

/** A quiet loop of eight bars: a soft bass, broken chords and a melody that always ends at home. */
export function music(mood: MoodName, seed: number): Track {
  const { beat, scale, root, ...piece }: Mood = MOODS[mood];
  const chords = piece.chords.split(' ');
  const random = chance(seed);
  // Four quarters a bar: `calm` lasts 8 * 4 * 0.5 = 16 seconds.
  const track = new Track(chords.length * 4 * beat);
  let step = 2;
  chords.forEach((chord, bar) => {
    const start = bar * 4 * beat;
    const bass = BASS[chord.replace('m', '')]!;
    const third = chord.endsWith('m') ? 3 : 4;
    track.note({ at: start, length: beat * 3.4, pitch: key(bass), volume: 0.2, wave: reed, attack: 0.03 });
    track.note({
      at: start + beat * 2,
      length: beat * 2,
      pitch: key(bass + 7),
      volume: 0.11,
      wave: reed,
      attack: 0.03,
    });
    for (const tone of [12, 12 + third, 19]) {
      track.note({ at: start, length: beat * 5, pitch: key(bass + tone), volume: 0.05, wave: sine, attack: 0.5 });
    }
    [0, third, 7, 12, 7, third, 7, third].forEach((tone, i) => {
      track.note({
        at: start + (i * beat) / 2,
        length: beat * 1.4,
        pitch: key(bass + 12 + tone),
        volume: 0.06,
        wave: chime,
      });
    });
    for (let i = 0; i < 4; i++) {
      // The first quarter of a bar is never a rest, but a number is drawn for it all the same.
      if (random() < 0.28 && i > 0) continue;
      // The melody moves by at most two steps and stays within two octaves of the scale. In
      // `calm`, step 7 is key 60 + 12 + 4 + 12 = 88.
      step = Math.max(0, Math.min(scale.length * 2 - 1, step + Math.round(random() * 4 - 2)));
      if (bar === chords.length - 1 && i === 3) step = scale.length;
      const pitch = key(root + 12 + scale[step % scale.length]! + 12 * Math.floor(step / scale.length));
      track.note({
        at: start + i * beat,
        length: beat * (1.5 + random()),
        pitch,
        volume: 0.1,
        wave: chime,
        attack: 0.008,
      });
    }
  });
  return track;
}
