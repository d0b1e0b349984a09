/** Without "allow-same-origin" a page in a frame can't read the page around it or its storage. */
export const SANDBOX = 'allow-scripts allow-forms allow-modals';
/** With "allow-same-origin" a page of another site can use its own storage, but not that of the app. */
export const SANDBOX_OUTSIDE = `${SANDBOX} allow-same-origin`;
export const ALLOW = 'autoplay; encrypted-media; fullscreen; picture-in-picture';
