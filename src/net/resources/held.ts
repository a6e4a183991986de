type Release = () => void;

interface Held {
  holders: Set<string>;
  /** Frees the resource; absent when it failed to load. */
  loading: Promise<Release | undefined>;
}

/** Every loaded resource by address, with its holders: the app or a game. */
const held = new Map<string, Held>();

/** Loads a resource unless it is already loaded, and keeps it until every holder has released it. False on failure. */
export async function hold(address: string, holder: string, load: () => Promise<Release>): Promise<boolean> {
  const known = held.get(address);
  if (known) {
    known.holders.add(holder);
    // The load was begun for another holder, and has failed. By now the connection may be better.
    return (await known.loading) !== undefined || hold(address, holder, load);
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

/** A resource that is still loading is freed when it arrives, unless it has been requested again. */
async function releaseUnlessNeeded(address: string, entry: Held): Promise<void> {
  const release = await entry.loading;
  if (entry.holders.size > 0 || held.get(address) !== entry) return;
  held.delete(address);
  release?.();
}
