/*
 * Finds the video id in an address and prepares what a web view shows. `montarSourceWebView` wraps
 * a recognised YouTube video in a page of its own and passes other addresses on as they are.
 */
import {EnvironmentConfig} from '../settings/EnvironmentConfig';

export type WebViewSource = {uri: string} | {html: string; baseUrl: string};

const YOUTUBE = /youtube\.com|youtu\.be/;
/**
 * Takes exactly eleven characters after one of the three markers, wherever in the address they
 * stand.
 */
const VIDEO_ID = /(?:embed\/|v=|youtu\.be\/)([\w-]{11})/;

export function extrairIdYoutube(address: string | null | undefined): string {
  if (!address) return '';
  const id = VIDEO_ID.exec(address)?.[1];
  if (id) return id;
  // Without such an id the last part of the path serves: "short1?x=1" gives "short1". An address
  // without "/" is used whole.
  const last = address.slice(address.lastIndexOf('/') + 1).replace('watch?v=', '');
  return last.replace(/[^\w-].*/s, '');
}

/** For a YouTube video it gives a page that contains only the video, so that the video fills the view. */
export function montarSourceWebView(address: string | null | undefined): WebViewSource | null {
  if (!address) return null;
  // `VIDEO_ID` alone would also match "?v=" on other sites, so the host is tested first.
  const id = YOUTUBE.test(address) && VIDEO_ID.exec(address)?.[1];
  return id ? {html: videoPage(id), baseUrl: EnvironmentConfig.baseURLApp} : {uri: address};
}

/**
 * `id` goes into the HTML unescaped, so it must come from `VIDEO_ID`, which admits only letters,
 * digits, "_" and "-".
 */
function videoPage(id: string): string {
  const origin = encodeURIComponent(EnvironmentConfig.baseURLApp);
  const video = `${EnvironmentConfig.urlEmbedYoutube}${id}?origin=${origin}&enablejsapi=1&rel=0&modestbranding=1&playsinline=1`;
  return `<!DOCTYPE html>
<html>
  <head>
    <meta name="viewport" content="width=device-width, initial-scale=1, shrink-to-fit=no">
    <style>
      * { margin: 0; padding: 0; background: #000; }
      html, body, iframe { width: 100%; height: 100%; border: 0; }
    </style>
  </head>
  <body>
    <iframe
      src="${video}"
      allow="accelerometer; autoplay; clipboard-write; encrypted-media; gyroscope; picture-in-picture; web-share"
      allowfullscreen></iframe>
  </body>
</html>`;
}
