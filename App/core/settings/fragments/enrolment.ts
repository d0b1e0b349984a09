import {text, university} from '../field.ts';

export const enrolment = {
  /** The app adds "/NorvelApp". */
  baseURLCampanhas: university('/site/campanhas'),
  /** Written as it is shown. */
  telefoneCaptacao: text('0800 100 0000', /^\d[\d ]+$/),
  /** With country and area code. */
  whatsappCaptacao: text('554430000000', /^55\d{10,11}$/),
};
