/**
 * For spreading into `LoadingBlock`, whose own sweep takes 1.5 seconds.
 */
export const DARK_SHINE = {shine: '#999', seconds: 1} as const;
