import { gsap } from 'gsap';
import { Rectangle } from 'pixi.js';
import { AppInfo } from '../../../../../core/AppInfo.ts';
import { checkCollision } from '../../../../../core/utilities/lists.ts';
import { MovieClip } from '../../../../../ui/extensions/MovieClip.ts';
import type { Boss } from '../Boss.ts';
import { hits } from '../hits.ts';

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
  const arrow = layerEffect.addChild(new MovieClip(boss.frames('MedusaArrow')));
  arrow.anchor.set(0.5);
  arrow.animationSpeed = 1 / 6;
  arrow.rotation = angle;
  arrow.position.set(x, y);
  arrow.play();
  const { width, height } = arrow.texture;
  const tip = new Rectangle(0, 0, width, height);
  const isMet = (box: Rectangle): boolean => checkCollision(tip, box);
  const distance = Math.hypot(x, y) + STAGE;
  gsap.to(arrow.position, {
    x: x - distance * Math.cos(angle),
    y: y - distance * Math.sin(angle),
    duration: SECONDS,
    ease: 'none',
    onUpdate() {
      tip.x = arrow.position.x - width / 2;
      tip.y = arrow.position.y - height / 2;
      for (const fish of gameBoard.listFish) if (hits(fish, isMet)) fish.states.stone();
    },
    onComplete: () => arrow.destroy(),
  });
}
