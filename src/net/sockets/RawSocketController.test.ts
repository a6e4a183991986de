import { expect, test, vi } from 'vitest';
import { PreLoaderConfig } from '../../core/PreLoaderConfig.ts';
import { platform, usePlatform } from '../../platform/Platform.ts';
import type { PhoneCall } from '../../platform/Platform.ts';
import { MasterRequests } from '../protocol/masterMessages.ts';
import { MessageHelper } from '../protocol/MessageHelper.ts';
import { SocketController } from './SocketController.ts';

/** The phone's socket service: notes what it is asked, and opens when the test says so. */
function fakeService() {
  const calls: [string, ...unknown[]][] = [];
  const opening: ((isOpen: boolean) => void)[] = [];
  let tell = (_event: object): void => {};
  const call: PhoneCall = (_, action, parameters, onSuccess, onFailure) => {
    if (action === 'subscribe') tell = (event) => onSuccess?.(event);
    else calls.push([action, ...parameters]);
    if (action === 'open') opening.push((isOpen) => (isOpen ? onSuccess : onFailure)?.('openTimeout'));
  };
  usePlatform({ ...platform, call } as typeof platform);
  return { calls, open: (isOpen = true) => opening.shift()?.(isOpen), tell: (event: object) => tell(event) };
}

test('a raw socket takes whole messages, and one that is closed too early closes once it has opened', () => {
  PreLoaderConfig.Dizurera = 0;
  const { calls, open, tell } = fakeService();
  const sockets = new SocketController();
  const connected = vi.fn();
  const received = vi.fn();
  sockets.onConnectedObservable.add((key) => connected(key));
  sockets.onMessageObservable.add(({ data }) => received(data));

  sockets.initSocket('10.0.0.1:8081', true, true);
  sockets.initSocket('10.0.0.1:8081', true, true);
  const [[, first], [, second]] = calls as [[string, string], [string, string]];
  expect(calls[1]).toEqual(['open', second, '10.0.0.1', 8081, true, undefined]);
  open();
  expect(connected).not.toHaveBeenCalled();
  expect(calls.at(-1)).toEqual(['close', first]);
  open();
  expect(connected).toHaveBeenCalledExactlyOnceWith('10.0.0.1:8081');

  sockets.sendMessage(MessageHelper.sendAutoJoin(), '10.0.0.1:8081');
  expect(calls.at(-1)).toEqual(['writeKing', second, [1, 0, '{"c":"qp","p":{}}']]);
  sockets.sendMessage(MasterRequests.ping.encode({}), '10.0.0.1:8081');
  expect(calls.at(-1)).toEqual(['write', second, [20, 0, 0, 0, 228, ...Array(11).fill(0), 0xe6, 3, 0, 0]]);

  const frame = { controllerId: 1, requestId: 0, content: '{}' };
  tell({ socketKey: first, type: 'DataReceived', data: frame });
  tell({ socketKey: second, type: 'DataReceived', data: frame });
  expect(received).toHaveBeenCalledExactlyOnceWith(frame);
  tell({ socketKey: second, type: 'Close', hasError: true });
  expect(sockets.isConnected('10.0.0.1:8081')).toBe(false);
});

test('a raw socket that fails to open counts as a lost connection, unless nobody waits for it', () => {
  const { open } = fakeService();
  const sockets = new SocketController();
  const lost = vi.fn();
  sockets.onClosedObservable.add((loss) => lost(loss));
  sockets.initSocket('10.0.0.1:8081', true, true);
  sockets.closeSocket('10.0.0.1:8081');
  open(false);
  expect(lost).not.toHaveBeenCalled();
  sockets.initSocket('10.0.0.1:8081', true, true);
  open(false);
  expect(lost).toHaveBeenCalledExactlyOnceWith({ url: '10.0.0.1:8081', hasError: true });
});
