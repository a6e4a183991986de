/** Khmer and Thai keyboards also have digits of their own, which no portal reads. */
export const plainDigits = (text: string): string =>
  text.replace(/[០-៩๐-๙]/g, (digit) => String(digit.charCodeAt(0) % 16));
