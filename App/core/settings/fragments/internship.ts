import {text} from '../field.ts';

export const internship = {
  /** Service account of the teacher app's attendance back end. */
  usernameAuthProfessor: text('professor_local', /^[a-z_]{15,16}$/),
  passwordAuthProfessor: text('LOCAL'.repeat(13), /^[A-Z0-9]{65}$/),
};
