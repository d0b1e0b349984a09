/**
 * What a page of others may do in a frame: it gets no camera, microphone or position, and leads nobody away. Without
 * "allow-same-origin" it has an origin of its own, and reaches neither the page around it nor that one's storage.
 */
export const SANDBOX = 'allow-scripts allow-forms allow-modals';
/** For a page of another site, which needs its own storage. */
export const SANDBOX_OUTSIDE = `${SANDBOX} allow-same-origin`;
export const ALLOW = 'autoplay; encrypted-media; fullscreen; picture-in-picture';
