/**
 * The look of the light strip that moves across a loading placeholder. This one is darker and quicker than usual, and
 * is used for boxes and fields.
 */
export const DARK_SHINE = {shine: '#999', seconds: 1} as const;
