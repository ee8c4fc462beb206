// Pixi asks for it as soon as it is imported; newer versions of Node have one.
if (!('navigator' in globalThis)) Object.assign(globalThis, { navigator: { userAgent: 'node', platform: 'node' } });

export {};
