import type {WebFrameProps} from './webFrameTypes';

/** In the browser the app's page already surrounds each frame, so the address needs no page of its own around it. */
export const embeddedPage = (address: string): WebFrameProps['source'] => ({uri: address});
