import {report} from './faults.ts';
import {emit} from './realm.ts';

interface FormPart {
  fieldName: string;
  string?: string;
  name?: string;
}
interface Body {
  string?: string;
  base64?: string;
  formData?: FormPart[];
}

const open = new Map<number, AbortController>();

export const openRequests = () => open.size;

function bodyOf({string, base64, formData}: Body) {
  if (!formData) return string ?? (base64 && Buffer.from(base64, 'base64'));
  const form = new FormData();
  for (const {fieldName, string, name} of formData) {
    if (string === undefined) form.append(fieldName, new Blob(['%PDF-1.4']), name);
    else form.append(fieldName, string);
  }
  return form;
}

async function request(
  id: number,
  method: string,
  url: string,
  headers: [string, string][],
  data: Body | undefined,
  responseType: string,
) {
  const {signal} = open.get(id)!;
  const hasBody = data && !/^(get|head)$/i.test(method);
  const body = hasBody ? bodyOf(data) : undefined;
  const hasType = body instanceof FormData || headers.some(([name]) => /^content-type$/i.test(name));
  if (body !== undefined && !hasType) throw new Error('Payload is set but no content-type header specified');
  const response = await fetch(url, {method: method.toUpperCase(), headers, body, signal});
  // Without its session the check would only try out empty screens.
  if (response.status === 403) report(`${method} ${url}: the student's session is lost`);
  const content = Buffer.from(await response.arrayBuffer());
  emit('didReceiveNetworkResponse', [
    id,
    response.status,
    Object.fromEntries(response.headers),
    response.url,
  ]);
  emit('didReceiveNetworkData', [id, content.toString(responseType === 'text' ? 'utf8' : 'base64')]);
}

/** Like a real phone, refuses a request that has a body but no content type. */
export const Networking = {
  sendRequest(
    method: string,
    url: string,
    id: number,
    headers: [string, string][],
    data: Body | undefined,
    responseType: string,
  ) {
    open.set(id, new AbortController());
    void request(id, method, url, headers, data, responseType)
      .then(
        () => null,
        (error: Error) => {
          if (error.name !== 'AbortError') report(`${method} ${url}: ${error.message}`);
          return error.message;
        },
      )
      .then(message => {
        open.delete(id);
        emit('didCompleteNetworkResponse', [id, message, false]);
      });
  },
  abortRequest: (id: number) => open.get(id)?.abort(),
};
