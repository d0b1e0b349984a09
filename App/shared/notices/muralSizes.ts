import {verticalScale} from '@/theme/moderateScale';

/** The loading placeholder uses them as well, so that the content below stays in place. */
export const AVISO_HEIGHT = verticalScale(200);
export const MURAL_MARGIN = 10;
export const DOTS_HEIGHT = 34;
