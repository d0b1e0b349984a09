import {text} from '../field.ts';

export const internship = {
  /** The app's own account at the system that records attendance. */
  usernameAuthProfessor: text('professor_local', /^[a-z_]{15,16}$/),
  passwordAuthProfessor: text('LOCAL'.repeat(13), /^[A-Z0-9]{65}$/),
};
