const items: unknown[] = [];

/** The items that are being dragged. */
export const DragDropController = {
  add(item: unknown): boolean {
    if (items.includes(item)) return false;
    items.push(item);
    return true;
  },

  /** Gives the item and forgets it; null when it isn't being dragged. */
  getItem<T>(item: T): T | null {
    const index = items.indexOf(item);
    if (index < 0) return null;
    items.splice(index, 1);
    return item;
  },

  getEventItem(_event: unknown, _group?: unknown): null {
    return null;
  },
};
