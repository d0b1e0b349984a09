/** The background colour of the steps, in light and dark appearance. */
export const COR_DO_PAINEL = '#003D64';
