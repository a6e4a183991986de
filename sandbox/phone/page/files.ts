/** The phone's files lie on the sandbox's disk, in a folder for each simulated phone. */

type Fail = (reason: unknown) => void;

interface Options {
  create?: boolean;
}

/** Error codes as the file plugin gives them. */
const NOT_FOUND = 1;

const address = (path: string): string => `/sandbox/phone/files/${localStorage.getItem('phone-id')}${path}`;

async function ask(method: string, path: string, body?: Blob, headers?: Record<string, string>): Promise<Response> {
  const response = await fetch(address(path), { method, body, headers, cache: 'no-store' });
  if (!response.ok || response.headers.has('X-Missing'))
    throw Object.assign(new Error(`${method} ${path}: ${response.status}`), { code: NOT_FOUND });
  return response;
}

function settle<T>(work: Promise<T>, onSuccess?: (value: T) => void, onFailure?: Fail): void {
  work.then(onSuccess, (reason: unknown) => onFailure?.(reason));
}

class Entry {
  constructor(
    readonly fullPath: string,
    readonly isFile: boolean,
  ) {}

  get name(): string {
    return this.fullPath.slice(this.fullPath.lastIndexOf('/') + 1);
  }

  get nativeURL(): string {
    return `file:///data/app/files${this.fullPath}${this.isFile ? '' : '/'}`;
  }

  toURL(): string {
    return `${location.origin}${address(this.fullPath)}${this.isFile ? '' : '/'}`;
  }

  remove(onSuccess?: () => void, onFailure?: Fail): void {
    settle(
      ask('DELETE', this.fullPath).then(() => undefined),
      onSuccess,
      onFailure,
    );
  }
}

class FileEntry extends Entry {
  constructor(path: string) {
    super(path, true);
  }

  file(onSuccess: (file: Blob) => void, onFailure?: Fail): void {
    settle(
      ask('GET', this.fullPath).then((response) => response.blob()),
      onSuccess,
      onFailure,
    );
  }

  createWriter(onSuccess: (writer: object) => void): void {
    const writer = {
      onwriteend: null as (() => void) | null,
      onerror: null as Fail | null,
      // What is written replaces the whole file.
      truncate: () => setTimeout(() => writer.onwriteend?.(), 0),
      write: (content: Blob): void =>
        settle(
          ask('PUT', this.fullPath, content),
          () => writer.onwriteend?.(),
          (reason) => writer.onerror?.(reason),
        ),
    };
    setTimeout(() => onSuccess(writer), 0);
  }

  moveTo(parent: FolderEntry, name: string, onSuccess?: (entry: FileEntry) => void, onFailure?: Fail): void {
    const path = `${parent.path}/${name}`;
    settle(
      ask('POST', this.fullPath, undefined, { 'X-Move-To': encodeURIComponent(path) }).then(() => new FileEntry(path)),
      onSuccess,
      onFailure,
    );
  }
}

class FolderEntry extends Entry {
  constructor(readonly path: string) {
    super(path, false);
  }

  getFile(name: string, { create }: Options, onSuccess?: (entry: FileEntry) => void, onFailure?: Fail): void {
    const path = `${this.path}/${name}`;
    // A new file comes with what is written.
    const found = create ? Promise.resolve() : ask('HEAD', path);
    settle(
      found.then(() => new FileEntry(path)),
      onSuccess,
      onFailure,
    );
  }

  getDirectory(name: string, { create }: Options, onSuccess?: (entry: FolderEntry) => void, onFailure?: Fail): void {
    const path = `${this.path}/${name}`;
    const headers: Record<string, string> = create ? { 'X-Create': 'folder' } : {};
    settle(
      ask('HEAD', `${path}/`, undefined, headers).then(() => new FolderEntry(path)),
      onSuccess,
      onFailure,
    );
  }

  removeRecursively(onSuccess?: () => void, onFailure?: Fail): void {
    this.remove(onSuccess, onFailure);
  }
}

export function requestFileSystem(_type: number, _size: number, onSuccess: (system: object) => void): void {
  setTimeout(() => onSuccess({ name: 'persistent', root: new FolderEntry('') }), 0);
}
