import type { UICheckBox } from './UICheckBox.ts';

const groups = new Map<string, UICheckBox[]>();

/** Check boxes of which one is checked at a time, by the name of their group. */
export const UICheckBoxGroup = {
  /** The first box of a group is checked, whatever it says; a checked one that joins later takes the check. */
  registerCheckGroup(box: UICheckBox): void {
    if (!box.checkGroup) return;
    let boxes = groups.get(box.checkGroup);
    if (!boxes?.length) {
      groups.set(box.checkGroup, (boxes = []));
      box.checked = true;
    }
    if (box.checked) this.updateCheckGroupSelected(box);
    boxes.push(box);
  },

  unregister(box: UICheckBox): void {
    const boxes = groups.get(box.checkGroup ?? '');
    const index = boxes?.indexOf(box) ?? -1;
    if (index >= 0) boxes!.splice(index, 1);
  },

  updateCheckGroupSelected(box: UICheckBox): void {
    for (const other of groups.get(box.checkGroup ?? '') ?? []) {
      if (other !== box) other.checked = false;
    }
  },

  getChecked(group: string): UICheckBox | null {
    return groups.get(group)?.find((box) => box.checked) ?? null;
  },
};
