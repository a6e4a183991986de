import { gsap } from 'gsap';
import { Graphics, Sprite } from 'pixi.js';
import { MovieClip } from '../../../../../ui/extensions/MovieClip.ts';
import type { Boss } from '../Boss.ts';
import { bossTimes } from '../bossConfig.ts';

/** Seconds until light breaks out of the stone, and until she is gone. */
const LIGHT = 3;
const GONE = 5;
/** The room empties quickly behind her. */
const HURRY = 5;

/** Stone spreads over a killed Medusa from the middle, and in a burst of light she is gone. */
export function turnToStone(boss: Boss, gone: () => void): void {
  const { timeShowFrezzeMedusa, timeShowCutHead } = bossTimes();
  spreadStone(boss, timeShowFrezzeMedusa / 1000);
  boss.after(timeShowCutHead / 1000 + LIGHT, () => showLight(boss));
  boss.after(timeShowCutHead / 1000 + GONE, gone);
  wakeFish(boss);
}

function spreadStone(boss: Boss, seconds: number): void {
  const { movie } = boss;
  movie.anchor.set(0.5);
  movie.scale.x = 1;
  movie.textures = boss.frames('MedusaBodyAfterDie');
  movie.stop();
  const stone = boss.addChild(new Sprite({ texture: boss.frames('MedusaBodyDie')[0], anchor: 0.5 }));
  const spread = boss.addChild(new Graphics().circle(0, 0, stone.width).fill(0xffffff));
  spread.scale.set(0);
  stone.mask = spread;
  gsap.to(spread.scale, { x: 1, y: 1, duration: seconds, ease: 'none', onComplete: () => boss.showWin() });
}

function showLight(boss: Boss): void {
  const light = boss.addChild(
    new MovieClip(boss.frames('MedusaLight'), { anchor: 0.5, animationSpeed: 1 / 6, autoPlay: true }),
  );
  gsap.to(light, { rotation: 2 * Math.PI, duration: 5, ease: 'none', repeat: -1 });
}

function wakeFish({ room }: Boss): void {
  for (const fish of room.gameBoard.listFish) {
    fish.states.unStone();
    fish.states.unStun();
    fish.runTween?.timeScale(HURRY);
  }
}
