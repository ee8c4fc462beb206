import '../src/engine/stage/nodeEnvironment';

const ask = globalThis.fetch;

/** Beside the tests lies no website: whatever the game asks for there is not found, instead of waited for. */
globalThis.fetch = async (address, options) =>
  typeof address === 'string' && !address.includes(':') ? new Response('', { status: 404 }) : ask(address, options);
