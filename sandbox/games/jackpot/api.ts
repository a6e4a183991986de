import { JackpotWireKeys as Key, TopWinKind } from '../../../src/net/protocol/jackpot.ts';
import type { PickRecord } from '../../../src/net/protocol/jackpot.ts';
import { argument, Refusal } from '../../api/ApiMethod.ts';
import type { ApiCall, ApiMethod } from '../../api/ApiMethod.ts';
import { numberArgument } from '../../api/arguments.ts';
import { signedIn } from '../../api/player.ts';
import { Refused } from '../../gameServer/Game.ts';
import type { Player } from '../../Players.ts';
import { TicketOffice } from './TicketOffice.ts';

/** How many winners the slots' top bar lists. */
const TOP_BAR_WINNERS = 5;
const MAJOR_INDEX = 2;

const potsOf = ({ portal }: ApiCall) => TicketOffice.of(portal).pots;

/** A step of a draw, with the office's refusals in the web API's form. */
const step =
  (run: (office: TicketOffice, player: Player, call: ApiCall) => unknown): ApiMethod =>
  (call) => {
    try {
      return run(TicketOffice.of(call.portal), signedIn(call), call);
    } catch (error) {
      throw error instanceof Refused ? new Refusal(0, error.message) : error;
    }
  };

export const jackpotApi = {
  Jackpot2CountTicket: step((office, player) => office.ticket(player)),
  Jackpot2UpdateJackpotType: step((office, player, call) => {
    office.checkTicket(player, numberArgument(call, 'TicketID'), argument(call, 'FlashVar'));
    return office.chooseTier(player, numberArgument(call, 'JackpotType'));
  }),
  Jackpot2OpenCard: step((office, player, call): PickRecord => {
    const tierId = numberArgument(call, 'JackpotType');
    office.checkTicket(player, numberArgument(call, 'TicketID'), argument(call, 'FlashVar'), tierId);
    const { item, end } = office.pick(player, numberArgument(call, 'IndexOpen'));
    return { ...item, ...end, [Key.JACKPOT_IS_END]: end !== undefined };
  }),

  Jackpot2GetAllCoin: (call) => potsOf(call).amounts,
  Jackpot2GetAllTop: (call) => ({
    ArrListTop: potsOf(call)
      .topWinners(TopWinKind.RECENT)
      .slice(0, TOP_BAR_WINNERS)
      .map(({ nickName, coin, type }) => ({ NickName: nickName, WinCoin: coin, JackpotType: type })),
  }),
  GetInfoJackPot: (call) => potsOf(call).amounts.map((Coin, i) => ({ JackpotType: i + 1, Coin })),
  VipJackPotGame: (call) => ({ GameId: argument(call, 'GameId'), Coin: potsOf(call).amounts[MAJOR_INDEX] }),
} satisfies Record<string, ApiMethod>;
