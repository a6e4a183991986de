import type { Answers } from './Answers.ts';
import { blastAnswers } from './blasts.ts';
import { bossAnswers } from './bosses.ts';
import { itemAnswers } from './items.ts';
import { roomAnswers } from './room.ts';
import { shotAnswers } from './shots.ts';
import { sideGameAnswers } from './sideGames.ts';
import { skillAnswers } from './skills.ts';

/** The handlers for a logged-in player. Each group adds a line. */
export const answers: Answers[] = [
  roomAnswers,
  shotAnswers,
  skillAnswers,
  bossAnswers,
  blastAnswers,
  itemAnswers,
  sideGameAnswers,
];
