/**
 * Sorts wins in place, the largest first. It is an exchange sort and not stable: equal wins are shown in the order
 * that the exchanges leave, so 5 (A), 5 (B), 9 (C) becomes C, B, A.
 */
export function sortByWin<Win extends { wcoin: number }>(wins: Win[]): Win[] {
  for (let first = 0; first < wins.length - 1; first++) {
    for (let other = first + 1; other < wins.length; other++) {
      if (wins[first]!.wcoin < wins[other]!.wcoin) [wins[first], wins[other]] = [wins[other]!, wins[first]!];
    }
  }
  return wins;
}
