import { gsap } from 'gsap';
import { PreLoaderConfig } from '../../../../core/PreLoaderConfig.ts';
import { swimSeconds } from '../../../../rules/fish/fishTables.ts';
import { GIFT_BOX } from '../../../../rules/fish/fishTypes.ts';
import type { BossRecord } from './BossRecord.ts';
import { swimThrough } from './steps.ts';

/** Where a caught one opens. */
const STAGE = { x: 640, y: 290 };
const LEAN = Math.PI / 32;
const WOBBLE_SECONDS = 0.8;
/** An ease that swings beyond both ends before it settles. */
const jagged = gsap.utils.interpolate([0, 1.9, -0.8, 1.6, -0.3, 1]);
/** However large it is drawn. */
const BOX = 120;

/** Swims a path of the server's like any fish. Caught, it glides to the middle and opens there. */
export const BossMiniFish = (type: number): BossRecord => ({
  atlas: 'AtlasBossMini',
  heading: type === GIFT_BOX ? 'fixed' : 'along',
  holdsPlaylist: true,
  music: { play: (sounds) => sounds.playSoundMiniBoss(), stop: (sounds) => sounds.stopSoundMiniBoss() },
  isBossMap: false,
  showsWinLate: true,
  play(boss) {
    boss.resizeBox(BOX, BOX);
    return {
      route: (path) => [swimThrough(path, swimSeconds(path, type, PreLoaderConfig.TimeFishMove))],
      leave: () => boss.onFishSwimComplete(),
      onHit() {
        const rest = (): void => void (boss.movie.rotation = 0);
        const wobble = { duration: WOBBLE_SECONDS, ease: jagged, overwrite: true, onComplete: rest };
        gsap.fromTo(boss.movie, { rotation: -LEAN }, { rotation: LEAN, ...wobble });
      },
      die(gone) {
        boss.endMusic();
        boss.movie.play();
        gsap.to(boss.position, {
          ...STAGE,
          duration: 1,
          ease: 'none',
          onComplete: () => {
            boss.showWin();
            boss.show(boss.frames(`fish${GIFT_BOX}Die`), { onEnd: () => undefined });
            boss.room.soundController.playHopQuaNo();
            boss.after(2, gone);
          },
        });
      },
    };
  },
});
