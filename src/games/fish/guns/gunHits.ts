import { gsap } from 'gsap';
import { textures } from '../../../net/resources/Atlases.ts';
import type { EntityFish } from '../fish/EntityFish.ts';

/** What the special shots of boss guns do to a fish that is still there. */
export function hitBulletCentaur({ room, stageX, stageY }: EntityFish): void {
  const { movies } = room.displayController.skills;
  movies.play(textures('AtlasGun102', 'bullet102Boom'), room.layerEffect, stageX, stageY, { speed: 1 / 3, scale: 0.5 });
}

export function hitBulletCerberus({ room, stageX, stageY }: EntityFish): void {
  const { movies } = room.displayController.skills;
  const burst = movies.take(textures('AtlasGun105', 'bullet105explode'), room.layerEffect);
  burst.position.set(stageX, stageY);
  burst.animationSpeed = 0.25;
  burst.play();
  const end = (): void => movies.release(burst);
  const pulse = { x: 0.8, y: 0.8, duration: 0.2, ease: 'none', repeat: 3, yoyo: true, onComplete: end };
  gsap.fromTo(burst.scale, { x: 0.3, y: 0.3 }, pulse);
}

export function hitBulletMermaid({ room, stageX, stageY, states }: EntityFish): void {
  const { movies } = room.displayController.skills;
  movies.play(textures('AtlasGun104', 'bullet104explode'), room.layerEffect, stageX, stageY, { speed: 0.25 });
  states.effectSlow();
}
