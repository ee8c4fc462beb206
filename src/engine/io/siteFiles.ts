/** What the packs' files are called on a website, by their paths, and how long they are. Its build tells; elsewhere there are none. */
export const siteFiles: Record<string, { name: string; size: number }> = {};
