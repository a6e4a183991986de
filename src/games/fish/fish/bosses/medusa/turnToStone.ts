import { gsap } from 'gsap';
import { Graphics } from 'pixi.js';
import { MovieClip } from '../../../../../ui/extensions/MovieClip.ts';
import type { Boss } from '../Boss.ts';
import { bossTimes } from '../bossConfig.ts';

const LIGHT = 3;
const GONE = 5;
/** The room empties quickly behind her. */
const HURRY = 5;

/** Stone spreads over a killed Medusa from the middle, and in a burst of light she is gone. */
export function turnToStone(boss: Boss, gone: () => void): void {
  const { timeShowFrezzeMedusa, timeShowCutHead } = bossTimes();
  boss.movie.anchor.set(0.5);
  boss.movie.scale.x = 1;
  boss.show(boss.frames('MedusaBodyAfterDie'));

  const stone = boss.addChild(new MovieClip(boss.frames('MedusaBodyDie')));
  stone.anchor.set(0.5);
  const spread = boss.addChild(new Graphics().circle(0, 0, stone.width).fill(0xffffff));
  spread.scale.set(0);
  stone.mask = spread;
  gsap.to(spread.scale, {
    x: 1,
    y: 1,
    duration: timeShowFrezzeMedusa / 1000,
    ease: 'none',
    onComplete: () => boss.showWin(),
  });

  const light = boss.addChildAt(new MovieClip(boss.frames('MedusaLight')), 0);
  light.anchor.set(0.5);
  light.animationSpeed = 1 / 6;
  light.visible = false;
  boss.after(timeShowCutHead / 1000 + LIGHT, () => {
    light.visible = true;
    light.play();
    gsap.to(light, { rotation: 2 * Math.PI, duration: 5, ease: 'none', repeat: -1 });
  });
  boss.after(timeShowCutHead / 1000 + GONE, gone);
  wakeFish(boss);
}

function wakeFish({ room }: Boss): void {
  for (const fish of room.gameBoard.listFish) {
    fish.states.release('stone');
    fish.states.release('stun');
    fish.runTween?.timeScale(HURRY);
  }
}
