import { servePages } from '../tools/pageServer';

/** Before all tests: files that make the libraries ready side by side would take them from each other. */
export default async function makeLibrariesReady() {
  const server = await servePages();
  await server.close();
}
