import {sponsoredData} from '@/core/platform/services/sponsoredData';

/** Builds without the mobile operator's library have no free mobile data to offer. */
export const comInternet = (texto: string, semInternet = ''): string =>
  sponsoredData.isAvailable() ? texto : semInternet;

export const ESCOLHA_DIGITAL = comInternet('Internet Patrocinada', 'Livro Digital');
