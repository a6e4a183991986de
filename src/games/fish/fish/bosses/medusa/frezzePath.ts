import type { Step } from '../RouteRunner.ts';
import { changAtlasTextute, views } from './medusaViews.ts';

/** Frame at which her look turns to stone. */
const LOOK = 12;

/** How she looks at each seat, and to which side of her it lies. Her views are named after where she is in them. */
const looks = [
  { view: views.TopRight, side: -1, down: 1 },
  { view: views.TopLeft, side: 1, down: 1 },
  { view: views.BotLeft, side: 1, down: -1 },
  { view: views.BotRight, side: -1, down: -1 },
] as const;

/** The fish between her and a player turn to stone, and so does his gun. */
export const frezzePath =
  (position: 0 | 1 | 2 | 3): Step =>
  (boss, next) => {
    const { view, side, down } = looks[position];
    const { gameBoard, seats } = boss.room;
    const look = (): void => {
      const { width, height } = boss.movie.texture;
      for (const fish of gameBoard.listFish) {
        const aside = (fish.stageX - boss.position.x) * side;
        const below = (fish.stageY - boss.position.y) * down;
        if (aside > 0 && aside < width && below > 0 && below < height) fish.states.stone();
      }
    };
    const onEnd = (): void => {
      seats.getUserSeatByPosition(position)?.medusaCrowdControl();
      next();
    };
    changAtlasTextute(boss, view, 'Frezze', { cue: { frame: LOOK, action: look }, onEnd });
  };
