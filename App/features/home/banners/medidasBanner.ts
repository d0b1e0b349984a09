import {moderateScale} from '../../../theme/moderateScale';

/** The placeholder uses these sizes as well, so that nothing moves when the banners replace it. */
export const ALTURA_BANNER = moderateScale(85);
export const MARGEM_LINHA = 10;
