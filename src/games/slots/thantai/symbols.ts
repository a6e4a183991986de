/** The symbols by their number. */
export const symbols = {
  wild: 1,
  scatter: 2,
  /** Three of them open the bonus game. */
  bonus: 3,
  lowest: 12,
};
