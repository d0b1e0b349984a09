/*
 * Answers the two certificate addresses with ready-made pages that carry just a title.
 */
import type {Answers} from '../call.ts';
import {page} from '../page.ts';

export default {
  'GET /lyceump/moodle/certificado/certificado.php': page('Certificado'),
  'POST /lyceump/moodle/certificado/enade/certificado.php': page('Certificado de competências profissionais'),
} satisfies Answers;
