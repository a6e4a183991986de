/*
 * Scripts a boss who gallops across the sea and attacks in two clips, the second of which slows
 * the fish and starts the fire. The steps run as a chain of callbacks, and end stops the fire
 * whatever stage the attack has reached.
 */
import { BanCaConstants } from '../../../../../rules/fish/BanCaConstants.ts';
import type { Step } from '../RouteRunner.ts';
import { earthQuake, SevenSeaBoss } from '../SevenSeaBoss.ts';
import { gallop } from '../steps.ts';
import { FireRain } from './FireRain.ts';

const ATTACK = 1 / 4;

/** Walks through the sea, roars, and sets it on fire; the fish hardly get away. */
export const CerberusBoss = SevenSeaBoss(BanCaConstants.BOSS.CERBERUS, {
  speed: 1 / 6,
  play(boss) {
    const { gameBoard } = boss.room;
    const fire = new FireRain(boss);

    const actionAttackOne: Step = (_, next) =>
      boss.show(boss.frames('fish105AttackOne'), { speed: ATTACK, onEnd: next });
    const actionAttackTwo: Step = (_, next) => {
      gameBoard.slowFishes([boss.type]);
      fire.start();
      const onEnd = (): void => {
        boss.showSwim();
        next();
      };
      boss.show(boss.frames('fish105AttackTwo'), { speed: ATTACK, onEnd });
    };
    // The second clip starts from the onEnd of the first, and the route goes on only when the
    // second has called next.
    const attack: Step = (_, next) => actionAttackOne(boss, () => actionAttackTwo(boss, next));
    return {
      route() {
        earthQuake(boss);
        // Id 4 enters from the left, id 5 from the right.
        return gallop(boss, { fromLeft: boss.id % 2 === 0, y: 370, seconds: 15, attack });
      },
      end: () => fire.stop(),
    };
  },
});
