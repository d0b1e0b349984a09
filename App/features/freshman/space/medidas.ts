import {Dimensions} from 'react-native';

const {width, height} = Dimensions.get('window');
// The shorter side, because the app may start on a phone held sideways that is turned upright later.
const LARGURA = Math.min(width, height, 480);

export const PADDING_HORIZONTAL = 16;

export const CARD_LARGURA = (LARGURA * 7) / 9;
export const CARD_ALTURA = (CARD_LARGURA * 374) / 280;
export const CARD_ESPACO = 20;
export const ACESSO_RAPIDO_ESPACO = 16;

export const DIFERENCIAIS_CARD_LARGURA = (LARGURA * 281) / 360;
export const DIFERENCIAIS_CARD_ALTURA = (DIFERENCIAIS_CARD_LARGURA * 301) / 281;

export const STORIES_CARD_LARGURA = LARGURA * 0.772;
export const STORIES_CARD_ALTURA = (STORIES_CARD_LARGURA * 509) / 278;
export const STORIES_CARD_ESPACO = 16;
