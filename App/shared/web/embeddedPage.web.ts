import type {WebFrameProps} from './webFrameTypes';

/** In the browser every frame is an iframe already. */
export const embeddedPage = (address: string): WebFrameProps['source'] => ({uri: address});
