import {EnvironmentConfig} from '@/core/settings/EnvironmentConfig';
import {escapeHtml} from '@/core/texts/escapeHtml';
import {ALLOW, SANDBOX_OUTSIDE} from './sandbox';
import type {WebFrameProps} from './webFrameTypes';

/**
 * Shows a page of another site in an iframe, within a page of the app's own. If the web view loaded the address
 * directly, the other site would have the app's permissions. Besides, videos refuse to play without a referrer, which
 * only the surrounding page provides.
 */
export const embeddedPage = (address: string): WebFrameProps['source'] => ({
  html: `<!doctype html>
<meta name="viewport" content="width=device-width, initial-scale=1">
<style>html, body, iframe { display: block; width: 100%; height: 100%; margin: 0; border: 0; }</style>
<iframe src="${escapeHtml(address)}" sandbox="${SANDBOX_OUTSIDE}" allow="${ALLOW}"></iframe>`,
  baseUrl: EnvironmentConfig.baseURLApp,
});
