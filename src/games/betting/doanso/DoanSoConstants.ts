import { RoundPhase } from '../../../net/protocol/betting.ts';
import { BeadRoomConstants } from '../framework/roomConstants.ts';

export const DoanSoConstants = { ...BeadRoomConstants, ...RoundPhase } as const;
