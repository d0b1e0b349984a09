import {moderateScale} from '../../../theme/moderateScale';

/** The row's height is known before its banners are. */
export const ALTURA_BANNER = moderateScale(85);
export const MARGEM_LINHA = 10;
