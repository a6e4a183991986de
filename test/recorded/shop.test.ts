import type { Outcome } from '../../sandbox/phone/page/store.ts';
import { CordovaStore } from '../../src/platform/CordovaStore.ts';
import { platform } from '../../src/platform/Platform.ts';
import { keepOnPhone, openPhoneStore } from '../phoneStore.ts';
import { Recorder } from './Recorder.ts';
import { lobbySubjects } from './subjects.ts';
import { visitTest } from './visitTest.ts';

visitTest('the shop sells coins', 'shop.txt', lobbySubjects, async () => {
  const visit = await Recorder.atSignIn({ noise: /bannerCarousel/ });
  const { bench } = visit;
  for (const name of ['localStorage', 'sessionStorage'] as const) keepOnPhone(name);
  let end: (outcome: Outcome) => void;
  const askToPay = (id: string, onEnd: typeof end): void => {
    bench.network.said.push(`store window ${id}`);
    end = onEnd;
  };
  await openPhoneStore('android', { askToPay, sells: () => true, state: () => 'open' });
  Object.assign(platform, { store: CordovaStore.find() });
  await visit.signIn();
  await visit.tap('deposit', 2);
  const buy = (x: number, y: number): Promise<void> => visit.step(`buy at ${x},${y}`, () => bench.tapAt(x, y), 2);
  await buy(278, 352);
  await visit.step('paid', () => end('paid'), 3);
  await buy(640, 352);
  await visit.step('cancelled', () => end('cancelled'), 3);
  await buy(1002, 352);
  bench.portal.outcomes.order('store', 'lost');
  await visit.step('paid, but the answer is lost', () => end('paid'), 5);
  await visit.step('it is sent again', () => {}, 10);
  await visit.tap('btnClose', 2);
  await visit.tap('Buy coins', 2);
  await visit.tap('Phone store', 2);
  await visit.tap('btnClose', 2);
  for (const reply of [
    { Code: -5, Message: 'Closed today' },
    { Code: 1, Data: [] },
  ]) {
    bench.network.change = (method, usual) => (method === 'GetProductIapInstant' ? reply : usual);
    await visit.tap('deposit', 2);
    await visit.tap('btnClose', 2);
    await visit.tap('btnClose', 2);
  }
  return visit;
});
