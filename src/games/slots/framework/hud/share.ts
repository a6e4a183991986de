import { PreLoaderConfig } from '../../../../core/PreLoaderConfig.ts';
import { HTML5WebHelper } from '../../../../portal/ClientHelper.ts';

/** The names of the two entries in the configuration. */
export type ShareKind = 'facebook' | 'messenger';
const kinds: Record<ShareKind, true> = { facebook: true, messenger: true };

interface ShareEntry {
  name: string;
  visible: boolean;
  LinkShareFace?: string;
  LinkSendMessenger?: string;
}

declare module '../../../../core/PreLoaderConfig.ts' {
  interface PreLoaderConfig {
    /** Buttons that tell friends about the game: at the edge of the screen, and under a large win. */
    ListBtnShareVisible?: { isShow: boolean; isShowSharePopup: boolean; listButton: ShareEntry[] };
  }
}

const entries = (): ShareEntry[] => PreLoaderConfig.ListBtnShareVisible?.listButton ?? [];

export const canShareBy = (kind: ShareKind): boolean => entries().some(({ name, visible }) => name === kind && visible);

const linkOf = (kind: ShareKind, { LinkShareFace, LinkSendMessenger }: ShareEntry): string =>
  (kind === 'facebook' ? LinkShareFace : LinkSendMessenger) ?? '';

export function shareLink(kind: ShareKind, link: string): void {
  if (kind === 'facebook') HTML5WebHelper.facebook.share(link);
  else HTML5WebHelper.facebook.send(link);
}

/** Shares every link that the configuration has for this way. */
export function shareBy(kind: ShareKind): void {
  for (const entry of entries()) if (linkOf(kind, entry)) shareLink(kind, linkOf(kind, entry));
}

/** The buttons that are shown, in their order. */
export const shareEntries = (): { kind: ShareKind; link: string }[] =>
  entries()
    .filter((entry): entry is ShareEntry & { name: ShareKind } => entry.visible && entry.name in kinds)
    .map((entry) => ({ kind: entry.name, link: linkOf(entry.name, entry) }));
