import type { AppPage } from '../../tools/AppPage.ts';

const MOST_TAPS = 50;

/** A tap on a mini game's icon does nothing until the game has logged in, so it is repeated. */
export async function openMiniGame(app: AppPage, icon: string, game: string): Promise<void> {
  for (let taps = 0; taps < MOST_TAPS && !(await app.find(game)); taps++) {
    if (!(await app.find('miniGameList'))) await app.tap('miniGameButton');
    await app.tap(icon);
  }
  await app.waitFor(game);
}
