import { PreLoaderConfig } from '../../../../core/PreLoaderConfig.ts';
import { HTML5WebHelper } from '../../../../portal/ClientHelper.ts';

/** Each way to share, as its entry is named, with the member that holds its link. */
const links = { facebook: 'LinkShareFace', messenger: 'LinkSendMessenger' } as const;
export type ShareKind = keyof typeof links;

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

const isKind = (name: string): name is ShareKind => name in links;

/** The buttons that are shown, in their order. */
export const shareEntries = (): { kind: ShareKind; link: string }[] =>
  entries().flatMap((entry) => {
    const { name: kind, visible } = entry;
    return visible && isKind(kind) ? [{ kind, link: entry[links[kind]] ?? '' }] : [];
  });

export const canShareBy = (kind: ShareKind): boolean => shareEntries().some((entry) => entry.kind === kind);

export function shareLink(kind: ShareKind, link: string): void {
  if (kind === 'facebook') HTML5WebHelper.facebook.share(link);
  else HTML5WebHelper.facebook.send(link);
}

/** Shares every link that the configuration has for this way. */
function shareBy(kind: ShareKind): void {
  for (const { [links[kind]]: link } of entries()) if (link) shareLink(kind, link);
}

export const shareFB = (): void => shareBy('facebook');
export const shareMes = (): void => shareBy('messenger');
