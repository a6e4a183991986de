import { FishRequests } from '../../../src/net/protocol/fishRequests.ts';
import type { Answers } from './Answers.ts';

export const skillAnswers: Answers = (peer) => {
  peer.on(FishRequests.getSkillList, () => {});
};
