import { AppInfo } from '../../../../../core/AppInfo.ts';
import { textures } from '../../../../../net/resources/Atlases.ts';
import type { BossRecord } from '../BossRecord.ts';
import type { Step } from '../RouteRunner.ts';
import { appear, swimTo } from '../steps.ts';
import { frezzePath } from './frezzePath.ts';
import { MedusaComingEffect } from './MedusaComingEffect.ts';
import { addTextureBossAvoidLag, changAtlasTextute, views } from './medusaViews.ts';
import { shootArrows } from './shootArrows.ts';
import { turnToStone } from './turnToStone.ts';

const LEG = 10;
const Y = 260;
/** Frame of an attack at which the arrows fly. */
const SHOT = 17;

const swim =
  (x: number): Step =>
  (boss, next) => {
    changAtlasTextute(boss, x < boss.position.x ? views.Right : views.Left, 'Swim');
    swimTo(x, Y, LEG)(boss, next);
  };

const attackPath =
  (view: typeof views.Left): Step =>
  (boss, onEnd) => {
    const action = (): void => shootArrows(boss, view.rotationDirection);
    changAtlasTextute(boss, view, 'Attack', { cue: { frame: SHOT, action }, onEnd });
  };

/** Slides to and fro high above the middle, shoots arrows and glares at each of the four players. */
const fromTheRight = (): Step[] => [
  appear(1280, Y),
  swim(880),
  attackPath(views.Right),
  swim(630),
  frezzePath(2),
  frezzePath(3),
  swim(230),
  swim(430),
  attackPath(views.Left),
  swim(630),
  frezzePath(1),
  frezzePath(0),
  swim(1030),
  swim(1430),
];

const fromTheLeft = (): Step[] => [
  appear(-100, Y),
  swim(300),
  attackPath(views.Left),
  swim(550),
  frezzePath(1),
  frezzePath(0),
  swim(950),
  swim(750),
  attackPath(views.Right),
  swim(550),
  frezzePath(3),
  frezzePath(2),
  swim(150),
  swim(-250),
];

export const MedusaBoss: BossRecord = {
  atlas: 'AtlasBossMedusaDie',
  swimFrames: () => textures('AtlasBossMedusaLeftSwim', 'fish101Swim'),
  shadowAlpha: 0.5,
  hasStillLock: true,
  speed: 1 / 7,
  heading: 'fixed',
  isBossMap: true,
  showsWinLate: true,
  announce(room, path, enter) {
    addTextureBossAvoidLag();
    const light = room.layerEffect.addChild(new MedusaComingEffect(room));
    light.init();
    light.showEffectMedusaComing(path, enter);
    return light;
  },
  play: (boss) => ({
    route: () => (boss.pathNumber === 0 ? fromTheRight() : fromTheLeft()),
    die(gone) {
      if (AppInfo.GameInfo.tournamentRoom) gone();
      else turnToStone(boss, gone);
    },
  }),
};
