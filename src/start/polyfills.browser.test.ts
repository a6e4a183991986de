import { expect, onTestFinished, test, vi } from 'vitest';

const builtIns: [owner: object, name: string][] = [
  [URL, 'canParse'],
  [AbortSignal, 'timeout'],
  [Array.prototype, 'toSorted'],
  [Array.prototype, 'toReversed'],
  [HTMLFormElement.prototype, 'requestSubmit'],
];

test('an old web view gets the built-ins that it lacks', async () => {
  for (const [owner, name] of builtIns) {
    const native = Object.getOwnPropertyDescriptor(owner, name)!;
    onTestFinished(() => void Object.defineProperty(owner, name, native));
    Reflect.deleteProperty(owner, name);
  }
  await import('./polyfills.ts');

  expect([URL.canParse('page', 'http://host'), URL.canParse('page')]).toEqual([true, false]);
  const list = [2, 3, 1];
  expect([list.toSorted((a, b) => a - b), list.toReversed(), list].join(' ')).toBe('1,2,3 1,3,2 2,3,1');

  const form = document.body.appendChild(document.createElement('form'));
  form.onsubmit = vi.fn(() => false);
  form.requestSubmit();
  form.remove();
  expect(form.onsubmit).toHaveBeenCalledOnce();

  const signal = AbortSignal.timeout(1);
  await vi.waitFor(() => expect(signal.aborted).toBe(true));
});
