import {notInDevelopment, outside, text, university} from '../field.ts';

export const finance = {
  /** The system for agreements about debts. */
  baseURLEad: university('/ead'),
  /** The academic management system. It gets `tokenLyceumApi` as the `Authorization` header. */
  baseURLLyceum: university('/lyceum'),
  baseURLLyceumPix: notInDevelopment(university('/lyceum-pix')),
  tokenLyceumApi: notInDevelopment(
    text('Basic bm9ydmVsOnNvLW5vLWxvY2FsLTE=', /^Basic [A-Za-z0-9+/]{26}[A-Za-z0-9+/=]{2}$/),
  ),
  baseApiFinanceiroKestraboni: outside('/kestraboni/financeiro'),
  /** The page with the payment form for cards. */
  centralPagamentosURL: university('/central-pagamentos/pagamento'),
  /** In a release it ends in "/estabilidadefinanceira/pix-automatico". */
  paginaPixAutomaticoURL: outside('/site/pix-automatico'),
  /** For students in debt, with country and area code. */
  whatsappNumero: text('5541900000000', /^55\d{10,11}$/),
  /** Opens a chat. The app adds the number and a text. */
  whatsappURL: outside('/site/whatsapp'),
  adyenClientKey: text('test_LOCALLOCALLOCALLOCALLOCALLOCAL00', /^(live|test)_[A-Z0-9]{32}$/),
};
