/*
 * Serves the logo as a generated PNG and the levelling courses as titled pages. The quiz page is
 * the same for each value of `{quiz}`.
 */
import {answer, type Answers} from '../call.ts';
import {page} from '../page.ts';
import {noticePicture} from '../pictures.ts';

export default {
  'GET /images/logo-drovenalia.png': () => answer(200, noticePicture('logo'), {'Content-Type': 'image/png'}),
  'GET /scorm/nivelamento-matematica/pre-teste': page('Nivelamento de matemática: pré-teste'),
  'GET /scorm/nivelamento-matematica/quiz/{quiz}': page('Nivelamento de matemática: quiz'),
  'GET /scorm/nivelamento-informatica/u01': page('Nivelamento de informática'),
} satisfies Answers;
