/** Ground of the steps, in both appearances. */
export const COR_DO_PAINEL = '#003D64';
