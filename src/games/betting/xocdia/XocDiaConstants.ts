import { XocDiaPhase } from '../../../net/protocol/xocdia.ts';
import { BeadRoomConstants } from '../framework/roomConstants.ts';

export const XocDiaConstants = { ...BeadRoomConstants, ...XocDiaPhase } as const;
