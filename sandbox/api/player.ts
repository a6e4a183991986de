import { ErrorCode } from '../../src/net/protocol/ErrorCode.ts';
import { bagOf } from '../games/fish/items/stock.ts';
import type { Player } from '../Players.ts';
import type { Portal } from '../Portal.ts';
import { toLanguage } from '../site/Localized.ts';
import { Refusal } from './ApiMethod.ts';
import type { ApiCall, ApiMethod, ApiMethods } from './ApiMethod.ts';
import { numberArgument } from './arguments.ts';

export function signedIn({ signIn }: Pick<ApiCall, 'signIn'>): Player {
  const { player } = signIn;
  if (!player) throw new Refusal(ErrorCode.WSError.TOKENTIMEOUT, 'Please sign in');
  return player;
}

const vipRecord = ({ vip }: Player) => ({ Level: vip, Name: `VIP ${vip}`, Image: '' });

function fullRecord(portal: Portal, player: Player) {
  return {
    UserId: player.id,
    DisplayName: player.displayName,
    // Differs from the display name, so that tests notice where the app mixes up the two.
    NickName: `@${player.displayName}`,
    IsEnableEventGiftCode: true,
    Avatar: player.avatar,
    Coin: portal.wallet.balance(player.id),
    Level: player.level,
    TotalExp: player.level * 1000 - 650,
    NextLevelExperience: player.level * 1000,
    Vip: vipRecord(player),
  };
}

/** A gift that a test ordered under the method's name; each is given once. */
const orderedGift =
  (method: string): ApiMethod =>
  ({ portal }) => {
    const gift = portal.outcomes.take(method);
    if (!gift) throw new Refusal(0, '');
    return gift;
  };

export const playerApi = {
  LoadFullInfoUser: (call) => fullRecord(call.portal, signedIn(call)),
  LoadInfoUserViaID: (call) => {
    const player = call.portal.players.get(numberArgument(call, 'UserID'));
    if (!player) throw new Refusal(0, 'There is no such player');
    return fullRecord(call.portal, player);
  },
  LoadInfoUser: (call) => {
    const player = signedIn(call);
    return {
      UserId: player.id,
      AvatarLink: player.avatar,
      Avatar: player.avatar,
      Nickname: player.displayName,
      Vip: vipRecord(player),
      VQConfig: { Code: 1, Message: '' },
      IsUpdateProfile: true,
    };
  },
  ItemUserGetInfo: (call) => bagOf(signedIn(call), toLanguage(call.envelope['Lang'])),
  EventBonusInHall: (call) => call.portal.masterBalance(signedIn(call).id),
  UserShowAward: orderedGift('UserShowAward'),
  UserShowAwardBonus: orderedGift('UserShowAwardBonus'),
} satisfies ApiMethods;
