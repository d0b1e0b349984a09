import {request} from 'node:http';
import type {Commands} from './controlDoor.ts';

export type Control = {
  [Name in Exclude<keyof Commands, 'get'>]: (
    ...args: Parameters<Commands[Name]>
  ) => Promise<ReturnType<Commands[Name]>>;
} & {get: <T>(...args: Parameters<Commands['get']>) => Promise<T>};

export const controlOf = (url: string): Control =>
  new Proxy({} as Control, {
    // Otherwise `await`, which looks for a method `then` on every object, would send "then" to the server.
    get: (_, name) =>
      name === 'then' ? undefined : (...args: unknown[]) => post(`${url}/control/${String(name)}`, args),
  });

/** Uses Node's own HTTP client, because tests replace `fetch` and axios. */
function post(address: string, args: unknown[]): Promise<unknown> {
  return new Promise((resolve, reject) => {
    const call = request(address, {method: 'POST', agent: false}, async response => {
      let text = '';
      for await (const chunk of response.setEncoding('utf8')) text += chunk;
      const value = JSON.parse(text);
      if (response.statusCode === 200) resolve(value ?? undefined);
      else reject(new Error(value.message));
    });
    call.on('error', reject).end(JSON.stringify(args));
  });
}
