/*
 * Answers the addresses of libraries, labs, internships, lost property and downloads with fixed
 * pages. Their titles need not resemble the address: `entre-em-contato`, for one, is titled
 * "Achados e Perdidos".
 */
import type {Answers} from '../call.ts';
import {page} from '../page.ts';

export default {
  'GET /biblioteca/': page('Biblioteca Digital Drovenalia'),
  'GET /biblioteca/bloco-11-administrativo/': page('Bloco 11 - Administrativo'),
  'GET /ead/formulario/biblioteca-digital/': page('Biblioteca Digital'),
  'GET /presencial/formulario/laboratorios-de-informatica/': page('Laboratório de Informática'),
  'GET /presencial/formulario/estagios-encontre-sua-vaga/': page('Oportunidade de Estágio'),
  'GET /presencial/formulario/entre-em-contato/': page('Achados e Perdidos'),
  'GET /downloads/': page('Downloads'),
} satisfies Answers;
