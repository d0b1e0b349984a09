import type {WebFrameProps} from './webFrameTypes';

/**
 * On a phone, the app shows another site in an iframe within a page of its own. In the browser every frame is an
 * iframe already, so it can load the address directly.
 */
export const embeddedPage = (address: string): WebFrameProps['source'] => ({uri: address});
