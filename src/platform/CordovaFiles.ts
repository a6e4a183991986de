import type { FileService, PhoneFile, PhoneFolder } from './services.ts';

interface Entry {
  name: string;
  /** Where the phone keeps it; begins with "file:///". */
  nativeURL: string;
  /** An address that the page may load. */
  toURL(): string;
  remove(onSuccess: () => void, onFailure: (reason: unknown) => void): void;
}

interface FileWriter {
  onwriteend: (() => void) | null;
  onerror: ((reason: unknown) => void) | null;
  truncate(length: number): void;
  write(content: Blob): void;
}

type Ask<T> = (onSuccess: (value: T) => void, onFailure: (reason: unknown) => void) => void;

interface FileEntry extends Entry {
  file: Ask<Blob>;
  createWriter: Ask<FileWriter>;
  moveTo(parent: FolderEntry, name: string, ...rest: Parameters<Ask<FileEntry>>): void;
}

interface FolderEntry extends Entry {
  getFile(name: string, options: { create: boolean }, ...rest: Parameters<Ask<FileEntry>>): void;
  getDirectory(name: string, options: { create: boolean }, ...rest: Parameters<Ask<FolderEntry>>): void;
  removeRecursively(onSuccess: () => void, onFailure: (reason: unknown) => void): void;
}

interface FileGlobals {
  resolveLocalFileSystemURL?(address: string, ...rest: Parameters<Ask<FolderEntry>>): void;
  /** An iPhone puts all its other folders that last into the player's backup. */
  cordova?: { file?: { dataDirectory: string } };
}

function finished(writer: FileWriter, step: () => void): Promise<void> {
  return new Promise((resolve, reject) => {
    writer.onerror = reject;
    writer.onwriteend = () => resolve();
    step();
  });
}

class CordovaFile implements PhoneFile {
  constructor(
    private readonly _entry: FileEntry,
    private readonly _folder: FolderEntry,
  ) {}

  get name(): string {
    return this._entry.name;
  }

  get address(): string {
    return this._entry.nativeURL;
  }

  async text(): Promise<string> {
    const file = await new Promise<Blob>((resolve, reject) => this._entry.file(resolve, reject));
    // The plugin's files are no real blobs, so only the reader can open them.
    return new Promise((resolve, reject) => {
      const reader = new FileReader();
      reader.onload = () => resolve(reader.result as string);
      reader.onerror = () => reject(reader.error ?? new Error('The file cannot be read'));
      reader.readAsText(file);
    });
  }

  async write(content: Blob | string): Promise<void> {
    const writer = await new Promise<FileWriter>((resolve, reject) => this._entry.createWriter(resolve, reject));
    await finished(writer, () => writer.truncate(0));
    await finished(writer, () => writer.write(typeof content === 'string' ? new Blob([content]) : content));
  }

  async rename(name: string): Promise<PhoneFile> {
    const moved = await new Promise<FileEntry>((...done) => this._entry.moveTo(this._folder, name, ...done));
    return new CordovaFile(moved, this._folder);
  }

  remove(): Promise<void> {
    return new Promise((resolve, reject) => this._entry.remove(resolve, reject));
  }
}

class CordovaFolder implements PhoneFolder {
  constructor(private readonly _entry: FolderEntry) {}

  async folder(name: string, create = false): Promise<PhoneFolder> {
    const entry = await new Promise<FolderEntry>((...done) => this._entry.getDirectory(name, { create }, ...done));
    return new CordovaFolder(entry);
  }

  async file(name: string, create = false): Promise<PhoneFile> {
    const entry = await new Promise<FileEntry>((...done) => this._entry.getFile(name, { create }, ...done));
    return new CordovaFile(entry, this._entry);
  }

  remove(): Promise<void> {
    return new Promise((resolve, reject) => this._entry.removeRecursively(resolve, reject));
  }
}

export class CordovaFiles implements FileService {
  private _root?: FolderEntry;

  async root(): Promise<PhoneFolder> {
    this._root ??= await new Promise<FolderEntry>((resolve, reject) => {
      const page = window as unknown as FileGlobals;
      const folder = page.cordova?.file?.dataDirectory;
      if (folder) page.resolveLocalFileSystemURL?.(folder, resolve, reject);
      else reject(new Error('The phone has no file service'));
    });
    return new CordovaFolder(this._root);
  }

  /** A page served over HTTP may not load "file:///", but the phone serves the same folder at an address that it may. */
  loadable(address: string): string {
    const kept = this._root?.nativeURL;
    return kept && address.startsWith(kept) ? this._root?.toURL() + address.slice(kept.length) : address;
  }
}
