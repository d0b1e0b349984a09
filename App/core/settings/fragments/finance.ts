import {notInDevelopment, outside, text, university} from '../field.ts';

export const finance = {
  /** The system in which students of distance learning agree on how to pay their debts. */
  baseURLEad: university('/ead'),
  /**
   * The academic management system, for charges and Pix payments. Both addresses use the `Authorization` header in
   * `tokenLyceumApi`.
   */
  baseURLLyceum: university('/lyceum'),
  baseURLLyceumPix: notInDevelopment(university('/lyceum-pix')),
  tokenLyceumApi: notInDevelopment(
    text('Basic bm9ydmVsOnNvLW5vLWxvY2FsLTE=', /^Basic [A-Za-z0-9+/]{26}[A-Za-z0-9+/=]{2}$/),
  ),
  baseApiFinanceiroKestraboni: outside('/kestraboni/financeiro'),
  /** The web page with the payment form for cards. */
  centralPagamentosURL: university('/central-pagamentos/pagamento'),
  /**
   * The Central Bank's page about automatic Pix payments. In a release the address ends in
   * "/estabilidadefinanceira/pix-automatico".
   */
  paginaPixAutomaticoURL: outside('/site/pix-automatico'),
  /**
   * The university's WhatsApp number for students in debt, with country and area code. `whatsappURL` is the address
   * that opens a chat; the app adds the number and a text to it.
   */
  whatsappNumero: text('5541900000000', /^55\d{10,11}$/),
  whatsappURL: outside('/site/whatsapp'),
  adyenClientKey: text('test_LOCALLOCALLOCALLOCALLOCALLOCAL00', /^(live|test)_[A-Z0-9]{32}$/),
};
