import { gsap } from 'gsap';
import { Container } from 'pixi.js';
import { PreLoaderConfig } from '../../../core/PreLoaderConfig.ts';
import { isSeason } from '../../../core/skin.ts';
import { Graphics } from '../../../ui/extensions/Graphics.ts';
import { ScrollArea } from '../../../ui/themed/ScrollArea.ts';
import { StatisticBossItem, StatisticFishItem } from './StatisticItem.ts';

declare module '../../../core/PreLoaderConfig.ts' {
  interface PreLoaderConfig {
    /** Fish types that the statistics leave out. */
    ListIDFishHide?: number[];
    ListBossInRoom?: number[];
  }
}

/** How the two pages lie side by side, in pixels. */
export interface Paging {
  pageWidth: number;
  gap: number;
  /** Of both together; half of it is one turn. */
  width: number;
  bossPageY: number;
}

interface Grid {
  columns: number;
  top: number;
  /** From one item to the next. */
  width: number;
  height: number;
}

const FISH_TYPES = 30;
const FISH_GRID: Grid = { columns: 5, top: 20, width: 190, height: 80 };
const BOSS_GRID: Grid = { columns: 3, top: 50, width: 300, height: 120 };
const BOSS_SCALE = 0.7;
const AREA = { x: 150, y: 120, width: 1000, height: 500 };
const LUNAR_YEAR = { x: 160, pageY: 95, scale: 0.8, gap: 350 };
const LAST_PAGE = 1;
/** A drag this long turns the page. */
const SWIPE = 250;

/** The page of fish and the page of bosses, for one showing of the popup. */
export class StatisticPages extends ScrollArea {
  readonly listItem: StatisticFishItem[];
  readonly listItemBoss: StatisticBossItem[];
  pageIndex = 0;
  onTurn?: (pageIndex: number) => void;

  constructor(
    private readonly _paging: Paging,
    hiddenTypes: readonly number[] = [],
  ) {
    super(new Container(), { mask: false, scrollY: false });
    const { ListIDFishHide = [], ListBossInRoom = [] } = PreLoaderConfig;
    const hidden = new Set([...ListIDFishHide, ...hiddenTypes]);
    const types = Array.from({ length: FISH_TYPES }, (_, type) => type).filter((type) => !hidden.has(type));
    this.listItem = types.map((type) => new StatisticFishItem(type));
    this.listItemBoss = ListBossInRoom.map((type) => new StatisticBossItem(type));
    for (const item of this.listItemBoss) item.scale.set(BOSS_SCALE);
    this._layOut();
    let from = 0;
    this.onScrollStart = (x) => (from = x);
    this.onScrollStop = (x) => this.turn(Math.abs(from - x) < SWIPE ? 0 : Math.sign(from - x));
  }

  /** By so many pages. It slides back to its page where there is no other. */
  turn(step: number): void {
    this.pageIndex = gsap.utils.clamp(0, LAST_PAGE, this.pageIndex + step);
    const x = (-this.pageIndex * this._paging.width) / (LAST_PAGE + 1);
    gsap.to(this.content.position, { x, duration: 0.2, ease: 'none', overwrite: true });
    this.onTurn?.(this.pageIndex);
  }

  private _layOut(): void {
    const { pageWidth, gap, width, bossPageY } = this._paging;
    const fish = makePage('contentDetail', this.listItem, FISH_GRID);
    const bosses = makePage('contentDetailBoss', this.listItemBoss, BOSS_GRID);
    bosses.position.set(pageWidth + gap, bossPageY);
    // The blank gives the drag its range.
    this.content.addChild(Graphics.Rectangle(0, 0, width, AREA.height, 0, 0), fish, bosses);
    Object.assign(this, AREA);
    if (!isSeason('LunarYear')) return;
    this.x = LUNAR_YEAR.x;
    bosses.x = pageWidth * LUNAR_YEAR.scale + LUNAR_YEAR.gap;
    for (const page of [fish, bosses]) {
      page.scale.set(LUNAR_YEAR.scale);
      page.y = LUNAR_YEAR.pageY;
    }
  }
}

function makePage(label: string, items: Container[], { columns, top, width, height }: Grid): Container {
  items.forEach((item, i) => item.position.set(width * (i % columns), top + height * Math.floor(i / columns)));
  return new Container({ label, children: items });
}
