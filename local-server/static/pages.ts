import type {Answers} from '../call.ts';
import {page} from '../page.ts';

export default {
  'GET /scorm/nivelamento-matematica/pre-teste': page('Nivelamento de matemática: pré-teste'),
  'GET /scorm/nivelamento-matematica/quiz/{quiz}': page('Nivelamento de matemática: quiz'),
  'GET /scorm/nivelamento-informatica/u01': page('Nivelamento de informática'),
} satisfies Answers;
