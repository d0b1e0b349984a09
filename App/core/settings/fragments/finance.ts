import {outside, semDesenvolvimento, text, university} from '../field.ts';

export const finance = {
  /** Agreements of EAD students. */
  baseURLEad: university('/ead'),
  /** Academic management: charges and Pix, both opened by one fixed Authorization value. */
  baseURLLyceum: university('/lyceum'),
  baseURLLyceumPix: semDesenvolvimento(university('/lyceum-pix')),
  tokenLyceumApi: semDesenvolvimento(
    text('Basic bm9ydmVsOnNvLW5vLWxvY2FsLTE=', /^Basic [A-Za-z0-9+/]{26}[A-Za-z0-9+/=]{2}$/),
  ),
  baseApiFinanceiroKestraboni: outside('/kestraboni/financeiro'),
  /** The older card form, which a web page posts to. */
  centralPagamentosURL: university('/central-pagamentos/pagamento'),
  /** What the Central Bank tells about automatic Pix: "/estabilidadefinanceira/pix-automatico" on its site. */
  paginaPixAutomaticoURL: outside('/site/pix-automatico'),
  /** The university's WhatsApp for students in debt, with country and area code, and where a message to it begins. */
  whatsappNumero: text('5541900000000', /^55\d{10,11}$/),
  whatsappURL: outside('/site/whatsapp'),
  adyenClientKey: text('test_LOCALLOCALLOCALLOCALLOCALLOCAL00', /^(live|test)_[A-Z0-9]{32}$/),
};
