import { DoanSoPhase } from '../../../net/protocol/doanSo.ts';
import { BeadRoomConstants } from '../framework/roomConstants.ts';

export const DoanSoConstants = { ...BeadRoomConstants, ...DoanSoPhase } as const;
