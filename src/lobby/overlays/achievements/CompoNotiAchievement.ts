import { gsap } from 'gsap';
import { removeElementFromArray } from '../../../core/utilities/lists.ts';
import { CompoBase } from '../../../ui/widgets/CompoBase.ts';
import type { Overlay } from '../Overlay.ts';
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
export class CompoNotiAchievement extends CompoBase implements Overlay {
  private readonly cards: NotiAchievementItem[] = [];
  private readonly shown: Shown[] = [];

  constructor() {
    super();
    this.name = 'compoNotiAchievement';
    this.eventMode = 'none';
  }

  showItem(notice: AchievementNotice): void {
    const known = this.shown.find(({ title }) => title === notice.title);
    if (!known && this.shown.length === MOST) this.hideItem(this.shown[0]!);
    known?.end.kill();
    const card = known?.card ?? this.freeCard();
    const entry = known ?? ({ card, title: notice.title } as Shown);
    entry.end = gsap.delayedCall(STAY_SECONDS, () => this.hideItem(entry));
    if (!known) this.shown.push(entry);
    const y = this.shown.indexOf(entry) * ROW;
    card.showItem(notice, y + ROW, y);
  }

  settle(): void {
    this.shown.length = 0;
    for (const card of this.cards) card.rest();
  }

  private hideItem(entry: Shown): void {
    entry.end.kill();
    removeElementFromArray(this.shown, entry);
    entry.card.hideItem(() => {
      for (const [index, { card }] of this.shown.entries()) gsap.to(card, { y: index * ROW, duration: MOVE_SECONDS });
    });
  }

  private freeCard(): NotiAchievementItem {
    const free = this.cards.find(({ idle }) => idle);
    if (free) return free;
    const card = this.addChild(new NotiAchievementItem());
    this.cards.push(card);
    return card;
  }
}
