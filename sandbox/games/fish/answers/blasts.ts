import { FishReports } from '../../../../src/net/protocol/fish/reports.ts';
import { blast } from '../blasts.ts';
import type { Answers } from './Answers.ts';
import { onReport } from './onReport.ts';

export const blastAnswers: Answers = (peer, table, player) => {
  onReport(peer, player, FishReports.catchBoomFish, ({ bombFish, fishIds }) => blast(table, player, bombFish, fishIds));
};
