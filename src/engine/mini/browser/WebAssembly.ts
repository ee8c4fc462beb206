import { programs } from '../host';

/** The build leaves both libraries a file of the package where they had their program. */
export const WebAssembly = {
  async instantiate({ path }: { path: string }, imports: object) {
    const started = await programs.instantiate(path, imports);
    return 'instance' in started ? started : { instance: started };
  },
  Instance: class {},
};
