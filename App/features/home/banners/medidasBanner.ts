import {moderateScale} from '@/theme/moderateScale';

/** Also the sizes of the placeholder, so that nothing moves when the banners appear. */
export const ALTURA_BANNER = moderateScale(85);
export const MARGEM_LINHA = 10;
