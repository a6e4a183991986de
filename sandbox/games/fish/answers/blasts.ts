import { FishRequests } from '../../../../src/net/protocol/fishRequests.ts';
import { blast } from '../blasts.ts';
import type { Answers } from './Answers.ts';

export const blastAnswers: Answers = (peer, table, player) => {
  peer.on(FishRequests.catchBoomFish, ({ bombFish, fishIds }) => blast(table, player, bombFish, fishIds));
};
