import {verticalScale} from '../../theme/moderateScale';

/** The board's measures: its placeholder takes the same room. */
export const AVISO_HEIGHT = verticalScale(200);
export const MURAL_MARGIN = 10;
export const DOTS_HEIGHT = 34;
