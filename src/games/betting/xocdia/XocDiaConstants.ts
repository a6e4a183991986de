import { RoundPhase } from '../../../net/protocol/betting.ts';
import { BeadRoomConstants } from '../framework/roomConstants.ts';

export const XocDiaConstants = { ...BeadRoomConstants, ...RoundPhase } as const;
