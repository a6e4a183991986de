import { ItemReplies } from '../../../../src/net/protocol/fish/itemReplies.ts';
import { gunOfItem, hasSeconds, ITEM_KIND, skillOfItem, TypeItem } from '../../../../src/rules/fish/items.ts';
import { gunsOf } from '../arsenal/GunRack.ts';
import { skillsOf } from '../arsenal/SkillMeter.ts';
import type { FishPlayer, Seated } from '../FishPlayer.ts';
import type { FishTable } from '../FishTable.ts';
import { chainFish } from '../hits.ts';
import { catalogue } from './catalogue.ts';
import { stockOf } from './stock.ts';

const { FREE, FREZZE, DOUBLE_GOLD, LightningChain } = ITEM_KIND;
const LONG: readonly number[] = [FREE, DOUBLE_GOLD, LightningChain];
const SKILL_SECONDS = 15;
/** Allows for the app's delay, so that no shot shown as free is charged. */
const SLACK = 1000;
/** How often a chain gets the fish that it reaches for. */
const GRIP = 0.8;
/** A catch brings an item now and then. */
const LUCK = 0.03;

export const secondsOf = (kind: number): number => (LONG.includes(kind) ? 10 : 5);

/** The message that announces an item in use to the table. */
export function showUse(table: FishTable, user: Seated, itemId: number, quantity: number, targetUserId = 0): void {
  const { kind } = catalogue[itemId]!;
  const seconds = hasSeconds(kind) ? secondsOf(kind) : SKILL_SECONDS;
  table.tellAll(ItemReplies.used, {
    userId: user.id,
    itemId,
    kind,
    seconds,
    power: 0,
    quantity,
    unused: 0,
    targetUserId,
  });
}

/** The items of a player at a table: one at a time. */
export class ItemBelt {
  private _runningUntil = 0;
  private _running = 0;

  constructor(
    private readonly _table: FishTable,
    private readonly _player: FishPlayer,
  ) {}

  isRunning(kind: number): boolean {
    return this._running === kind && Date.now() < this._runningUntil;
  }

  /** An invalid request gets no answer. */
  use(itemId: number, target?: Seated): void {
    const item = catalogue[itemId];
    const isThrown = TypeItem[itemId] !== undefined;
    if (!item || isThrown !== (target !== undefined) || Date.now() < this._runningUntil || !this._take(itemId)) return;
    const { kind } = item;
    const skill = skillOfItem(kind);
    const gun = gunOfItem(kind);
    if (skill) skillsOf(this._table, this._player).activate(skill, true);
    showUse(this._table, this._player, itemId, this._stock[itemId]!, target?.id);
    if (gun) gunsOf(this._table, this._player).give(gun);
    if (kind === FREZZE) this._table.sea.freeze();
    if (!hasSeconds(kind)) return;
    this._running = kind;
    this._runningUntil = Date.now() + secondsOf(kind) * 1000;
    if (kind === FREE) this._player.shootFree(secondsOf(kind) * 1000 + SLACK, 0);
    if (kind === DOUBLE_GOLD) this._player.earnDouble(secondsOf(kind) * 1000);
  }

  /** The lightning reaches for a fish; it may get away. */
  chain(fishId: number): void {
    const { _table: table, _player: player } = this;
    if (!this.isRunning(LightningChain) || !table.random.chance(GRIP)) return;
    chainFish(table, player, fishId, skillsOf(table, player).power);
  }

  /** May drop an item for the catch. */
  find(fishId: number): void {
    const { random } = this._table;
    if (!random.chance(LUCK)) return;
    const itemId = Number(random.pick(Object.keys(catalogue)));
    const quantity = (this._stock[itemId] ?? 0) + 1;
    this._stock[itemId] = quantity;
    const { kind } = catalogue[itemId]!;
    this._table.tellAll(ItemReplies.won, { userId: this._player.id, fishId, itemId, kind, quantity });
  }

  private get _stock(): Record<number, number> {
    return stockOf(this._player);
  }

  private _take(itemId: number): boolean {
    const { _stock: stock } = this;
    if (!stock[itemId]) return false;
    stock[itemId]--;
    return true;
  }
}

const belts = new WeakMap<FishPlayer, ItemBelt>();

export function itemsOf(table: FishTable, player: FishPlayer): ItemBelt {
  const belt = belts.get(player) ?? new ItemBelt(table, player);
  belts.set(player, belt);
  return belt;
}
