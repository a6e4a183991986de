import { textures } from '../../../net/resources/Atlases.ts';
import type { EntityFish } from '../fish/EntityFish.ts';

/** What the special shots of boss guns do to a fish that is still there. */
export function hitBulletCentaur({ room, stageX, stageY }: EntityFish): void {
  const { movies } = room.displayController.skills;
  movies.play(textures('AtlasGun102', 'bullet102Boom'), room.layerEffect, stageX, stageY, { speed: 1 / 3, scale: 0.5 });
}

export function hitBulletMermaid({ room, stageX, stageY, states }: EntityFish): void {
  const { movies } = room.displayController.skills;
  movies.play(textures('AtlasGun104', 'bullet104explode'), room.layerEffect, stageX, stageY, { speed: 0.25 });
  states.effectSlow();
}
