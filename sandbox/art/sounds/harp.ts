import { chime, key, Track } from './Track.ts';

const SCALE = [0, 2, 4, 7, 9];

/** One string of a harp, from 1 on; any of them sound well together. */
export function harpString(number: number): Track {
  const step = number - 1;
  const pitch = key(64 + 12 * Math.floor(step / SCALE.length) + SCALE[step % SCALE.length]!);
  return new Track(1.3).note({ at: 0, length: 1.2, pitch, volume: 0.45, wave: chime }).echo(0.17, 0.3);
}
