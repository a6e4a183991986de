import { PreLoaderConfig } from '../../../../core/PreLoaderConfig.ts';
import { HTML5WebHelper } from '../../../../portal/ClientHelper.ts';

/** The names of the two entries in the configuration. */
export type ShareKind = 'facebook' | 'messenger';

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

/** Shares every link that the configuration has for this way. */
export function shareBy(kind: ShareKind): void {
  for (const { LinkShareFace, LinkSendMessenger } of entries()) {
    if (kind === 'facebook' && LinkShareFace) HTML5WebHelper.facebook.share(LinkShareFace);
    if (kind === 'messenger' && LinkSendMessenger) HTML5WebHelper.facebook.send(LinkSendMessenger);
  }
}
