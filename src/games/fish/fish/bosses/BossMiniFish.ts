import { gsap } from 'gsap';
import { PreLoaderConfig } from '../../../../core/PreLoaderConfig.ts';
import { swimSeconds } from '../../../../rules/fish/fishTables.ts';
import { GIFT_BOX } from '../../../../rules/fish/fishTypes.ts';
import type { BossRecord } from './BossRecord.ts';
import { swimThrough } from './steps.ts';

/** Where a caught one opens. */
const STAGE = { x: 640, y: 290 };
const LEAN = Math.PI / 32;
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
        gsap.fromTo(
          boss.movie,
          { rotation: -LEAN },
          {
            rotation: LEAN,
            duration: 0.1,
            repeat: 7,
            yoyo: true,
            ease: 'sine.inOut',
            overwrite: true,
            onComplete: rest,
          },
        );
      },
      die(gone) {
        boss.movie.play();
        gsap.to(boss, { rotation: 0, duration: 0.5 });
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
