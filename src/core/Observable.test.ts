import { expect, test, vi } from 'vitest';
import { MultiObserver, Observable } from './Observable.ts';

const nextTask = (): Promise<void> => new Promise((resolve) => setTimeout(resolve, 1));

test('calls subscriptions in list order with their scope and the mask that selects them', () => {
  const onAdded = vi.fn();
  const observable = new Observable<number>(onAdded);
  const calls: string[] = [];
  const scope = { name: 'scope' };
  observable.add(() => calls.push('second'), 2);
  observable.add(() => calls.push('never'), 0);
  observable.add(
    function (this: typeof scope, value) {
      calls.push(`${this.name} ${value}`);
    } as (value: number) => void,
    -1,
    true,
    scope,
  );
  expect(observable.add(null)).toBeNull();
  expect(onAdded).toHaveBeenCalledTimes(3);

  expect(observable.notifyObservers(1, 4)).toBe(true);
  expect(observable.notifyObservers(2, 3)).toBe(true);
  expect(calls).toEqual(['scope 1', 'scope 2', 'second']);
});

test('a removal during a notification takes effect at once, the list changes later', async () => {
  const observable = new Observable<string>();
  const late = vi.fn();
  const once = vi.fn();
  observable.addOnce(once);
  observable.add(() => observable.removeCallback(late));
  observable.add(late);
  observable.notifyObservers('a');
  observable.notifyObservers('b');
  expect(once).toHaveBeenCalledTimes(1);
  expect(late).not.toHaveBeenCalled();
  expect(observable._observers).toHaveLength(3);
  await nextTask();
  expect(observable._observers).toHaveLength(1);
});

test('a callback stops the rest, which keep their one-shot flags', () => {
  const observable = new Observable();
  const rest = vi.fn();
  const stopper = observable.add((_, state) => (state.skipNextObservers = true));
  observable.addOnce(rest);
  expect(observable.notifyObservers()).toBe(false);
  observable.remove(stopper);
  expect(observable.notifyObservers()).toBe(true);
  expect(rest).toHaveBeenCalledTimes(1);
});

test('the asynchronous variant waits for each callback in turn', async () => {
  const observable = new Observable<number>();
  const results: unknown[] = [];
  observable.add(async (value) => {
    await nextTask();
    return value + 1;
  });
  observable.add((_, state) => results.push(state.lastReturnValue));
  const done = observable.notifyObserversWithPromise(1);
  expect(results).toEqual([]);
  expect(await done).toBe(1);
  expect(results).toEqual([2]);
});

test('a multi observer releases all its subscriptions', () => {
  const observables = [new Observable<number>(), new Observable<number>()];
  const callback = vi.fn();
  const watch = MultiObserver.Watch(observables, callback);
  for (const o of observables) o.notifyObservers(1);
  watch.dispose();
  for (const o of observables) o.notifyObservers(2);
  expect(callback.mock.calls.map(([value]) => value)).toEqual([1, 1]);
});
