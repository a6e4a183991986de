import { AppInfo } from '../../../../../core/AppInfo.ts';
import { textures } from '../../../../../net/resources/Atlases.ts';
import type { BossRecord } from '../BossRecord.ts';
import type { Step } from '../RouteRunner.ts';
import { appear, swimTo } from '../steps.ts';
import { glareAt } from './glare.ts';
import { MedusaComingEffect } from './MedusaComingEffect.ts';
import { showView, views } from './medusaViews.ts';
import { shootArrows } from './stoneArrows.ts';
import { turnToStone } from './turnToStone.ts';

const LEG = 10;
const Y = 260;
/** Frame of an attack at which the arrows fly. */
const SHOT = 17;

const swim =
  (x: number): Step =>
  (boss, next) => {
    showView(boss, x < boss.position.x ? views.right : views.left, 'Swim');
    swimTo(x, Y, LEG)(boss, next);
  };

const attack =
  (view: typeof views.left): Step =>
  (boss, onEnd) => {
    const action = (): void => shootArrows(boss, view.facing);
    showView(boss, view, 'Attack', { cue: { frame: SHOT, action }, onEnd });
  };

/** Slides to and fro high above the middle, shoots arrows and glares at each of the four players. */
const fromTheRight = (): Step[] => [
  appear(1280, Y),
  swim(880),
  attack(views.right),
  swim(630),
  glareAt(2),
  glareAt(3),
  swim(230),
  swim(430),
  attack(views.left),
  swim(630),
  glareAt(1),
  glareAt(0),
  swim(1030),
  swim(1430),
];

const fromTheLeft = (): Step[] => [
  appear(-100, Y),
  swim(300),
  attack(views.left),
  swim(550),
  glareAt(1),
  glareAt(0),
  swim(950),
  swim(750),
  attack(views.right),
  swim(550),
  glareAt(3),
  glareAt(2),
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
    const light = new MedusaComingEffect(room, path === 0, enter);
    light.init();
    return light;
  },
  play: (boss) => ({
    route: () => (boss.pathNumber === 0 ? fromTheRight() : fromTheLeft()),
    die(gone) {
      if (AppInfo.GameInfo.tournamentRoom) {
        gone();
        return;
      }
      // Until the sea is swept.
      boss.room.gameBoard.medusaDie = true;
      turnToStone(boss, gone);
    },
  }),
};
