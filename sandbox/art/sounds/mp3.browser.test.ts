/*
 * Decodes a served loop in the browser, since only the decoded length shows whether padding was
 * cut off.
 */
import { expect, test } from 'vitest';

test('music has no silence at its ends, so that it repeats without a gap', async () => {
  const reply = await fetch('/content/sounds/Sanh_bgmusic.mp3');
  const sound = await new OfflineAudioContext(1, 1, 22050).decodeAudioData(await reply.arrayBuffer());
  // Eight bars of two seconds.
  expect(sound.duration).toBe(16);
});
