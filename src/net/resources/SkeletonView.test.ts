import { Ticker } from 'pixi.js';
import { expect, test, vi } from 'vitest';
import { loadSkeleton } from './skeletons.ts';
import { hasSkeleton, SkeletonView } from './SkeletonView.ts';

const files: Record<string, string> = {
  'Fish.json': JSON.stringify({
    skeleton: { spine: '4.3.0', width: 96, height: 96 },
    bones: [{ name: 'root' }, { name: 'fin', parent: 'root', x: 50 }],
    slots: [{ name: 'fin', bone: 'fin', attachment: 'fin' }],
    skins: [{ name: 'default', attachments: { fin: { fin: { width: 48, height: 32 } } } }],
    animations: { swim: { bones: { fin: { rotate: [{ value: 0 }, { time: 0.5, value: 90 }] } } } },
  }),
  'Fish.atlas': 'Fish.png\nsize: 64, 64\nfilter: Linear, Linear\nfin\nbounds: 0, 0, 48, 32\n',
  'Fish.png': 'picture',
};

/** Time in the app comes from its ticker. */
async function pass(seconds: number): Promise<void> {
  const start = Ticker.shared.lastTime;
  for (let time = 0; time <= seconds; time += 0.05) Ticker.shared.update(start + time * 1000);
  await Promise.resolve();
}

test('a loaded skeleton plays by name and carries what hangs on its slots', async () => {
  vi.stubGlobal('createImageBitmap', async () => ({ width: 64, height: 64, close: () => undefined }));
  const release = await loadSkeleton({ read: async (file) => new Blob([files[file] ?? '']) }, 'Fish', () => undefined);
  expect(hasSkeleton('Fish')).toBe(true);

  const fish = new SkeletonView('Fish');
  const onEnd = vi.fn();
  const hook = fish.slot(0);
  fish.play('swim', { onEnd });
  await pass(0.25);
  expect(hook.position.x).toBe(50);
  expect(hook.rotation).not.toBe(0);
  expect(onEnd).not.toHaveBeenCalled();
  await pass(0.5);
  expect(onEnd).toHaveBeenCalledTimes(1);

  // At a lower update rate it skips frames and then catches up.
  fish.fpsInterval = 5;
  fish.play('swim');
  const { rotation } = hook;
  await pass(0.1);
  expect(hook.rotation).toBe(rotation);
  await pass(0.1);
  expect(hook.rotation).not.toBe(rotation);

  const listeners = Ticker.shared.count;
  fish.destroy();
  expect(Ticker.shared.count).toBe(listeners - 1);
  release();
  expect(hasSkeleton('Fish')).toBe(false);
});

test('without its skeleton or animation an effect still ends', async () => {
  const missing = new SkeletonView('Missing');
  const onEnd = vi.fn();
  missing.slot(3).visible = false;
  missing.play('animation', { onEnd });
  expect(onEnd).not.toHaveBeenCalled();
  await Promise.resolve();
  expect(onEnd).toHaveBeenCalledTimes(1);
});
