import { PreLoaderConfig } from '../../core/PreLoaderConfig.ts';
import { bytesOf, readPicture } from '../../portal/readPicture.ts';

declare module '../../core/PreLoaderConfig.ts' {
  interface PreLoaderConfig {
    /** Letters in the name of a picture's file. */
    FileMaxlength?: number;
    /** The size in bytes from which a picture is too large. */
    FileMaxSize?: number;
  }
}

/** Why a file isn't taken: keys of the messages. */
export type PictureRefusal = 'FileName' | 'FileSize' | 'FileType';

let input: HTMLInputElement | undefined;

/** Lets the player choose a picture on the phone, and gives it as a data address. */
export function changeAvatar(onChosen: (address: string) => void, onRefused: (why: PictureRefusal) => void): void {
  input ??= createInput();
  // The same file may be chosen again.
  input.value = '';
  input.onchange = () => {
    const file = input?.files?.[0];
    if (!file) return;
    const onRead = (address: string): void => {
      // A photo from the camera has become smaller.
      const { name, type } = file;
      const size = address ? bytesOf(address) : file.size;
      const refusal = refuse({ name, type, size }) ?? (address ? undefined : 'FileType');
      if (refusal) onRefused(refusal);
      else onChosen(address);
    };
    void readPicture(file, onRead, PreLoaderConfig.FileMaxSize);
  };
  input.click();
}

export function refuse({ name, size, type }: Pick<File, 'name' | 'size' | 'type'>): PictureRefusal | undefined {
  const { FileMaxlength = Infinity, FileMaxSize = Infinity } = PreLoaderConfig;
  if (name.length > FileMaxlength) return 'FileName';
  if (size >= FileMaxSize) return 'FileSize';
  return type.includes('image') ? undefined : 'FileType';
}

function createInput(): HTMLInputElement {
  const created = document.createElement('input');
  created.id = 'inputImg';
  created.type = 'file';
  created.accept = 'image/*';
  created.hidden = true;
  // Some web views open no chooser for an input outside the page.
  document.body.append(created);
  return created;
}
