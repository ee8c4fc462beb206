import { files } from '../io/Files';
import { network } from '../io/httpRequest';
import { host } from './host';

const WEB = /^https?:/;

type Request = Omit<Parameters<typeof host.request>[0], 'dataType' | 'success' | 'fail'>;

const request = (call: Request): Promise<{ statusCode: number; data: unknown }> =>
  new Promise((success, fail) => host.request({ ...call, dataType: 'text', success, fail }));

const isGood = (status: number) => status >= 200 && status < 300;

async function fetchFile(url: string): Promise<ArrayBuffer> {
  const { statusCode, data } = await request({ url, responseType: 'arraybuffer' });
  if (isGood(statusCode) && data instanceof ArrayBuffer) return data;
  throw new Error(`${url}: ${statusCode}`);
}

/** Reads a file of the package, or one that was downloaded. */
const readFile = (filePath: string): Promise<ArrayBuffer> =>
  new Promise((done, fail) => {
    const success = ({ data }: { data: string | ArrayBuffer }) => {
      if (typeof data === 'string') fail(new Error(`${filePath} came as a text`));
      else done(data);
    };
    host.getFileSystemManager().readFile({ filePath, success, fail });
  });

files.read = (url) => (WEB.test(url) ? fetchFile(url) : readFile(url));

network.ask = async ({ url, method, body, headers, timeout }) => {
  const call: Request = { url, method, data: body || undefined, header: headers, timeout, responseType: 'text' };
  const { statusCode, data } = await request(call);
  return { ok: isGood(statusCode), status: statusCode, text: String(data) };
};
