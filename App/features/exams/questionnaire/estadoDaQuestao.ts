/*
 * Reduces a question to the single state that its badge shows, and keeps the label and the colour
 * of each state. The type of the states comes from the keys of `ESTADOS`, so a new entry there
 * extends it.
 */
import type {Questao} from '@/api/main/ensino/questionariosTypes';
import type {Codigo} from '@/api/types';
import {isSameId} from '@/core/texts/isSameId';
import {Colors} from '@/theme/Colors';

export const ESTADOS = {
  respondida: {rotulo: 'Respondida', fundo: Colors.corRespondida},
  naoRespondida: {rotulo: 'Não Respondida', fundo: Colors.corNaoRespondida},
  anulada: {rotulo: 'Anulada', fundo: Colors.corAnulada},
  correta: {rotulo: 'Obj. Correta', fundo: Colors.corObjCorreta},
  incorreta: {rotulo: 'Obj. Incorreta', fundo: Colors.corObjIncorreta},
};

export type EstadoQuestao = keyof typeof ESTADOS;

const isPresente = (codigo: Codigo | null | undefined) => codigo !== null && codigo !== undefined;

/**
 * The order of the checks matters: an annulled question stays 'anulada' even if its answer matches
 * the key.
 */
export function estadoDaQuestao({anulada, tipo, resposta, gabarito}: Questao): EstadoQuestao {
  if (anulada) return 'anulada';
  // Without a key there is nothing to compare, and the question falls through to 'respondida'.
  if (tipo === 'O' && isPresente(resposta?.idAlternativa) && isPresente(gabarito?.idAlternativa))
    return isSameId(resposta?.idAlternativa, gabarito?.idAlternativa) ? 'correta' : 'incorreta';
  return resposta ? 'respondida' : 'naoRespondida';
}

/**
 * Sorts a copy, because `sort` would reorder the caller's list.
 */
export const emOrdem = (questoes: readonly Questao[]): Questao[] =>
  [...questoes].sort((a, b) => a.ordem - b.ordem);
