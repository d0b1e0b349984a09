import {sponsoredData} from '../../../core/platform/services/sponsoredData';

/** What a text says of free mobile data. A build without the operator's library has none to offer. */
export const comInternet = (texto: string, semInternet = ''): string =>
  sponsoredData.isAvailable() ? texto : semInternet;

/** What a student has chosen who takes no printed books. */
export const ESCOLHA_DIGITAL = comInternet('Internet Patrocinada', 'Livro Digital');
