import type { GameBench } from '../GameBench.ts';

export const bench: GameBench = {
  folder: 'src/games/luckyspin/',
  async open(app) {
    await app.openGame('luckySpin');
    await app.waitFor('item1', 60_000);
    // The wheel takes no taps until the player's turns have come, too.
    await app.waitFor('txtNumTurn', 60_000);
  },
  async busiest(app, journey) {
    await journey.control({ do: 'outcome', game: -1, outcome: 2 });
    await app.tap('ButtonSpinRotation');
    await app.waitFor('popupNotifyWin');
  },
  calmDown: (app) => app.tapAt(200, 360),
  leave: (app) => app.tap('btnLeaveGame'),
};
