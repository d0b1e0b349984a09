import {useState} from 'react';

interface GalleryAddress {
  /** Null while the list of pages is shown. */
  page: string | null;
  dark: boolean;
}

function read(): GalleryAddress {
  const query = new URLSearchParams(globalThis.location?.search);
  return {page: query.get('page'), dark: query.get('tema') === 'dark'};
}

/** In the browser's address, so that a reload or an automated test shows the same view again. */
export function useGalleryAddress() {
  const [address, setAddress] = useState(read);
  const go = (change: Partial<GalleryAddress>) => {
    const next = {...address, ...change};
    const query = new URLSearchParams({
      ...(next.page && {page: next.page}),
      tema: next.dark ? 'dark' : 'light',
    });
    globalThis.history?.replaceState(null, '', `?${query}`);
    setAddress(next);
  };
  return {...address, go};
}
