import { gsap } from 'gsap';
import { Container, Graphics, Sprite } from 'pixi.js';
import { AppInfo } from '../../../../core/AppInfo.ts';
import { texture } from '../../../../net/resources/Atlases.ts';
import { centredSprite } from '../../../shared/sceneParts.ts';
import { SlotCompo } from '../../framework/SlotCompo.ts';
import { atlas } from '../atlases.ts';
import { CENTRE, fullScreenPicture } from '../looks.ts';

/** The rolled ends of the map. `side` is -1 for the left one, and the x values count from the centre. */
const PAPERS = [
  { frame: 'paperLeft', side: -1 },
  { frame: 'paperRight', side: 1 },
];
const PAPER = { y: 340, closedX: 30, openX: 575, tilt: Math.PI / 12 };
const UNROLL = { at: 0.5, papers: 0.9, map: 1, ease: 'power1.out' };

/** Things around the map: where each rests, and from how far out it comes. */
const DECOR = [
  { frame: 'bonusKiem', x: 0, y: 0, dx: -100, dy: -100 },
  { frame: 'bonusCompass', x: 1077, y: 486, dx: 100, dy: 100 },
  { frame: 'bonusXu', x: 1176, y: -7, dx: 100, dy: -100 },
  { frame: 'bonusCoin', x: 1235, y: 168, dx: 100, dy: 0 },
  { frame: 'bonusCoin', x: -74, y: 283, dx: -100, dy: 0 },
  { frame: 'bonusCoin', x: -83, y: 220, dx: -100, dy: 0 },
];

/** The x values at the upper and the lower edge of the screen. */
interface Edge {
  top: number;
  bottom: number;
}

/** The map on its table, and the way in which it unrolls. */
export class TreasureMap extends SlotCompo {
  private _table!: Sprite;
  private _maskBgMap!: Graphics;
  private _papers: Sprite[] = [];
  private readonly _bgContainer = new Container();
  private _opening?: gsap.core.Timeline;

  protected build(): void {
    this.eventMode = 'none';
    this._table = this.addChild(fullScreenPicture(atlas.bonus, 'bgBonus'));
    this._maskBgMap = new Graphics();
    this.addChild(fullScreenPicture(atlas.bonus, 'mapBonus')).mask = this._maskBgMap;
    this._papers = PAPERS.map(({ frame }) => centredSprite(texture(atlas.bonus, frame)));
    this._bgContainer.addChild(...DECOR.map(({ frame }) => new Sprite(texture(atlas.bonus, frame))));
    this.addChild(this._maskBgMap, ...this._papers, this._bgContainer);
  }

  effectStartBonus(onOpen: () => void): void {
    this.stop();
    this._table.visible = this._bgContainer.visible = false;
    this._maskBgMap.clear();
    const opening = (this._opening = this.keep(gsap.timeline()));
    PAPERS.forEach(({ side }, index) => this._addPaper(opening, this._papers[index]!, side));
    opening.to({}, { duration: UNROLL.papers, onUpdate: () => this._showBetweenPapers() }, UNROLL.at);
    const open = UNROLL.at + UNROLL.map;
    opening.set([this._table, this._bgContainer], { visible: true }, open).call(onOpen, undefined, open);
    DECOR.forEach(({ x, y, dx, dy }, index) => {
      const flyIn = { x, y, duration: 0.1, ease: 'none' };
      opening.fromTo(this._bgContainer.children[index]!, { x: x + dx, y: y + dy }, flyIn, open + index * 0.05);
    });
  }

  stop(): void {
    this._opening?.kill();
  }

  private _addPaper(opening: gsap.core.Timeline, paper: Sprite, side: number): void {
    Object.assign(paper, { x: CENTRE.x + side * PAPER.closedX, y: -paper.height, rotation: 0, alpha: 0 });
    const apart = { x: CENTRE.x + side * PAPER.openX, rotation: -side * PAPER.tilt };
    opening
      .to(paper, { y: PAPER.y, alpha: 1, duration: 0.4, ease: 'back.out(3)' }, 0)
      .to(paper, { ...apart, duration: UNROLL.papers, ease: UNROLL.ease }, UNROLL.at);
  }

  /** The map ends where the rolls lie, which lean more and more. */
  private _showBetweenPapers(): void {
    const height = AppInfo.appRealHeight;
    const [left, right] = this._papers.map(({ x, y, rotation }) => {
      const lean = Math.tan(rotation);
      return { top: x + y * lean, bottom: x - (height - y) * lean };
    }) as [Edge, Edge];
    this._maskBgMap.clear().poly([left.top, 0, right.top, 0, right.bottom, height, left.bottom, height]).fill(0xffffff);
  }
}
