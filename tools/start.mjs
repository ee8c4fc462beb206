// npm start: installs what is missing, builds the content, serves the game and prints its address.
import { createServer as listenTo } from 'node:net';
import { prepare, runPackage, stop } from './prepare.mjs';

const port = Number(process.env.PORT ?? 5173);

/** Asked first, since the content may take minutes to build. */
const isFree = await new Promise((answer) => {
  const trial = listenTo().once('error', () => answer(false));
  trial.listen(port, () => trial.close(() => answer(true)));
});
if (!isFree) stop(`Port ${port} is taken: start with another one, e.g. PORT=${port + 1} npm start`);

prepare();
if (!runPackage('tsx', 'content/build.ts')) stop('The content could not be built: the lines above say why.');
// Where npm run server listens; without it the game plays on its own.
process.env.VITE_SERVER_HOST ??= 'http://127.0.0.1';
const { createServer } = await import('vite');
const server = await createServer({ server: { port, strictPort: true } });
await server.listen();
console.log(`\nThe game is at ${server.resolvedUrls?.local[0]}  (Ctrl+C ends it)`);
