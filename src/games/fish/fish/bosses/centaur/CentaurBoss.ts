/*
 * Builds a boss record whose play makes one storm for the boss and returns the callbacks that
 * share it. The route gallops across the sea with an attack step: the sky darkens while the attack
 * clip runs, and the strike follows when the clip ends. Dying plays a clip, then an explosion, and
 * outside a tournament room hands over to the transfer screen.
 */
import { gsap } from 'gsap';
import { AppInfo } from '../../../../../core/AppInfo.ts';
import { textures } from '../../../../../net/resources/Atlases.ts';
import { MovieClip } from '../../../../../ui/extensions/MovieClip.ts';
import type { Boss } from '../Boss.ts';
import type { BossRecord } from '../BossRecord.ts';
import type { Step } from '../RouteRunner.ts';
import { gallop } from '../steps.ts';
import { CompoThunder } from './CompoThunder.ts';

const ATTACK = 1 / 3;

/** Gallops through the sea and stuns all fish with a thunderstorm. */
export const CentaurBoss: BossRecord = {
  atlas: 'AtlasBossCentaur',
  swimFrames: () => textures('AtlasBossCentaur', 'fish102Swim'),
  shadowAlpha: 0.5,
  hasStillLock: true,
  isBossMap: true,
  play(boss) {
    const { gameBoard, displayController } = boss.room;
    const storm = new CompoThunder(boss);
    const attack: Step = (_, next) => {
      storm.darken();
      const strike = (): void => {
        boss.room.strongVibration();
        storm.rain();
        gameBoard.stunFishes([boss.type]);
        boss.showSwim();
        next();
      };
      boss.show(boss.frames('fish102Attack'), { speed: ATTACK, onEnd: strike });
    };
    return {
      route: () => gallop(boss, { fromLeft: boss.id % 2 === 0, y: 330, seconds: 20, attack }),
      die(gone) {
        // Read once, so that the flag and the later choice of the transfer screen agree even if
        // the room changes while he dies.
        const { tournamentRoom } = AppInfo.GameInfo;
        gameBoard.medusaDie = !tournamentRoom;
        const end = (): void => {
          gone();
          if (!tournamentRoom) displayController.transfers.startTransferScreen();
        };
        boss.show(boss.frames('fish102Die'), { onEnd: () => explode(boss, end) });
      },
      end: () => storm.dispose(),
    };
  },
};

/**
 * The blast lies over the fading body. The body is gone after 0.4 s, while onEnd waits for the
 * last frame of the blast, which comes because the clip does not loop.
 */
function explode(boss: Boss, onEnd: () => void): void {
  const look = { anchor: 0.5, scale: 2, animationSpeed: 1 / 4, loop: false, autoPlay: true, onComplete: onEnd };
  boss.addChild(new MovieClip(textures('AtlasEffectsInGame', 'EffectBoom'), look));
  gsap.to(boss.movie, { alpha: 0, duration: 0.4 });
}
