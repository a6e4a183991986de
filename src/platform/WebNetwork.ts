import type { NetworkService } from './services.ts';

function listen(event: string, callback: () => void): () => void {
  window.addEventListener(event, callback);
  return () => window.removeEventListener(event, callback);
}

export class WebNetwork implements NetworkService {
  get type(): string {
    return navigator.onLine === false ? 'none' : 'unknown';
  }

  onOnline(callback: () => void): () => void {
    return listen('online', callback);
  }

  onOffline(callback: () => void): () => void {
    return listen('offline', callback);
  }
}
