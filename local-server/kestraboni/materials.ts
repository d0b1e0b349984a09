/*
 * Answers the partner's request for study materials with a stored list that starts with one PDF
 * and one ZIP. Their ids come from `world.nextId()` when the initial list is built, and the route
 * returns the same list whatever `cdShortname` is.
 */
import type {ItemMaterialEstudo} from '../../App/api/main/ensino/aulasTypes.ts';
import type {Answers} from '../call.ts';
import {state} from '../state.ts';

export const materiaisDoParceiro = state<ItemMaterialEstudo[]>('materiaisDoParceiro', ({world}) => [
  {
    idApostila: world.nextId(),
    idArquivo: world.nextId(),
    titulo: 'Guia de estudos',
    descricao: 'Módulo 1',
    tipo: 'pdf',
    nomeArquivoHash: 'guia',
  },
  {
    idApostila: world.nextId(),
    idArquivo: world.nextId(),
    titulo: 'Livro do módulo',
    descricao: 'Módulo 1',
    tipo: 'zip',
    nomeArquivoHash: 'livro',
  },
]);

export default {
  'GET /disciplina/api/rest/material-discipline/pos/drovenalia/{cdShortname}': ({of}) =>
    of(materiaisDoParceiro),
} satisfies Answers;
