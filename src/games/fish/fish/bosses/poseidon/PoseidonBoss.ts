import { gsap } from 'gsap';
import { BanCaConstants } from '../../../../../rules/fish/BanCaConstants.ts';
import type { Step } from '../RouteRunner.ts';
import { earthQuake, SevenSeaBoss } from '../SevenSeaBoss.ts';
import { gallop } from '../steps.ts';
import { SeaGlow } from './SeaGlow.ts';
import { TridentStorm } from './TridentStorm.ts';

/** Frame of the swim at which his tail strikes. */
const STROKE = 26;
/** Seconds of his swim by which a stroke brings him forward, the most of it at once. */
const SURGE = 0.6;

/** Crosses the sea in bursts and throws thunder at every fish that he sees. */
export const PoseidonBoss = SevenSeaBoss(BanCaConstants.BOSS.POSEIDON, {
  scale: 0.9,
  play(boss) {
    const glow = new SeaGlow(boss);
    const storm = new TridentStorm(boss);

    const surge = (): void => {
      // As if he had set off earlier. A change of speed would bring him farther on phones that draw fewer frames.
      if (boss.runTween) gsap.to(boss.runTween, { startTime: `-=${SURGE}`, duration: 1, ease: 'power4.out' });
    };
    const swim = (): void => boss.show(boss.frames('fish103Swim'), { cue: { frame: STROKE, action: surge } });

    const attack: Step = (_, next) => {
      boss.show(boss.frames('fish103Attack'));
      glow.playBaseEffect();
      storm.start(() => {
        glow.stopBaseEffect();
        swim();
        next();
      });
    };
    return {
      route() {
        earthQuake(boss);
        swim();
        return gallop(boss, { fromLeft: true, y: 370, seconds: 20, attack });
      },
      end() {
        storm.dispose();
        glow.dispose();
      },
    };
  },
});
