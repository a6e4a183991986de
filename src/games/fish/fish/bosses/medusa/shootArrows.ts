import { gsap } from 'gsap';
import { AppInfo } from '../../../../../core/AppInfo.ts';
import { MovieClip } from '../../../../../ui/extensions/MovieClip.ts';
import { isUnder } from '../../../guns/fishUnder.ts';
import type { Boss } from '../Boss.ts';

const ARROWS = 5;
const SPREAD = 18;
const SECONDS = 1.5;
const STAGE = 1280;

/** A fan of arrows away from her face. Whatever they meet turns to stone. */
export function shootArrows(boss: Boss, facing: number): void {
  if (AppInfo.GameInfo.tournamentRoom) return;
  for (let k = 0; k < ARROWS; k++) shoot(boss, ((facing + k * SPREAD) * Math.PI) / 180);
}

function shoot(boss: Boss, angle: number): void {
  const { gameBoard, layerEffect } = boss.room;
  const { x, y } = boss.position;
  const look = { anchor: 0.5, animationSpeed: 1 / 6, autoPlay: true, rotation: angle, x, y };
  const arrow = layerEffect.addChild(new MovieClip(boss.frames('MedusaArrow'), look));
  const { width, height } = arrow.texture;
  const tip = { x: 0, y: 0, width, height };
  const distance = Math.hypot(x, y) + STAGE;
  gsap.to(arrow.position, {
    x: x - distance * Math.cos(angle),
    y: y - distance * Math.sin(angle),
    duration: SECONDS,
    ease: 'none',
    onUpdate() {
      tip.x = arrow.position.x - width / 2;
      tip.y = arrow.position.y - height / 2;
      for (const fish of gameBoard.listFish) if (isUnder(fish, tip)) fish.states.stone();
    },
    onComplete: () => arrow.destroy(),
  });
}
