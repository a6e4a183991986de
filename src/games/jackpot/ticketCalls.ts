import { AppInfo } from '../../core/AppInfo.ts';
import { PreLoaderConfig } from '../../core/PreLoaderConfig.ts';
import { Jackpot2 } from '../../portal/Jackpot2.ts';

type OnReply = (reply: object) => void;
type OnFail = () => void;

/** What every step of a draw names. */
interface Step {
  ticket: number;
  tierId: number;
  digest: string | string[];
}

interface TicketCalls {
  countTickets(onReply: OnReply, onFail: OnFail): void;
  getPots(onReply: OnReply): void;
  chooseTier(step: Step, onReply: OnReply, onFail: OnFail): void;
  openCoin(index: number, step: Step, onReply: OnReply, onFail: OnFail): void;
}

/** The page object remembers the digest by itself. */
const pageObject: TicketCalls = {
  countTickets: (onReply, onFail) => Jackpot2.Jackpot2CountTicket(onReply, onFail),
  getPots: (onReply) => Jackpot2.Jackpot2GetAllCoin(onReply),
  chooseTier: ({ ticket, tierId }, onReply, onFail) =>
    Jackpot2.Jackpot2UpdateJackpotType(onReply, ticket, tierId, onFail),
  openCoin(index, { ticket, tierId }, onReply, onFail) {
    // It keeps the tier that was last asked for, even a refused one.
    Jackpot2.JackpotType = tierId;
    Jackpot2.Jackpot2OpenCard(onReply, ticket, index, onFail);
  },
};

const service = () => AppInfo.preLoader.webServiceController;

const webService: TicketCalls = {
  countTickets: (onReply, onFail) => service().jackpot2CountTicket(onReply, onFail),
  getPots: (onReply) => service().jackpot2GetAllCoin(onReply),
  chooseTier: ({ ticket, tierId, digest }, onReply, onFail) =>
    service().jackpot2UpdateJackpotType(ticket, tierId, digest, onReply, onFail),
  openCoin: (index, { ticket, tierId, digest }, onReply, onFail) =>
    service().jackpot2OpenCard(ticket, index, 0, tierId, digest, onReply, onFail),
};

/** The web calls of the tickets, in the mode that the configuration names. */
export const ticketCalls = (): TicketCalls => (PreLoaderConfig.isUseWS ? webService : pageObject);
