import {verticalScale} from '../../theme/moderateScale';

/** The board's measures: its placeholder takes the same room. */
export const ALTURA_AVISO = verticalScale(200);
export const MARGEM_MURAL = 10;
export const ALTURA_PONTOS = 34;
