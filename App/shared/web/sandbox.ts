/**
 * What a web page may do in a frame. It can't use the camera, the microphone or the position, and it can't replace
 * the page around the frame. Without "allow-same-origin" it also can't read that page or its storage.
 */
export const SANDBOX = 'allow-scripts allow-forms allow-modals';
/** For a page of another site. Such a page needs "allow-same-origin" to use its own storage. */
export const SANDBOX_OUTSIDE = `${SANDBOX} allow-same-origin`;
export const ALLOW = 'autoplay; encrypted-media; fullscreen; picture-in-picture';
