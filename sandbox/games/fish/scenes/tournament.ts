import { MasterReplies } from '../../../../src/net/protocol/masterMessages.ts';
import { push } from '../../../master/signedIn.ts';
import { Tournament, tournamentPrizes } from '../../../master/Tournament.ts';
import { inPlayersLanguage } from '../../../site/Localized.ts';
import { Match } from '../bonus/Match.ts';
import type { Seated } from '../FishPlayer.ts';
import type { FishTable } from '../FishTable.ts';
import { sideGameMessages as say } from '../texts/sideGames.ts';
import { quiet } from './quiet.ts';
import { together } from './Scene.ts';
import type { Scene } from './Scene.ts';

/** Seconds for the players to take their seats. */
const ARRIVAL = 3;
/** Milliseconds from the end to the result message: the players are in the lobby then. */
const NEWS = 2500;

/** One match, after which everybody returns to the lobby. */
const tournament =
  (prize: number): Scene =>
  (table) => {
    const { times } = Tournament.of(table.portal);
    const end = (winners: Seated[]): void => {
      for (const player of table.players.slice()) table.dismiss(player);
      table.closeIfEmpty();
      setTimeout(() => praise(table, winners, prize), NEWS).unref();
    };
    const timer = setTimeout(() => (table.match = new Match(table, times, prize, end)), ARRIVAL * 1000).unref();
    return together(quiet(table), {
      stop: () => {
        clearTimeout(timer);
        table.match?.stop();
      },
    });
  };

/** In each recipient's language. */
function praise({ portal }: FishTable, winners: Seated[], reward: number): void {
  for (const player of portal.players.all()) {
    const detail = inPlayersLanguage(say.TournamentWon, player);
    for (const { name: title } of winners) {
      push(portal, player.id, MasterReplies.achievement, { title, reward, linkImage: '', detail });
    }
  }
}

export const tournamentScenes: Record<string, Scene> = Object.fromEntries(
  Object.entries(tournamentPrizes).map(([kind, prize]) => [`tournament-${kind}`, tournament(prize)]),
);
