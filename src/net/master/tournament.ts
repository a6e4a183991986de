import { AppInfo } from '../../core/AppInfo.ts';
import { now } from '../../core/clock.ts';
import type { Values } from '../protocol/fields.ts';
import { MasterReplies } from '../protocol/masterMessages.ts';
import type { Message } from '../protocol/Message.ts';
import type { MasterReceiveController } from './MasterReceiveController.ts';

const messages = {
  open: MasterReplies.tournamentOpen,
  accepted: MasterReplies.tournamentAccepted,
  /** The room is ready: `useGameServer` and connect. */
  server: MasterReplies.tournamentServer,
  waiting: MasterReplies.tournamentWaiting,
  playing: MasterReplies.tournamentPlaying,
  cancelled: MasterReplies.tournamentCancelled,
  partner: MasterReplies.tournamentPartner,
};

type Messages = typeof messages;
type NewsOf<K extends keyof Messages> = Messages[K] extends Message<infer F> ? { type: K; values: Values<F> } : never;

/** The master server's tournament messages, for the tournament panels. */
export type TournamentNews = { [K in keyof Messages]: NewsOf<K> }[keyof Messages];

export function tellTournament(message: DataView, sub: number, controller: MasterReceiveController): void {
  const found = Object.entries(messages).find(([, kind]) => kind.sub === sub);
  if (!found) return;
  const [type, kind] = found;
  const news = { type, values: kind.decode(message) } as TournamentNews;
  noteState(news);
  if (news.type === 'accepted') beginsAt = now() + news.values.seconds;
  controller.onTournamentObservable.notifyObservers(news);
}

/** Milliseconds in which a player who comes back from another game is still taken to a tournament that has begun. */
const LATEST_ENTRY = 60_000;
let ending: ReturnType<typeof setTimeout> | undefined;
/** When the tournament begins that the player has joined last. */
let beginsAt = 0;

/** Whether a tournament has begun without the player who had joined it; true only once. The server may still call. */
export function missesTournament(): boolean {
  const { accpectTournament, canConnectTour } = AppInfo.GameInfo;
  if (!accpectTournament || canConnectTour || now() < beginsAt) return false;
  beginsAt = Infinity;
  clearTimeout(ending);
  ending = setTimeout(forgetRegistration, LATEST_ENTRY);
  return true;
}

const forgetRegistration = (): void =>
  void Object.assign(AppInfo.GameInfo, { accpectTournament: false, canConnectTour: false });

function noteState({ type }: TournamentNews): void {
  const { GameInfo } = AppInfo;
  if (type === 'open' || type === 'accepted' || type === 'server') clearTimeout(ending);
  if (type === 'open') GameInfo.tourRunning = true;
  if (type === 'accepted') GameInfo.accpectTournament = true;
  if (type === 'server') {
    GameInfo.canConnectTour = true;
    ending = setTimeout(forgetRegistration, LATEST_ENTRY);
  }
  if (type === 'cancelled') {
    GameInfo.tourRunning = false;
    forgetRegistration();
  }
}
