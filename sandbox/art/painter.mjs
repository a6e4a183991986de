// A thread that paints atlases: it gets an id and a cache key, and answers whether the files are in the cache.
import { parentPort, workerData } from 'node:worker_threads';

const { paintAtlas } = await import(workerData);
parentPort.on('message', (job) => {
  paintAtlas(job).then(
    () => parentPort.postMessage(true),
    // The caller paints it again, and so meets the error itself.
    () => parentPort.postMessage(false),
  );
});
