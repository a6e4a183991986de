// A thread that paints atlases: it gets a name, and answers when the files lie in the cache.
import { parentPort, workerData } from 'node:worker_threads';

const { atlasFiles } = await import(workerData);
parentPort.on('message', async (name) => {
  parentPort.postMessage((await atlasFiles(name)) !== undefined);
});
