/** What the manager needs of a control that can have the keyboard. */
export interface Focusable {
  _tabIndex: number;
  _tabGroup?: Focusable[];
  focus(): void;
  blur?(): void;
}

const groups = new Map<string | number, Focusable[]>();
let focused: Focusable | undefined;

function neighbour(step: number, wrap: boolean): void {
  const group = focused?._tabGroup;
  if (!focused || !group) return;
  const index = group.indexOf(focused) + step;
  const last = group.length - 1;
  group[wrap ? (index + group.length) % group.length : Math.min(Math.max(index, 0), last)]?.focus();
}

/** The one keyboard focus of the app, and the order in which it moves through groups of controls. */
export const InputManager = {
  get focused(): Focusable | undefined {
    return focused;
  },

  register(control: Focusable, group: string | number = 'default'): void {
    let list = groups.get(group);
    if (!list) groups.set(group, (list = []));
    if (list.includes(control)) return;
    control._tabGroup = list;
    list.push(control);
    list.sort((a, b) => a._tabIndex - b._tabIndex);
  },

  /** For a control that is destroyed. */
  unregister(control: Focusable): void {
    if (focused === control) focused = undefined;
    const index = control._tabGroup?.indexOf(control) ?? -1;
    if (index >= 0) control._tabGroup!.splice(index, 1);
  },

  set(control: Focusable): void {
    this.blur();
    focused = control;
  },
  clear(): void {
    focused = undefined;
  },
  blur(): void {
    focused?.blur?.();
  },

  fireTab(): void {
    neighbour(1, true);
  },
  fireNext(): void {
    neighbour(1, false);
  },
  firePrev(): void {
    neighbour(-1, false);
  },
};
