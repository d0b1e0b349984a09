import {text, university} from '../field.ts';

export const enrolment = {
  /** Site of the university's campaigns, where applicants ask for a call. */
  baseURLCampanhas: university('/site/campanhas'),
  /** Toll-free number for applicants, as it is shown. */
  telefoneCaptacao: text('0800 100 0000', /^\d[\d ]+$/),
  /** The university's WhatsApp for applicants, with country and area code. */
  whatsappCaptacao: text('554430000000', /^55\d{10,11}$/),
};
