export { files } from './Files';
export { type HttpReply, type HttpRequest, httpRequest } from './httpRequest';
export { Loader, loader, type ResourceReader } from './Loader';
export { BrowserStore, type LocalStore, MemoryStore } from './LocalStore';
export { Socket, type SocketHandlers } from './Socket';
