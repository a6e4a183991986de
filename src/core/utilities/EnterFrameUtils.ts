/** An object and the name of the method to call on it. */
interface Entry {
  item: object;
  name: string;
}

function remove(list: Entry[], item: object, name: string): void {
  const index = list.findIndex((entry) => entry.item === item && entry.name === name);
  if (index >= 0) list.splice(index, 1);
}

function run({ item, name }: Entry): void {
  (item as Record<string, (() => void) | undefined>)[name]?.();
}

/** Methods to call once per frame. The shell doesn't drive this list: its user calls `processEnterFrame`. */
export const EnterFrameUtils = {
  enterFrameArray: [] as Entry[],
  enterFrameOnceArray: [] as Entry[],

  addEnterFrame(item: object, name: string): void {
    this.enterFrameArray.push({ item, name });
  },
  removeEnterFrame(item: object, name: string): void {
    remove(this.enterFrameArray, item, name);
  },
  addEnterFrameOnce(item: object, name: string): void {
    this.enterFrameOnceArray.push({ item, name });
  },
  removeEnterFrameOnce(item: object, name: string): void {
    remove(this.enterFrameOnceArray, item, name);
  },

  processEnterFrame(): void {
    // Works on copies, because a method may remove its own entry.
    this.enterFrameArray.slice().forEach(run);
    this.enterFrameOnceArray.splice(0).forEach(run);
  },
};
