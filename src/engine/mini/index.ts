// Lets the engine run on a mini-game host, where there is no page, as nodeEnvironment does in Node: each hook gets the
// host's own way.
import './builtIns';
import './files';
import './pictures';
import './fonts';
import './touches';
import './keys';
import './keyboard';

export { drawNumbers } from './browser/crypto';
export { refuse } from './refusal';
export { screenCanvas } from './screen';
