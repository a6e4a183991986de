import { gsap } from 'gsap';
import { SkeletonView } from '../../../../../net/resources/SkeletonView.ts';
import { hitSize } from '../../../../../rules/fish/fishTables.ts';
import { NodeTree } from '../../../collision/NodeTree.ts';
import type { Boss } from '../Boss.ts';
import type { BossRecord } from '../BossRecord.ts';
import type { Step } from '../RouteRunner.ts';
import { DragonTextEffect } from './DragonTextEffect.ts';

const SKELETON = 'FireDragonBones';
const CENTER = { x: 640, y: 360 };
const ROUNDS = 6;
/** When there is no skeleton to tell. */
const ROUND = 5;
/** The pieces of its body that can be hit, from the head on. */
const SLOTS = [9, 6, 5, 0];
const COAL = 0x5a5a6c;

/** Flies through the whole sea six times. It has a skeleton in place of frames. */
export const DragonBoss = (isBlack: boolean): BossRecord => ({
  atlas: SKELETON,
  swim: '',
  heading: 'fixed',
  isBossMap: true,
  announce(room, _, enter) {
    const title = room.layerEffect.addChild(new DragonTextEffect(room, !isBlack));
    title.init();
    enter();
    return title;
  },
  play(boss) {
    const side = boss.id % 2 ? -1 : 1;
    const body = makeBody(boss, side);
    if (isBlack) body.tint = COAL;
    const [width, height] = hitSize(boss.type, 0, 0);
    const pieces = SLOTS.map((number) => {
      const slot = body.slot(number);
      return {
        id: boss.id,
        get stageX() {
          return CENTER.x + side * slot.position.x;
        },
        get stageY() {
          return CENTER.y + slot.position.y;
        },
      };
    });

    /** The boss itself is where it can best be aimed at; its body flies around that place. */
    const follow = (): void => {
      const seen = pieces.find(({ stageX }) => stageX > 0 && stageX < 1280);
      if (seen) boss.position.set(seen.stageX, seen.stageY);
      body.position.set(CENTER.x - boss.position.x, CENTER.y - boss.position.y);
    };
    const flight = gsap.to({}, { duration: 1, repeat: -1, onUpdate: follow }).pause();

    const fly: Step = (_, next) => {
      roar(boss);
      if (body.exists) body.play('SWIM', { onEnd: next });
      else boss.after(ROUND, next);
    };
    return {
      nodes: pieces.map((piece) => new NodeTree(piece, width, height)),
      route() {
        boss.position.copyFrom(CENTER);
        flight.play();
        return Array.from({ length: ROUNDS }, () => fly);
      },
      die(gone) {
        gsap.to(boss, { alpha: 0, duration: 2, onComplete: gone });
      },
      end() {
        flight.kill();
        body.paused = true;
      },
    };
  },
});

function makeBody(boss: Boss, side: number): SkeletonView {
  boss.movie.visible = false;
  boss.room.shadows.remove(boss);
  const body = boss.addChildAt(new SkeletonView(SKELETON), 0);
  body.scale.x = side;
  return body;
}

function roar({ room }: Boss): void {
  room.soundController.playSound('BossRong_RongDi');
  room.soundController.playSound('BossRong_RongGamGuDai');
}
