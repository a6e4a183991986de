import { AppInfo } from '../../../core/AppInfo.ts';
import { BanCaConstants } from '../../../rules/fish/BanCaConstants.ts';

/** A boss's own room has his number. In Poseidon's, the marks on the fish have one size for all. */
export const isPoseidonsSea = (): boolean => AppInfo.GameInfo.roomSevenSeaKind === BanCaConstants.BOSS.POSEIDON;
