import type { BossRecord } from '../BossRecord.ts';
import { sinkAway } from '../sinkAway.ts';
import { appear, swimThrough, wait } from '../steps.ts';
import { Melody } from './Melody.ts';
import { MermaidBackgroundEffect } from './MermaidBackgroundEffect.ts';

const LEG = 40;
/** Frame of the swim at which she plucks a string. */
const PLUCK = 24;

/** Swims right across the sea and back and turns all new fish into notes. */
export const MermaidBoss: BossRecord = {
  atlas: 'AtlasBossSevenSeaFish104',
  swim: 'fish104Swim',
  speed: 1 / 1.5,
  heading: 'along',
  music: '',
  isBossMap: true,
  play(boss) {
    const { gameBoard, soundController } = boss.room;
    const melody = new Melody(boss);
    const background = new MermaidBackgroundEffect(boss);
    const [w, h] = [boss.movie.width / 2, boss.movie.height / 2];
    const [corner, farCorner] = [
      { x: -w, y: -h },
      { x: 1280 + w, y: 720 + h },
    ];
    return {
      held: melody.fish,
      route() {
        soundController.playBGMerMaid();
        for (const fish of gameBoard.listFish) if (fish !== boss && !fish.isNote) fish.runOutOfView();
        boss.show(boss.frames('fish104Swim'), { cue: { frame: PLUCK, action: () => melody.pluck() } });
        return [
          appear(corner.x, corner.y),
          wait(2),
          (_, next) => {
            background.show();
            next();
          },
          swimThrough([corner, { x: 695, y: 415 }, farCorner], LEG),
          swimThrough([farCorner, { x: 265, y: 130 }, corner], LEG),
        ];
      },
      die: (gone) => sinkAway(boss, 'fish104Die', gone),
      end() {
        soundController.stopBGMerMaid();
        melody.end();
        background.hide();
      },
    };
  },
};
