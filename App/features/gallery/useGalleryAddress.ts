import {useState} from 'react';

interface GalleryAddress {
  /** The open page, none for the list. */
  page: string | null;
  dark: boolean;
}

function read(): GalleryAddress {
  const query = new URLSearchParams(globalThis.location?.search);
  return {page: query.get('page'), dark: query.get('tema') === 'dark'};
}

/** The open page and its appearance, kept in the address, so that a reload or a browser flow gets to the same view. */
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
