/*
 * Flies a skeleton instead of a clip, while the boss container itself moves to a piece of the body
 * that is in view, so that aiming has a target on the stage. play builds the body and the hit
 * pieces, route starts the follow callback and queues the rounds, leave ends in death, and end
 * stops both the callback and the skeleton.
 */
import { gsap } from 'gsap';
import { SkeletonView } from '../../../../../net/resources/SkeletonView.ts';
import { CollisionArea } from '../../../../../rules/fish/fishTables.ts';
import { BLACK_DRAGON } from '../../../../../rules/fish/fishTypes.ts';
import { NodeTree } from '../../../collision/NodeTree.ts';
import { MIDDLE } from '../../../room/places.ts';
import type { Boss } from '../Boss.ts';
import type { BossRecord } from '../BossRecord.ts';
import type { Step } from '../RouteRunner.ts';
import { DragonTextEffect } from './DragonTextEffect.ts';

const SKELETON = 'FireDragonBones';
const ROUNDS = 6;
/** When there is no skeleton to tell. */
const ROUND = 5;
/** The pieces of its body that can be hit, from the head on. */
const SLOTS = [9, 6, 5, 0];

/** Flies through the whole sea six times and dies then. It has a skeleton in place of frames. */
export const DragonBoss: BossRecord = {
  atlas: SKELETON,
  swimFrames: () => [],
  hasStillLock: true,
  heading: 'fixed',
  isBossMap: true,
  announce(room, _, enter) {
    const title = room.layerEffect.addChild(new DragonTextEffect(room));
    title.init();
    enter();
    return title;
  },
  play(boss) {
    const side = boss.id % 2 ? -1 : 1;
    boss.lockMark.isOffered = false;
    const body = makeBody(boss, side);
    if (boss.type === BLACK_DRAGON) body.tint = 0;
    const [width, height] = CollisionArea.getArea(boss.type);
    // Getters, so that each read gives the present place of the slot. With side -1 the flight is
    // mirrored: a slot at x 100 is on the stage at MIDDLE.x - 100.
    const pieces = SLOTS.map((number) => {
      const slot = body.slot(number);
      return {
        id: boss.id,
        scale: slot.scale,
        get stageX() {
          return MIDDLE.x + side * slot.position.x;
        },
        get stageY() {
          return MIDDLE.y + slot.position.y;
        },
      };
    });

    /** The boss itself is where it can best be aimed at; its body flies around that place. */
    const follow = (): void => {
      // The order of SLOTS puts the head first. With no piece between 0 and 1280, the boss stays
      // where he was.
      const seen = pieces.find(({ stageX }) => stageX > 0 && stageX < 1280);
      if (seen) boss.position.set(seen.stageX, seen.stageY);
      // Takes back the boss's own shift, so that the origin of the body stays on MIDDLE: with
      // MIDDLE.x at 640 and the boss at 900, the body is at -260.
      body.position.set(MIDDLE.x - boss.position.x, MIDDLE.y - boss.position.y);
    };
    // An empty tween, used for its onUpdate. It repeats without end, so it has to be killed when
    // the boss goes.
    const flight = gsap.to({}, { duration: 1, repeat: -1, onUpdate: follow }).pause();

    const fly: Step = (_, next) => {
      roar(boss);
      if (body.exists) body.play('SWIM', { onEnd: next });
      else boss.after(ROUND, next);
    };
    return {
      nodes: pieces.map((piece) => new NodeTree(piece, width, height, piece.scale)),
      route() {
        boss.position.copyFrom(MIDDLE);
        flight.play();
        return Array.from({ length: ROUNDS }, () => fly);
      },
      leave() {
        roar(boss);
        boss.die();
      },
      end() {
        flight.kill();
        body.paused = true;
      },
    };
  },
};

/**
 * The side goes on the scale here and into stageX in play; the two have to agree, or the hit areas
 * leave the drawn body.
 */
function makeBody(boss: Boss, side: number): SkeletonView {
  boss.movie.visible = false;
  boss.room.layerFishShadow.remove(boss);
  const body = boss.addChildAt(new SkeletonView(SKELETON), 0);
  body.scale.x = side;
  return body;
}

function roar({ room }: Boss): void {
  room.soundController.playSoundDragonMove();
  room.soundController.playSoundDragonGongLong();
}
