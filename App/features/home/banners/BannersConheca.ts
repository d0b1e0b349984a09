/*
 * Holds the texts, route, picture and scaled measures of each "get to know your course" banner.
 * The measures are worked out once, when the module loads.
 */
import {BoasVindasEad} from '@/Assets/Graphics/Images/home/BoasVindasEad';
import {PosMedicina} from '@/Assets/Graphics/Images/home/PosMedicina';
import {scale, verticalScale} from '@/theme/moderateScale';

const dsSubtitulo = 'Aulas, avaliações e muito mais';

/**
 * `as const` keeps each `dsRota` as a literal type, so a route name reaches `navigate` as itself
 * and not as any string.
 */
export const BannersConheca = {
  EAD: {
    dsTitulo: 'Conheça o seu curso EAD',
    dsSubtitulo,
    dsRota: 'ConhecaEadGradScreen',
    ImagemBanner: BoasVindasEad,
    nrLarguraImagem: scale(76),
    nrAlturaImagem: verticalScale(72),
    nrMargemEsquerdaImagem: scale(8),
  },
  POS_MEDICINA: {
    dsTitulo: 'Conheça sua Pós Médica',
    dsSubtitulo,
    dsRota: 'AmbientacaoGenericaScreen',
    ImagemBanner: PosMedicina,
    nrLarguraImagem: scale(56),
    nrAlturaImagem: verticalScale(72),
    nrMargemEsquerdaImagem: scale(26),
  },
} as const;

/**
 * Derived from the entries, so a new one joins the type by itself.
 */
export type BannerConheca = (typeof BannersConheca)[keyof typeof BannersConheca];
