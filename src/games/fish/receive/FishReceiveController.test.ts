import { expect, test, vi } from 'vitest';
import { createTestRoom } from '../../../../test/fishRoom/createTestRoom.ts';
import { AppInfo } from '../../../core/AppInfo.ts';
import { BanCa } from '../room/BanCa.ts';

test('a login that gets no answer is tried again once, before the player is told of a lost connection', () => {
  createTestRoom({ config: { MessagesConfig: { DisconnectMessage: 'lost', RoomClosedMessage: 'closed' } } });
  const showPopupNotify = vi.fn();
  Object.assign(AppInfo.preLoader.popUpController, { showPopupNotify });
  Object.assign(AppInfo.preLoader, { StartTimeConnectGame: vi.fn(), reconnectGameHTML: vi.fn() });
  const { receiveController, requestController } = new BanCa();
  const connect = vi.spyOn(requestController, 'connectToServerGame').mockReturnValue();
  receiveController.onSilent({ url: 'fish' });
  expect([connect.mock.calls.length, showPopupNotify.mock.calls]).toEqual([1, []]);
  receiveController.onSilent({ url: 'fish' });
  expect([connect.mock.calls.length, showPopupNotify.mock.calls]).toEqual([1, [['lost']]]);
});

test('a phone that uses raw sockets opens one to the fish room too', () => {
  createTestRoom({ config: { UseRawSocket: { enabled: true, all: true } } });
  const { requestController, socketController } = new BanCa();
  const connect = vi.spyOn(socketController, 'initSocket').mockReturnValue();
  AppInfo.GameInfo.serverAndPort = 'fish:2';
  requestController.connectToRoom();
  expect(connect).toHaveBeenCalledWith('fish:2', true, false);
});
