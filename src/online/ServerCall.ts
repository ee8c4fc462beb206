import { BuildConfig } from '../base/BuildConfig';
import { type Check, parseRecord } from '../base/check';
import type { SaveRecord } from '../core/SavedFields';
import { GetSDK } from '../platform/GetSDK';

/** What the server said; nothing when it refused, was not reached or talked nonsense. */
export type ServerReply = SaveRecord | undefined;

/** The player's account id; empty while there is none. */
export const ownId = () => GetSDK().openId;

const formOf = (fields: Record<string, string>) =>
  Object.entries(fields)
    .map(([key, value]) => `${key}=${encodeURIComponent(value)}`)
    .join('&');

function readReply(failed: boolean, body = ''): ServerReply {
  const reply = failed ? undefined : parseRecord(body);
  return reply?.ret === 0 ? reply : undefined;
}

/** Gives the callback what the reply holds, or else the failure's value. */
export const pass =
  <Result, Failure>(callback: (result: Result | Failure) => void, read: Check<Result>, failure: Failure) =>
  (reply: ServerReply) =>
    callback((reply && read(reply.data)) ?? failure);

/** A question to one of the server's few pages of their own. What is secret is posted: addresses are written down. */
export function askServer(
  path: string,
  fields: Record<string, string>,
  done: (reply: ServerReply) => void,
  method: 'get' | 'post' = 'get',
) {
  const [url, form] = [BuildConfig.SerUrl + path, formOf(fields)];
  const onEnd = (failed: boolean, body?: string) => done(readReply(failed, body));
  if (method === 'post') GetSDK().request(url, onEnd, form, method);
  else GetSDK().request(`${url}?${form}`, onEnd);
}

type Service = 'data-service' | 'sns-service' | 'rank-service';

/** An action of one of the server's services. */
export class ServerCall {
  private readonly isAllowed: boolean;
  private readonly form: string;

  /** The arguments travel in their order. Without the texts that it needs, ids mostly, nothing is asked. */
  constructor(service: Service, action: string, args: SaveRecord, ...needs: string[]) {
    this.isAllowed = BuildConfig.OpenSaveSerData && !needs.includes('');
    this.form = formOf({ a: action, b: JSON.stringify(args), s: service });
  }

  /** What may not be asked is answered within the call. With `keepalive` a short one outlives the page. */
  get(done: (reply: ServerReply) => void = () => {}, keepalive = false) {
    this.send(`api/cmnapi?${this.form}`, 'get', keepalive, done);
  }

  /** In the body of the request, where long arguments fit. */
  post(done: (reply: ServerReply) => void = () => {}, keepalive = false) {
    this.send('api/cmnapip', 'post', keepalive, done);
  }

  private send(path: string, method: 'get' | 'post', keepalive: boolean, done: (reply: ServerReply) => void) {
    if (!this.isAllowed) {
      done(undefined);
      return;
    }
    const onEnd = (failed: boolean, body?: string) => done(readReply(failed, body));
    const data = method === 'post' ? this.form : undefined;
    GetSDK().request(BuildConfig.SerUrl + path, onEnd, data, method, 'text', [], keepalive);
  }
}
