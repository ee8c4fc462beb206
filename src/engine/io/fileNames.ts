/** The names that the packs' files have on a website, by their paths. Its build fills them in; elsewhere there are none. */
export const fileNames: Record<string, string> = {};
