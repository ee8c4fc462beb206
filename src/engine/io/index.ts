export { connection } from './connection';
export { files } from './Files';
export { type HttpRequest, httpRequest } from './httpRequest';
export { loader } from './Loader';
export { BrowserStore, type LocalStore, MemoryStore } from './LocalStore';
export { Socket } from './Socket';
