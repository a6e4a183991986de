import { gsap } from 'gsap';
import { removeElementFromArray } from '../../../core/utilities/lists.ts';
import { CompoBase } from '../../../ui/widgets/CompoBase.ts';
import { NotiAchievementItem } from './NotiAchievementItem.ts';
import type { AchievementNotice } from './NotiAchievementItem.ts';

const MOST = 3;
const ROW = 112;
const STAY_SECONDS = 5;
const MOVE_SECONDS = 0.5;

interface Shown {
  card: NotiAchievementItem;
  title: string;
  end: gsap.core.Tween;
}

/** Cards about what players have achieved, at the right edge, the newest at the bottom. */
export class CompoNotiAchievement extends CompoBase {
  private readonly _cards: NotiAchievementItem[] = [];
  private readonly _shown: Shown[] = [];

  constructor() {
    super();
    this.name = 'compoNotiAchievement';
    this.eventMode = 'none';
  }

  showItem(notice: AchievementNotice): void {
    const known = this._shown.find(({ title }) => title === notice.title);
    if (!known && this._shown.length === MOST) this._hideItem(this._shown[0]!);
    known?.end.kill();
    const card = known?.card ?? this._freeCard();
    const entry = known ?? ({ card, title: notice.title } as Shown);
    entry.end = gsap.delayedCall(STAY_SECONDS, () => this._hideItem(entry));
    if (!known) this._shown.push(entry);
    const y = this._shown.indexOf(entry) * ROW;
    card.showItem(notice, y + ROW, y);
  }

  forgetPlayer(): void {
    for (const { end } of this._shown.splice(0)) end.kill();
    for (const card of this._cards) card.rest();
  }

  private _hideItem(entry: Shown): void {
    entry.end.kill();
    removeElementFromArray(this._shown, entry);
    entry.card.hideItem(() => {
      for (const [index, { card }] of this._shown.entries()) gsap.to(card, { y: index * ROW, duration: MOVE_SECONDS });
    });
  }

  private _freeCard(): NotiAchievementItem {
    const free = this._cards.find(({ idle }) => idle);
    if (free) return free;
    const card = this.addChild(new NotiAchievementItem());
    this._cards.push(card);
    return card;
  }
}
