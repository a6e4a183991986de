import { expect, test, vi } from 'vitest';
import { PreLoaderConfig } from '../../core/PreLoaderConfig.ts';
import type { LoadWatcher } from '../../net/resources/ResourceManager.ts';
import { LoadingScreen } from './LoadingScreen.ts';

PreLoaderConfig.Icon18PlusConfig = { enable: false, position: { x: 0, y: 0 } };
vi.spyOn(console, 'warn').mockReturnValue();

/** A load that the test drives by hand. */
function begin(screen: LoadingScreen, onComplete: () => void) {
  let watcher: LoadWatcher = {};
  let end = (): void => undefined;
  const ended = new Promise<void>((resolve) => (end = resolve));
  screen.loadResourcesFunny((given) => {
    watcher = given;
    return ended;
  }, onComplete);
  return { watcher, end };
}

test('fonts fill the first fifth of the bar, once any has reported', () => {
  const screen = new LoadingScreen();
  screen.init();
  const { watcher } = begin(screen, vi.fn());
  const shown = (): string | undefined => screen.lblPercent?.text;
  watcher.onProgress?.(50);
  expect(shown()).toBe('50%');
  watcher.onFonts?.(3, 10);
  expect(shown()).toBe('6%');
  watcher.onProgress?.(50);
  expect(shown()).toBe('60%');
  watcher.onProgress?.(0.01);
  expect(shown()).toBe('21%');
  watcher.onProgress?.(120);
  expect(shown()).toBe('100%');
});

test('a load that was replaced neither moves the bar nor calls back', async () => {
  const screen = new LoadingScreen();
  screen.init();
  const [first, second] = [vi.fn(), vi.fn()];
  const old = begin(screen, first);
  const present = begin(screen, second);
  old.watcher.onProgress?.(90);
  expect(screen.lblPercent?.text).toBe('0%');
  old.end();
  present.end();
  await vi.waitFor(() => expect(second).toHaveBeenCalledTimes(1));
  expect(first).not.toHaveBeenCalled();
});

test.each([true, false])("the mark of the players' age is seen where the operator wants it (%s)", (enable) => {
  PreLoaderConfig.Icon18PlusConfig = { enable, position: { x: 70, y: 90 } };
  const screen = new LoadingScreen();
  screen.init();
  expect(screen.children.some(({ x, y }) => x === 70 && y === 90)).toBe(enable);
});
