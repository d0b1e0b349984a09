import {sponsoredData} from '../../../core/platform/services/sponsoredData';

/**
 * Gives a text about free mobile data, or `semInternet` if this build of the app has no free data to offer, because
 * it lacks the mobile operator's library.
 */
export const comInternet = (texto: string, semInternet = ''): string =>
  sponsoredData.isAvailable() ? texto : semInternet;

/** The name of the choice that brings no printed books. */
export const ESCOLHA_DIGITAL = comInternet('Internet Patrocinada', 'Livro Digital');
