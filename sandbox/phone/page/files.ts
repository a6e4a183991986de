import type { Service } from './Service.ts';

/** The phone's files lie on the sandbox's disk, in a folder for each simulated phone, which a cookie names. */

const SYSTEM = 'files';
const PLACE = `/__cdvfile_${SYSTEM}__/`;
const ROOT = 'file:///data/user/0/portal.simulated/files/';

/** An error code of the file plugin. */
const NOT_FOUND = 1;

async function ask(method: string, address: string, body?: BodyInit, headers?: HeadersInit): Promise<Response> {
  const response = await fetch(address, { method, body, headers, cache: 'no-store' });
  if (!response.ok || response.headers.has('X-Missing')) throw NOT_FOUND;
  return response;
}

function entry(address: string): object {
  const path = decodeURIComponent(new URL(address).pathname).slice(PLACE.length);
  const isDirectory = !path || path.endsWith('/');
  const name = path.split('/').at(isDirectory ? -2 : -1) ?? '';
  return {
    isFile: !isDirectory,
    isDirectory,
    name,
    fullPath: `/${path}`,
    filesystemName: SYSTEM,
    nativeURL: ROOT + path,
  };
}

/** In the local store as soon as the phone has files. Until then it knows by itself, as a real one always does. */
const USED = 'phone-files';

/** Finds or makes what lies in a folder. */
async function open(folder: string, name: string, create: boolean | undefined): Promise<object> {
  if (create) localStorage.setItem(USED, 'yes');
  else if (!localStorage.getItem(USED)) throw NOT_FOUND;
  const address = folder + name;
  await ask('HEAD', address, undefined, create ? { 'X-Create': 'yes' } : {});
  return entry(address);
}

/** What is to be written comes over the bridge as text. */
const bytesOf = (content: string, isBinary: boolean): Uint8Array<ArrayBuffer> | string =>
  isBinary ? Uint8Array.from(atob(content), (letter) => letter.charCodeAt(0)) : content;

export function files(phoneId: () => string): Service {
  return async (action, values) => {
    const [address = '', name = '', more] = values as [string?, string?, unknown?];
    const options = more as { create?: boolean } | undefined;
    switch (action) {
      case 'requestAllPaths':
        document.cookie = `phone=${phoneId()}; path=${PLACE}`;
        return { dataDirectory: ROOT };
      case 'requestAllFileSystems':
        return [entry(location.origin + PLACE)];
      case 'resolveLocalFileSystemURI':
        return entry(location.origin + PLACE + address.slice(ROOT.length));
      case 'getDirectory':
        return open(address, `${encodeURIComponent(name)}/`, options?.create);
      case 'getFile':
        return open(address, encodeURIComponent(name), options?.create);
      case 'getFileMetadata': {
        const { headers } = await ask('HEAD', address);
        return { ...entry(address), size: Number(headers.get('X-Size')), type: null, lastModifiedDate: 0 };
      }
      case 'truncate':
        await ask('PUT', address, '');
        return 0;
      case 'write': {
        const content = bytesOf(name, Boolean(values[3]));
        await ask('PUT', address, content);
        return content.length;
      }
      case 'readAsText': {
        const [, , start, end] = values as [string, string, number, number];
        const content = await (await ask('GET', address)).arrayBuffer();
        return new TextDecoder().decode(content.slice(start, end));
      }
      case 'moveTo': {
        const target = name + encodeURIComponent(String(more));
        await ask('POST', address, undefined, { 'X-Move-To': new URL(target).pathname });
        return entry(target);
      }
      case 'remove':
      case 'removeRecursively':
        await ask('DELETE', address);
        return undefined;
      default:
        throw new Error(`The simulated phone can't ${action} files`);
    }
  };
}
