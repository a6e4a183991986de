import { PreLoaderConfig } from '../core/PreLoaderConfig.ts';
import { saveInfoDevice } from '../core/utilities/deviceLog.ts';
import { validateLogin } from '../core/utilities/validateLogin.ts';
import { platform } from '../platform/Platform.ts';
import { ClientWebHelper } from '../portal/ClientWebHelper.ts';

declare module '../core/PreLoaderConfig.ts' {
  interface PreLoaderConfig {
    /** Coins may be exchanged whatever SIM is in the phone. */
    IgnoreCheckSim?: boolean;
    /** Mobile country codes where they may be exchanged. */
    listConditionRecharge?: { mcc: number }[];
  }
}

/** Whether coins can be withdrawn on this phone; undefined when the SIM can't be read. */
export async function mayWithdraw(): Promise<boolean | undefined> {
  if (PreLoaderConfig.IgnoreCheckSim) return true;
  const sim = await platform.simInfo?.().catch(() => undefined);
  if (!sim) return undefined;
  saveInfoDevice(JSON.stringify(sim));
  const country = parseInt(String(sim.mcc), 10);
  const isAllowed = PreLoaderConfig.listConditionRecharge?.some(({ mcc }) => mcc === country) ?? false;
  if (isAllowed) ClientWebHelper.InfoCheckSimSave(true, validateLogin('InfoCheckSimSave'));
  return isAllowed;
}
