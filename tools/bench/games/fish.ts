import type { GameBench } from '../GameBench.ts';

export const bench: GameBench = {
  folder: 'src/games/fish/',
  megabytes: 4.5,
  async open(app) {
    await app.openGame('fish');
    // The rooms fly in.
    await app.page.waitForTimeout(800);
    await app.tap('btnRoomThuong');
    await app.waitFor('btnMenuInGame', 60_000);
  },
  async busiest(app, journey) {
    await journey.control({ do: 'scene', scene: 'boss-59' });
    await app.page.waitForTimeout(6_000);
  },
  async leave(app) {
    await app.tap('btnMenuInGame');
    // The menu slides open.
    await app.page.waitForTimeout(800);
    for (const button of ['btnBackToLobby', 'btnExit', 'btnBack']) await app.tap(button);
  },
};
