/**
 * What a web page may do in a frame. It can't use the camera, the microphone or the position, and it can't replace
 * the page around the frame. Without "allow-same-origin" it also can't read that page or its storage.
 */
export const SANDBOX = 'allow-scripts allow-forms allow-modals';
/**
 * What a page of another site may do in a frame. With "allow-same-origin" such a page can use its own storage, but
 * still not that of the app.
 */
export const SANDBOX_OUTSIDE = `${SANDBOX} allow-same-origin`;
export const ALLOW = 'autoplay; encrypted-media; fullscreen; picture-in-picture';
