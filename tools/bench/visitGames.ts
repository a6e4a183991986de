import type { AppPage } from '../AppPage.ts';

const fish = async (app: AppPage): Promise<void> => {
  // The rooms of the last visit are still open.
  if (!(await app.find('btnRoomThuong'))) await app.tap('game_fish');
  // The rooms fly in.
  await app.page.waitForTimeout(800);
  await app.tap('btnRoomThuong');
  await app.waitFor('btnMenuInGame', 60_000);
  await app.tap('btnMenuInGame');
  await app.tap('btnBackToLobby');
  await app.tap('btnExit');
  await app.waitFor('lobbyCenter');
  await app.tap('btnBack');
};

const slot = async (app: AppPage): Promise<void> => {
  await app.tap('game_luckyDragons');
  await app.waitFor('btnPlay', 60_000);
  await app.tap('btnPlay');
  await app.tap('btnBackToLobby');
  await app.waitFor('lobbyCenter');
};

/** Into a game and out again, the fish game and a slot in turn. What grows with each visit is never let go. */
export async function visitGames(app: AppPage, times: number): Promise<void> {
  for (let i = 0; i < times; i++) await [fish, slot][i % 2]!(app);
}
