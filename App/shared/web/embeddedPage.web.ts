import type {WebFrameProps} from './webFrameTypes';

/** In a browser the app's page stands around each frame already. */
export const embeddedPage = (address: string): WebFrameProps['source'] => ({uri: address});
