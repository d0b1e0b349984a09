import type {WebFrameProps} from './webFrameTypes';

/**
 * Returns the address itself. On a phone, the app puts a page of its own around the other site's page. In the browser
 * the app already is such a page.
 */
export const embeddedPage = (address: string): WebFrameProps['source'] => ({uri: address});
