import { Sounds, soundLoadedObservable, soundRepairs } from '../../core/sound/Sounds.ts';
import { fileController } from '../files/FileController.ts';
import type { ResourceKind } from '../files/resourceKinds.ts';
import { hold } from './held.ts';
import { splitPath } from './names.ts';
import { paths } from './paths.ts';
import { download } from './ResourceFolder.ts';

/** Registers where each sound is played from: the phone's copy, or the server when there is none. */
export async function loadSounds(entries: string[] | undefined, kind: ResourceKind, holder: string): Promise<void> {
  await Promise.all(
    (entries ?? []).map((entry) => {
      const address = paths.sounds() + entry;
      return hold(address, holder, async () => {
        const { name, file } = splitPath(entry);
        const playable = await keptSound(kind, name, file, address);
        Sounds.set(name, playable);
        return () => {
          if (Sounds.get(name) === playable) Sounds.delete(name);
        };
      });
    }),
  );
  soundLoadedObservable.notifyObservers();
}

async function keptSound(kind: ResourceKind, name: string, file: string, address: string): Promise<string> {
  if (!fileController.isKeeping) return address;
  const id = { kind, type: 'sound', name } as const;
  const save = async (): Promise<string> => {
    const saved = await fileController.saveResource(id, [{ file, content: await download(address) }]);
    return saved?.address ?? address;
  };
  const found = await fileController.checkResourceExist(id, file);
  if (!found) return save().catch(() => address);
  soundRepairs.set(found.address, () => {
    // Once a visit: a sound that this phone can't play at all fails each time.
    soundRepairs.delete(found.address);
    save().catch(() => undefined);
  });
  return found.address;
}
