import { Base64 } from '../../core/utilities/Base64.ts';

/** What a caught fish leaves besides its coins. */
export interface Gift {
  /** One of `GIFT_BOX_REWARD_TYPE`. */
  type: number;
  /** Coins, milliseconds or turns. */
  value: number;
  /** For the winner to read. */
  message: string;
  /** How much faster or more valuable the bullets get. */
  extra?: number;
}

/** Gifts travel as fields between bars; the message has one character for each of its UTF-8 bytes. */
export function readGift(text = ''): Gift | undefined {
  if (!text) return undefined;
  const [type, value, message = '', extra] = text.split('|');
  return {
    type: Number(type),
    value: Number(value) || 0,
    message: Base64._utf8_decode(message),
    extra: Number(extra) || undefined,
  };
}

export const writeGift = ({
  type,
  value,
  message,
  extra = '',
}: Omit<Gift, 'extra'> & { extra?: number | '' }): string =>
  [type, value, Base64._utf8_encode(message), extra].join('|');
