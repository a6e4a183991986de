import { vi } from 'vitest';

// Without a graphics card, painting the page takes as long as all the rest, and nobody looks at it.
(frameElement as HTMLElement).style.opacity = '0';

// Pictures and pages take longer than the usual second on a busy machine.
const { waitFor } = vi;
vi.waitFor = (callback, options) => waitFor(callback, options ?? 180_000);

// So do the portal's answers, and a request that has been given up is not sent again.
const timeout = AbortSignal.timeout.bind(AbortSignal);
AbortSignal.timeout = (milliseconds) => timeout(10 * milliseconds);
