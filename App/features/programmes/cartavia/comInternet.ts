import {sponsoredData} from '@/core/platform/services/sponsoredData';

/**
 * Gives `texto`, which tells the student about free mobile data. Gives `semInternet` instead if this build of the app
 * lacks the mobile operator's library and so has no free data to offer.
 */
export const comInternet = (texto: string, semInternet = ''): string =>
  sponsoredData.isAvailable() ? texto : semInternet;

/** The name of the choice that brings no printed books. */
export const ESCOLHA_DIGITAL = comInternet('Internet Patrocinada', 'Livro Digital');
