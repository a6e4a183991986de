import { expect, test, vi } from 'vitest';
import { PreLoader } from '../src/shell/PreLoader.ts';
import { LobbyBench } from './lobbyBench.ts';
import { LocalNetwork } from './LocalNetwork.ts';

const fetch = Reflect.get(LocalNetwork.prototype, 'fetch');
const init = Reflect.get(PreLoader.prototype, 'init');

test.each(['/content/lang/', 'AtlasLobby'])(
  'a start that gets no %s fails, so that the page offers another',
  async (part) => {
    vi.spyOn(console, 'error').mockReturnValue();
    vi.spyOn(LocalNetwork.prototype, 'fetch').mockImplementation(function (this: LocalNetwork, address, init) {
      return String(address).includes(part) ? Promise.reject(new TypeError('lost')) : fetch.call(this, address, init);
    });
    const failed = vi.fn();
    vi.spyOn(PreLoader.prototype, 'init').mockImplementation(function (this: PreLoader) {
      return init.call(this).catch(failed);
    });
    await expect(LobbyBench.start()).rejects.toThrow('Not so');
    expect(failed).toHaveBeenCalledOnce();
  },
);
