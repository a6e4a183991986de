import type { Container } from 'pixi.js';

/** How a line looks. Players can't choose it: whatever they write, they never look like the system. */
export type ChatKind = 'general' | 'my' | 'system';

export interface ChatLine {
  kind: ChatKind;
  /** Empty for a line without a sender. */
  name: string;
  text: string;
}

/** One room, guild or partner with all that was said there. */
export interface Conversation {
  nextLine?: ChatLine;
  /** Where the next line goes. */
  currY: number;
  /** Made when the conversation is first shown; lines that come earlier are lost. */
  chatContent?: Container;
  lobbyStatus?: boolean;
}
