/*
 * Answers the addresses meant for new students with fixed pages; the cardiology one also has a
 * line of text.
 */
import type {Answers} from '../call.ts';
import {page} from '../page.ts';

export default {
  'GET /instagram': page('Drovenalia no Instagram'),
  'GET /internacionalizacao': page('Internacionalização'),
  'GET /biblioteca-digital': page('Biblioteca Digital'),
  'GET /monitoria-tavessa': page('Monitoria Tavessa'),
  'GET /ambientacao/cardiologia': page('Ambientação de Cardiologia', 'Conheça os seus professores.'),
} satisfies Answers;
