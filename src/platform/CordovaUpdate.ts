import type { UpdateService, UpdateStatus } from './services.ts';

interface UpdatePlugin {
  sync(
    onStatus: (status: number) => void,
    options: { installMode: number; mandatoryInstallMode: number },
    onProgress: (progress: { receivedBytes: number; totalBytes: number }) => void,
  ): void;
  /** Without it an update counts from the next start. */
  restartApplication?(onSuccess: () => void, onError: (error: unknown) => void): void;
}

/** The service would otherwise restart the app by itself, also in the middle of a game. */
const INSTALL_ON_RESTART = 1;

/** The service's numbers of its states; the others are steps that the app doesn't show. */
const statuses: Record<number, UpdateStatus> = {
  0: 'upToDate',
  1: 'installed',
  2: 'ignored',
  3: 'error',
  7: 'downloading',
  8: 'installing',
};

export class CordovaUpdate implements UpdateService {
  private constructor(private readonly _plugin: UpdatePlugin) {}

  static find(): CordovaUpdate | undefined {
    const { codePush } = window as unknown as { codePush?: UpdatePlugin };
    return codePush && new CordovaUpdate(codePush);
  }

  sync(
    onStatus: (status: UpdateStatus, code: number) => void,
    onProgress: (received: number, total: number) => void,
  ): void {
    this._plugin.sync(
      (code) => onStatus(statuses[code] ?? 'other', code),
      { installMode: INSTALL_ON_RESTART, mandatoryInstallMode: INSTALL_ON_RESTART },
      (progress) => onProgress(progress.receivedBytes, progress.totalBytes),
    );
  }

  restart(): void {
    this._plugin.restartApplication?.(
      () => undefined,
      (error) => console.warn('The app could not be restarted', error),
    );
  }
}
