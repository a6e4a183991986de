import { expect, test } from 'vitest';
import { LobbyBench } from '../../../../../test/lobbyBench.ts';
import { AppInfo } from '../../../../core/AppInfo.ts';
import { GameId } from '../../../../net/protocol/gameIds.ts';

test.each([GameId.SUPER_777, GameId.DIAMOND])(
  '%s: the whole row of the small sound switch takes taps',
  async (game) => {
    const bench = await LobbyBench.inLobby();
    await bench.openGame(game);
    bench.tap('btnGameSetting');
    await bench.pass(1);
    const label = bench.find('Sound')!.getBounds();
    for (const isMuted of [true, false]) {
      bench.tapAt(label.minX, label.maxY + 10);
      await bench.pass(1);
      expect(AppInfo.gameSetting.IsMuteSound).toBe(isMuted);
    }
  },
);
