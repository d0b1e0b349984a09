/*
 * Decides whether an iframe gets an address or a whole document. Given HTML is wrapped at once, a
 * page from a local host is fetched first, and an address elsewhere is loaded directly or through
 * a form that posts itself.
 */
import {useEffect, useEffectEvent, useState} from 'react';

import {framePage, postingPage} from './framePage';
import type {WebFrameProps} from './webFrameTypes';

type Page = {src: string} | {srcDoc: string};

const LOCAL = ['localhost', '127.0.0.1', globalThis.location?.hostname];

/**
 * A relative address resolves against the current page and so counts as local.
 */
export const isOutside = (address: string) => !LOCAL.includes(new URL(address, location.href).hostname);

/** Fetches the page, to notice failures and to add `script`. The browser forbids that for other sites. */
export function useFramePage({
  source,
  script,
  failsOnHttpError,
  onError,
}: Pick<WebFrameProps, 'source' | 'script' | 'failsOnHttpError' | 'onError'>): Page | null {
  // An HTML source gets an empty `uri`, which keeps the effect from fetching.
  const {uri, method = 'GET', body} = 'uri' in source ? source : {uri: ''};
  const isFetched = uri !== '' && !isOutside(uri);
  const [fetched, setFetched] = useState<{uri: string; page: Page} | null>(null);
  const fail = useEffectEvent(() => onError?.());
  const accepts = useEffectEvent((answer: Response) => answer.ok || !failsOnHttpError);

  useEffect(() => {
    if (!isFetched) return;
    const request = new AbortController();
    // Without this header, `fetch` would send a string body as plain text.
    const headers = body === undefined ? undefined : {'Content-Type': 'application/x-www-form-urlencoded'};
    fetch(uri, {method: method || 'POST', body, headers, signal: request.signal})
      .then(async answer => {
        // An error status fails only if `failsOnHttpError` is set; otherwise the server's error
        // page is shown.
        if (!accepts(answer)) return fail();
        const isText = answer.headers.get('Content-Type')?.startsWith('text/');
        // `answer.url` is the address after redirects, against which relative links must resolve.
        // Other content, such as a PDF, loads by its address, without `script`.
        const page = isText
          ? {srcDoc: framePage(await answer.text(), {baseUrl: answer.url, script})}
          : {src: uri};
        setFetched({uri, page});
      })
      .catch(() => {
        // Aborting also rejects the request, but that isn't a failure of the page.
        if (!request.signal.aborted) fail();
      });
    return () => request.abort();
  }, [uri, method, body, script, isFetched]);

  if ('html' in source) return {srcDoc: framePage(source.html, {baseUrl: source.baseUrl, script})};
  // After a change of address, the previous page is withheld until the new one arrives.
  if (isFetched) return fetched?.uri === uri ? fetched.page : null;
  return method === 'GET' ? {src: uri} : {srcDoc: postingPage(uri, body)};
}
