import { BuildConfig } from '../base/BuildConfig';
import { type Check, parseRecord } from '../base/check';
import type { SaveRecord } from '../core/SavedFields';
import { GetSDK } from '../platform/GetSDK';

/** What the server said; nothing when it refused, was not reached or talked nonsense. */
export type ServerReply = SaveRecord | undefined;

/** ms until a server that has failed is asked once more. */
export const SECOND_LOOK = 10_000;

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

type Method = 'get' | 'post';
type Done = (reply: ServerReply) => void;

/**
 * Asks one of the server's pages. What is secret is posted: addresses are written down. With `keepalive` a short question
 * outlives the game's own page. What may not be asked is answered within the call.
 */
export function askServer(
  path: string,
  fields: Record<string, string>,
  done: Done,
  method: Method = 'get',
  keepalive = false,
) {
  if (!BuildConfig.OpenSaveSerData) {
    done(undefined);
    return;
  }
  const [url, form] = [BuildConfig.SerUrl + path, formOf(fields)];
  const onEnd = (failed: boolean, body?: string) => done(readReply(failed, body));
  if (method === 'post') GetSDK().request(url, onEnd, form, method, 'text', [], keepalive);
  else GetSDK().request(`${url}?${form}`, onEnd, undefined, method, 'text', [], keepalive);
}

type Service = 'data-service' | 'sns-service' | 'rank-service';
/** Arguments that are ids. Without one of them, or the player's own, nothing is asked. */
const IDS = ['snsid', 'friendid', 'op_id'];
/** What somebody may ask who has no id yet. */
const OPEN_TO_ALL = ['get_other_data', 'get_build_data'];

const actBy =
  (method: Method, path: string) =>
  (service: Service, action: string, args: SaveRecord, done: Done = () => {}, keepalive = false) => {
    const isKnown = ownId() !== '' || OPEN_TO_ALL.includes(action);
    const isAllowed = isKnown && IDS.every((name) => args[name] !== '');
    if (isAllowed) askServer(path, { a: action, b: JSON.stringify(args), s: service }, done, method, keepalive);
    else done(undefined);
  };

/** An action of one of the server's services. */
export const ask = actBy('get', 'api/cmnapi');
/** The same in the body of the request, where long arguments fit. */
export const post = actBy('post', 'api/cmnapip');
