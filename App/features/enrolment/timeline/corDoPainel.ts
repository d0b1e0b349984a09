/**
 * Keeps one dark blue in a constant, so its importers share it.
 */
export const COR_DO_PAINEL = '#003D64';
