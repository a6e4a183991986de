import { gsap } from 'gsap';
import { Graphics } from 'pixi.js';
import { MovieClip } from '../../../../../ui/extensions/MovieClip.ts';
import type { Boss } from '../Boss.ts';
import { bossTimes } from '../bossConfig.ts';

/** Seconds until light breaks out of the stone, and until she is gone. */
const LIGHT = 3;
const GONE = 5;
const CRACK = 1 / 25;
/** The room empties quickly behind her. */
const HURRY = 5;

/** Stone spreads over a killed Medusa from the middle, cracks, and in a burst of light she is gone. */
export function turnToStone(boss: Boss, gone: () => void): void {
  const { timeShowFrezzeMedusa, timeShowCutHead } = bossTimes();
  spreadStone(boss, timeShowFrezzeMedusa / 1000);
  boss.after(timeShowCutHead / 1000 + LIGHT, () => crack(boss));
  boss.after(timeShowCutHead / 1000 + GONE, gone);
  wakeFish(boss);
}

function spreadStone(boss: Boss, seconds: number): void {
  const { movie } = boss;
  const whole = boss.frames('MedusaBodyDie');
  const stone = boss.addChild(new MovieClip(whole));
  stone.anchor.set(0.5);
  // The stone looks to the right; her views are held at the side of her back.
  stone.scale.x = movie.anchor.x > 0.5 ? -movie.scale.x : movie.scale.x;
  const spread = boss.addChild(new Graphics().circle(0, 0, stone.width).fill(0xffffff));
  spread.scale.set(0);
  stone.mask = spread;
  const onComplete = (): void => {
    movie.anchor.set(0.5);
    movie.scale.x = stone.scale.x;
    boss.show(whole);
    stone.destroy();
    spread.destroy();
    boss.showWin();
  };
  gsap.to(spread.scale, { x: 1, y: 1, duration: seconds, ease: 'none', onComplete });
}

function crack(boss: Boss): void {
  boss.show(boss.frames('MedusaBodyAfterDie'), { speed: CRACK, onEnd: () => undefined });
  const light = boss.addChildAt(new MovieClip(boss.frames('MedusaLight')), 0);
  light.anchor.set(0.5);
  light.animationSpeed = 1 / 6;
  light.play();
  gsap.to(light, { rotation: 2 * Math.PI, duration: 5, ease: 'none', repeat: -1 });
}

function wakeFish({ room }: Boss): void {
  for (const fish of room.gameBoard.listFish) {
    fish.states.release('stone');
    fish.states.release('stun');
    fish.runTween?.timeScale(HURRY);
  }
}
