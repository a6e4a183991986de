import { createMp3Encoder } from 'wasm-media-encoders';
import { RATE } from './Track.ts';
import type { Track } from './Track.ts';

/** 0 to 9, the best first. Phones' speakers play nothing of what this one leaves out. */
const QUALITY = 5;
/** Samples in a frame, and those that the encoder puts before the sound. */
const FRAME = 576;
const DELAY = 576;
/** Of the frames at this rate, by the number in their head. */
const KILOBITS = [0, 8, 16, 24, 32, 40, 48, 56, 64, 80, 96, 112, 128, 144, 160];

/** How long a frame is, by its first bytes. */
function frameLength(mp3: Uint8Array, at: number): number {
  const settings = mp3[at + 2]!;
  const rate = KILOBITS[settings >> 4];
  if (!rate) throw new Error('No frame begins here');
  const padding = (settings >> 1) & 1;
  return Math.floor((rate * 1000 * FRAME) / 8 / RATE) + padding;
}

/** A frame without sound, which tells players what to leave out at both ends. Without it, music stumbles as it repeats. */
function lengthFrame(mp3: Uint8Array, samples: number): Uint8Array {
  let frames = 0;
  for (let at = 0; at < mp3.length; at += frameLength(mp3, at)) frames++;
  const head = [0xff, 0xf3, 0x80, 0xc4];
  const frame = Buffer.alloc(frameLength(Uint8Array.from(head), 0));
  frame.set(head);
  frame.write('Xing', 13);
  // The two numbers that follow.
  frame.writeUInt32BE(0b11, 17);
  frame.writeUInt32BE(frames, 21);
  frame.writeUInt32BE(frame.length + mp3.length, 25);
  frame.write('LAME3.100', 29);
  // Twelve bits each.
  frame.writeUIntBE((DELAY << 12) + frames * FRAME - DELAY - samples, 50, 3);
  return frame;
}

let loading: ReturnType<typeof createMp3Encoder> | undefined;

/** All web views play it, and it is an eighth of the plain samples. */
export async function toMp3(track: Track): Promise<Uint8Array> {
  const encoder = await (loading ??= createMp3Encoder());
  const samples = track.levelled();
  encoder.configure({ sampleRate: RATE, outputSampleRate: RATE, channels: 1, vbrQuality: QUALITY });
  // The encoder uses the memory of each piece again.
  const mp3 = Buffer.concat([Buffer.from(encoder.encode([samples])), Buffer.from(encoder.finalize())]);
  return Buffer.concat([lengthFrame(mp3, samples.length), mp3]);
}
