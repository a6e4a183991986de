import { AppInfo } from '../core/AppInfo.ts';
import { GlobalConstants } from '../core/GlobalConstants.ts';
import { PreLoaderConfig } from '../core/PreLoaderConfig.ts';
import { Timer } from '../core/Timer.ts';

declare module '../core/PreLoaderConfig.ts' {
  interface PreLoaderConfig {
    BlockChat: {
      /** False for a moment after each long line. */
      isCanChat: boolean;
      /** Only longer lines are normalised and slowed down. */
      MinChatConvert: number;
      /** Length of a run of one character that is cut out. */
      MaxCharCoincident: number;
      /** Characters that don't count. */
      ListTextRemover: string[];
      /** Seconds between two long lines. */
      timeChat: number;
      /** From this share on, a line that is part of another counts as the same. */
      PercentTextCoincident: number;
      MaxCoincidentContentChat: number;
      LenListChatContent: number;
      ListGameNotApply: number[];
    };
  }
}

/** Decides whether a chat line of the player reaches anybody. It never changes the line itself. */
export class ChatFilter {
  private _lastLine = '';
  private _repeats = 0;

  /** Repeats are counted over the whole session, so a repeat spammer is stopped at once. */
  isSpamMessage(text: string): boolean {
    if (!this._lastLine || text !== this._lastLine) {
      this._lastLine = text;
      return false;
    }
    this._repeats++;
    return this._repeats >= GlobalConstants.MAXNUM_MESSAGE_SPAM;
  }

  /** The line as it is compared with others; nothing when it comes too soon after another long one. */
  convertTextChat(text: string): string | undefined {
    const { BlockChat: rules } = PreLoaderConfig;
    if (!rules.isCanChat) return undefined;
    const lower = text.toLowerCase();
    if (lower.length <= rules.MinChatConvert) return lower;
    rules.isCanChat = false;
    const pause = new Timer(rules.timeChat * 1000, 1, null, () => (rules.isCanChat = true));
    pause.Start();
    return withoutRuns(lower);
  }

  /** False when the player has written much the same too often. */
  checkContentText(text: string): boolean {
    const { PercentTextCoincident, MaxCoincidentContentChat } = PreLoaderConfig.BlockChat;
    const isSame = (earlier: string): boolean => {
      const share = (100 * text.length) / earlier.length;
      const isPart = text.length > earlier.length ? text.includes(earlier) : earlier.includes(text);
      return isPart && share > PercentTextCoincident;
    };
    // A line of nothing but one run normalises to nothing, which is part of every other.
    const earlier = AppInfo.gameSetting.ListChatContent.filter(Boolean);
    return !text || earlier.filter(isSame).length < MaxCoincidentContentChat;
  }
}

function withoutRuns(text: string): string {
  const { ListTextRemover, MaxCharCoincident: run } = PreLoaderConfig.BlockChat;
  let result = '';
  for (const character of text) {
    if (ListTextRemover.includes(character)) continue;
    result += character;
    if (run > 0 && result.endsWith(character.repeat(run))) result = result.slice(0, -run * character.length);
  }
  return result;
}
