// npm start: installs what is missing, builds the content, serves the game and prints its address.
import { prepare, runPackage, stop } from './prepare.mjs';

prepare();
if (!runPackage('tsx', 'content/build.ts')) stop('The content could not be built: the lines above say why.');
const { createServer } = await import('vite');
const port = Number(process.env.PORT ?? 5173);
const server = await createServer({ server: { port, strictPort: true } });
try {
  await server.listen();
} catch (fault) {
  await server.close();
  stop(
    /already in use/.test(String(fault))
      ? `Port ${port} is taken: start with another one, e.g. PORT=${port + 1} npm start`
      : String(fault),
  );
}
console.log(`\nThe game is at ${server.resolvedUrls?.local[0]}  (Ctrl+C ends it)`);
