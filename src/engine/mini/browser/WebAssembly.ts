import { programs } from '../host';

/**
 * Hosts start programs only from files of the package. The build puts the path of such a file where a library has its
 * program, and here it arrives.
 */
export const WebAssembly = {
  async instantiate({ path }: { path: string }, imports: object) {
    try {
      if (!programs) throw new Error('The host starts no programs');
      const started = await programs.instantiate(path, imports);
      return 'instance' in started ? started : { instance: started };
    } catch (fault) {
      // Whatever the host throws: a TypeError would pass for a lost connection.
      throw new Error(`${path} can't run here: ${fault}`);
    }
  },
  Instance: class {},
};
