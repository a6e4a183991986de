import { AppInfo } from '../../../core/AppInfo.ts';
import { GlobalConstants } from '../../../core/GlobalConstants.ts';
import { PreLoaderConfig } from '../../../core/PreLoaderConfig.ts';
import { messageText } from '../../../core/texts.ts';
import { ClientWebHelper } from '../../../portal/ClientWebHelper.ts';
import { coinsNeeded, registerForTournament } from './registration.ts';

declare module '../../../core/PreLoaderConfig.ts' {
  interface PreLoaderConfig {
    /** Coins are bought in the app's own popup, not on the portal's page. */
    isUseWS?: boolean;
  }
}

/** Registers from the lobby; false when the player has too few coins and is offered some. */
export function joinFromLobby(roomKind: number): boolean {
  const { popUpController } = AppInfo.preLoader;
  const offer = (buyCoins: () => void): false => {
    popUpController.showPopupNotifyNapGold(messageText('NotEnoughCoinToJoin'), buyCoins);
    return false;
  };
  const { money } = AppInfo.MyInfo;
  if (money === 0) {
    return offer(() => {
      const { BehaviorUser, callBehaviorUser } = GlobalConstants;
      callBehaviorUser(BehaviorUser.lobbyMain, BehaviorUser.deposit);
      ClientWebHelper.showDepositBrisa();
    });
  }
  if (money < coinsNeeded(roomKind)) {
    return offer(() => (PreLoaderConfig.isUseWS ? popUpController.showPopupNapXu() : ClientWebHelper.showDeposit()));
  }
  registerForTournament(roomKind);
  return true;
}

/** In a fish room the player has already met the room's minimum balance. */
export function joinFromGame(roomKind: number): boolean {
  const { popUpController } = AppInfo.preLoader;
  if (AppInfo.MyInfo.money === 0) {
    popUpController.showPopupNotifyNapGold(messageText('NotEnoughCoinToJoin'), () => popUpController.showPopupNapXu());
    return false;
  }
  registerForTournament(roomKind);
  return true;
}
