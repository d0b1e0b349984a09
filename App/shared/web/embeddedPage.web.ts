import type {WebFrameProps} from './webFrameTypes';

/**
 * In the browser the app itself is a web page, and the iframe stands in it. So no page needs to be put around the
 * address, as on a phone.
 */
export const embeddedPage = (address: string): WebFrameProps['source'] => ({uri: address});
