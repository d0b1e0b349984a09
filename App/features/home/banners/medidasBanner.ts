import {moderateScale} from '@/theme/moderateScale';

/**
 * The height of a banner, and the space above and below the row of banners. The placeholder that is shown while the
 * banners load has the same sizes, so that nothing moves when the banners appear.
 */
export const ALTURA_BANNER = moderateScale(85);
export const MARGEM_LINHA = 10;
