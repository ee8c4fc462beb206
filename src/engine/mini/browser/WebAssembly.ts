import { programs } from '../host';

/**
 * Hosts start programs only from files of the package. The build puts the path of such a file where a library has its
 * program, and here it arrives.
 */
export const WebAssembly = {
  async instantiate({ path }: { path: string }, imports: object) {
    const started = await programs.instantiate(path, imports);
    return 'instance' in started ? started : { instance: started };
  },
  Instance: class {},
};
