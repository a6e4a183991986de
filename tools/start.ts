import { createServer } from 'vite';

/** The app and the whole local portal in one process. */
export async function main(): Promise<number> {
  const server = await createServer();
  const { port } = server.config.server;
  try {
    await server.listen();
  } catch (error) {
    await server.close();
    if ((error as NodeJS.ErrnoException).code !== 'EADDRINUSE' && !/in use/.test(String(error))) throw error;
    console.error(`Port ${port} is in use. Choose another one: PORT=${port + 1} npm start`);
    return 1;
  }
  // One game's server that fails, as on a misspelt order, must not end the whole portal.
  process.on('uncaughtException', (error) => console.error(error));
  console.log(`The portal is open at http://127.0.0.1:${port}/ (process ${process.pid})`);
  return 0;
}
