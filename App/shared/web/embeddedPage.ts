import {EnvironmentConfig} from '@/core/settings/EnvironmentConfig';
import {escapeHtml} from '@/core/texts/escapeHtml';
import {ALLOW, SANDBOX_OUTSIDE} from './sandbox';
import type {WebFrameProps} from './webFrameTypes';

/** In an iframe the site lacks the app's permissions, and its videos get the referrer that they need. */
export const embeddedPage = (address: string): WebFrameProps['source'] => ({
  html: `<!doctype html>
<meta name="viewport" content="width=device-width, initial-scale=1">
<style>html, body, iframe { display: block; width: 100%; height: 100%; margin: 0; border: 0; }</style>
<iframe src="${escapeHtml(address)}" sandbox="${SANDBOX_OUTSIDE}" allow="${ALLOW}"></iframe>`,
  baseUrl: EnvironmentConfig.baseURLApp,
});
