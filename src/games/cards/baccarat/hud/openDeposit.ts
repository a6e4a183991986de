import { PreLoaderConfig } from '../../../../core/PreLoaderConfig.ts';
import { BehaviorUser, callBehaviorUser } from '../../../../core/usageReport.ts';
import { ClientWebHelper } from '../../../../portal/ClientWebHelper.ts';

export function openDeposit(): void {
  callBehaviorUser(BehaviorUser.screenMiniGame, BehaviorUser.deposit, { gameId: PreLoaderConfig.GameID });
  ClientWebHelper.showDeposit();
}
