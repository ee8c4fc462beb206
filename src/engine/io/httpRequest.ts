import { reportFault } from '../time/reportFault';

export interface HttpRequest {
  url: string;
  method?: 'GET' | 'POST';
  body?: string;
  headers?: Record<string, string>;
  /** ms until the request counts as failed. */
  timeout?: number;
}

export interface HttpReply {
  ok: boolean;
  /** 0 when no answer came. */
  status: number;
  text: string;
}

/** Always answers once: a request without a reply ends by its time limit. */
export function httpRequest(
  { url, method = 'GET', body, headers, timeout = 10000 }: HttpRequest,
  done: (reply: HttpReply) => void,
) {
  void fetch(url, { method, body, headers, signal: AbortSignal.timeout(timeout) })
    .then(async (reply): Promise<HttpReply> => ({ ok: reply.ok, status: reply.status, text: await reply.text() }))
    .catch((): HttpReply => ({ ok: false, status: 0, text: '' }))
    .then(done)
    .catch(reportFault);
}
