/** The hashes of the packs' files, by their paths. A website's build fills them in; elsewhere there are none. */
export const fileHashes: Record<string, string> = {};
