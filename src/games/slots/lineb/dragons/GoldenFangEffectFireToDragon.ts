import { gsap } from 'gsap';
import { Sprite } from 'pixi.js';
import type { PointData } from 'pixi.js';
import type { Cell } from '../../../../rules/slots/board.ts';
import { SlotCompo } from '../../framework/SlotCompo.ts';
import { lineB } from '../lineB.ts';
import { curveThrough } from '../motion.ts';
import type { DragonArt, Lantern } from './DragonArt.ts';
import { GoldenFangItemFire } from './GoldenFangItemFire.ts';

const TRAIL_LENGTH = 10;
const SPRITE_GAP_SECONDS = 0.05;
/** Pixels a second. */
const SPEED = { toLantern: 700, toCell: 500 };
const LATEST_START_SECONDS = 2;
const BURST_DISTANCE = 50;

interface Flight {
  middle: PointData;
  target: PointData;
  speed: number;
  delay?: number;
  onHead(): void;
  onTail?(): void;
}

/** A trail of fire that carries a dragon from the reels to the lantern, or back. */
export class GoldenFangEffectFireToDragon extends SlotCompo {
  isPlaying = false;

  private _listItemSprite: Sprite[] = [];
  private readonly _listItemFire: GoldenFangItemFire[] = [];
  private _dragon!: Sprite;

  constructor(
    private readonly _art: DragonArt,
    private readonly _lantern: Lantern,
  ) {
    super();
  }

  protected build(): void {
    this.eventMode = 'none';
    const { fire, dragon } = this._art;
    this._listItemSprite = Array.from({ length: TRAIL_LENGTH }, (_, index) =>
      this.addChild(new Sprite({ texture: fire[index] ?? fire.at(-1)!, anchor: 0.5, scale: 0.5, visible: false })),
    );
    this._dragon = this.addChild(new Sprite({ texture: dragon, anchor: 0.5, alpha: 0 }));
  }

  /** Flies from a point of the effect layer to the lantern. */
  playEffect(from: PointData, onDone: () => void): void {
    const lantern = this._lantern;
    this.position.set(from.x + 20, from.y + 15);
    const target = { x: lantern.x - this.x - 20, y: lantern.y - this.y };
    const middle = { x: (target.x + lantern.width / 2) / 2, y: (target.y + lantern.height / 2) / 2 };
    const onHead = (): void => {
      lantern.flare?.();
      lantern.setValueNumber?.(lineB().gameBoard.totalDragon);
    };
    const onTail = (): void => {
      this.release();
      onDone();
    };
    this._fly({ middle, target, speed: SPEED.toLantern, onHead, onTail });
  }

  /** Flies from the lantern to a cell, and leaves a dragon there until `release`. */
  playToDragon(cell: Cell): void {
    const reels = lineB().componentController.compoGroupScrollLine;
    this.position.set(this._lantern.x, this._lantern.y);
    const { x, y } = reels.placeOf(cell);
    const { width, height } = reels.cellAt(cell);
    const target = { x: x - this.x, y: y - this.y };
    const middle = { x: (target.x - width) / 2, y: (target.y - height) / 2 };
    const delay = Math.random() * LATEST_START_SECONDS;
    this._fly({ middle, target, speed: SPEED.toCell, delay, onHead: () => this._land(target) });
  }

  /** Ends whatever is under way, and returns the trail to the pool. */
  release(): void {
    gsap.killTweensOf([...this._listItemSprite, this._dragon]);
    for (const sprite of this._listItemSprite) sprite.visible = false;
    this._dragon.alpha = 0;
    this.isPlaying = this.visible = false;
  }

  /** The last sprite leads, and the first one closes the trail. */
  private _fly({ middle, target, speed, delay = 0, ...flight }: Flight): void {
    this.isPlaying = this.visible = true;
    const duration = Math.hypot(target.x, target.y) / speed;
    this._listItemSprite.toReversed().forEach((sprite, place) => {
      sprite.position.set(0, 0);
      const onComplete = (): void => {
        sprite.visible = false;
        if (place === 0) {
          lineB().soundController.cue('playDragonFireBall');
          flight.onHead();
        } else if (place === TRAIL_LENGTH - 1) flight.onTail?.();
      };
      const onStart = (): void => void (sprite.visible = true);
      const timing = { duration, delay: delay + place * SPRITE_GAP_SECONDS };
      gsap.to(sprite, { ...curveThrough([middle, target], 2, 0), ...timing, onStart, onComplete });
    });
  }

  private _land({ x, y }: PointData): void {
    this._getItemFire().playAt({ x, y: y - BURST_DISTANCE }, 0);
    this._getItemFire().playAt({ x, y: y + BURST_DISTANCE }, Math.PI);
    const { gameBoard } = lineB();
    gameBoard.totalDragon = Math.max(0, gameBoard.totalDragon - 1);
    const left = gameBoard.totalDragon;
    this.addChild(this._dragon).position.set(x, y);
    gsap.to(this._dragon, {
      alpha: 1,
      delay: 0.5,
      duration: 0.5,
      onComplete: () => this._lantern.setValueNumber?.(left),
    });
  }

  private _getItemFire(): GoldenFangItemFire {
    const free = this._listItemFire.find((burst) => !burst.visible);
    if (free) return free;
    const burst = this.addChild(new GoldenFangItemFire(this._art.fire));
    this._listItemFire.push(burst);
    return burst;
  }
}
