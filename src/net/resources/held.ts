type Release = () => void;

interface Held {
  holders: Set<string>;
  /** Frees the resource; absent when it failed to load. */
  loading: Promise<Release | undefined>;
}

/** Everything loaded, by address, with those who need it: the app itself, or a game. */
const held = new Map<string, Held>();

/** Loads a resource unless it is there already, and keeps it until every holder has let go. False when it failed. */
export async function hold(address: string, holder: string, load: () => Promise<Release>): Promise<boolean> {
  const known = held.get(address);
  if (known) {
    known.holders.add(holder);
    return (await known.loading) !== undefined;
  }
  const loading = load().catch((error: unknown) => {
    // The screens do without it, and the next load tries again.
    console.warn(`Not loaded: ${address}`, error);
    held.delete(address);
    return undefined;
  });
  held.set(address, { holders: new Set([holder]), loading });
  return (await loading) !== undefined;
}

export function releaseHolder(holder: string): void {
  for (const [address, entry] of held) {
    if (entry.holders.delete(holder) && entry.holders.size === 0) void releaseUnlessNeeded(address, entry);
  }
}

/** What is still under way is freed when it arrives, unless somebody asked for it again. */
async function releaseUnlessNeeded(address: string, entry: Held): Promise<void> {
  const release = await entry.loading;
  if (entry.holders.size > 0 || held.get(address) !== entry) return;
  held.delete(address);
  release?.();
}
