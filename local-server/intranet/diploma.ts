/*
 * Shows a digital diploma whose details come from the address itself: `codigo` is base64 of values
 * separated by semicolons, in the order of `FIELDS`. A wrong count or an empty value gives a 404.
 */
import type {Answers} from '../call.ts';
import {html} from '../page.ts';

const FIELDS = ['Aluno', 'Curso', 'Status', 'Via'];

export default {
  'GET /sistemas/diplomadigital/controller/gerRVDDAluno.php': ({query}) => {
    const values = Buffer.from(query.get('codigo') ?? '', 'base64')
      .toString('latin1')
      .split(';');
    if (values.length !== FIELDS.length || values.includes('')) return html(404, 'Diploma não encontrado');
    return html(200, 'Diploma Digital', ...FIELDS.map((field, index) => `${field}: ${values[index]}`));
  },
} satisfies Answers;
