import {text, university} from '../field.ts';

export const enrolment = {
  /** The university's campaign site, where applicants can ask for a phone call. */
  baseURLCampanhas: university('/site/campanhas'),
  /** The toll-free phone number for applicants, written as it is shown. */
  telefoneCaptacao: text('0800 100 0000', /^\d[\d ]+$/),
  /** The university's WhatsApp number for applicants, with country and area code. */
  whatsappCaptacao: text('554430000000', /^55\d{10,11}$/),
};
