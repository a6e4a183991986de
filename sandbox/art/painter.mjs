// A thread that paints atlases: it gets a name, and answers whether the files lie in the cache.
import { parentPort, workerData } from 'node:worker_threads';

const { paintAtlas } = await import(workerData);
parentPort.on('message', (name) => {
  paintAtlas(name).then(
    (files) => parentPort.postMessage(files !== undefined),
    // The caller paints it again, and so meets the error itself.
    () => parentPort.postMessage(false),
  );
});
