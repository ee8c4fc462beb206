/** Where the bytes of a file come from; hosts with a file system of their own replace `read`. */
export const files = {
  async read(url: string): Promise<ArrayBuffer> {
    const reply = await fetch(url);
    if (!reply.ok) throw new Error(`${url}: ${reply.status}`);
    return reply.arrayBuffer();
  },

  async readText(url: string): Promise<string> {
    return new TextDecoder().decode(await files.read(url));
  },
};
