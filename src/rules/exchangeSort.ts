/**
 * Sorts in place, the largest value first. The sort is not stable, and the order of equal items is seen on the screen:
 * 5 (A), 5 (B), 9 (C) becomes C, B, A.
 */
export function exchangeSort<Item>(items: Item[], valueOf: (item: Item) => number): Item[] {
  for (let first = 0; first < items.length - 1; first++) {
    for (let other = first + 1; other < items.length; other++) {
      if (valueOf(items[first]!) < valueOf(items[other]!))
        [items[first], items[other]] = [items[other]!, items[first]!];
    }
  }
  return items;
}
