import { gsap } from 'gsap';
import { Ticker } from 'pixi.js';
import { expect, test, vi } from 'vitest';
import { FishBench } from '../../../../test/fishRoom/FishBench.ts';
import type { FishPhone } from '../../../../test/fishRoom/FishPhone.ts';
import { EnterFrameInfo } from '../../../core/frames.ts';

/** Seconds pass until the last coins have landed, or a match is over. */
function rest(bench: FishBench, phone: FishPhone): void {
  const { room, owner } = phone;
  room.displayController.firing.onMouseUpToStopFire();
  for (let waited = 0; waited < 60; waited++) {
    bench.pass(1);
    if (phone.coins === owner.balance() && !room.seats.myBaseStation!.state.isInMatch) return;
  }
}

test.each(['default', 'boss-33', 'catch-red', 'bonus-match', 'skills', 'catch-gifts'])(
  'the shown balance matches the wallet whatever the player does, and a visit leaves nothing behind: %s',
  (scene) => {
    const listeners: string[] = [];
    vi.stubGlobal('addEventListener', (name: string) => listeners.push(name));
    vi.stubGlobal('removeEventListener', (name: string) => {
      if (listeners.includes(name)) listeners.splice(listeners.indexOf(name), 1);
    });
    const bench = new FishBench(scene);
    const phone = bench.enter();
    const fidget = (): void => phone.fidget(bench.random);
    bench.pass(bench.random.between(15, 40), fidget);
    rest(bench, phone);
    expect(phone.coins).toBe(phone.owner.balance());
    // Then the connection breaks in the middle of it.
    bench.pass(5, fidget);
    bench.leave(phone);
    const { listEnterFrameFunc } = EnterFrameInfo;
    expect([gsap.globalTimeline.getChildren(), listEnterFrameFunc, listeners]).toEqual([[], [], []]);
    // One clock for all movies stays.
    expect(Ticker.shared.count).toBeLessThanOrEqual(1);
    expect(bench.portal.unknown).toEqual([]);
  },
);
