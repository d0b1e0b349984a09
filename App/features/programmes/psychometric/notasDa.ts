/*
 * Turns the scored items of one `DisciplinaLatencia` into label and value pairs. `from` picks the
 * layout: mock exams show every item under its own name, subjects only the items with a fixed
 * label, followed by their band.
 */
import type {DisciplinaLatencia} from '@/api/main/avaliacaoTypes';
import {recordsOf} from '@/core/basics/recordsOf';
import {lerNota, nomeDoItem} from './competencias';

/** In spite of the names, "profissionais" means the scores of subjects, "psicograficas" of mock exams. */
export type Origem = 'profissionais' | 'psicograficas';

const ROTULOS: Record<string, string> = {
  LAT_INTERPRETACAO: 'INTERPRETAÇÃO NÍVEL - FAIXA:',
  LAT_RACIOCINIO: 'RACIOCÍNIO LÓGICO NÍVEL - FAIXA:',
};

/**
 * A score without a readable number gives '- -%', and '65.5' gives '65.50%'.
 */
const porcento = (nota: unknown) => `${lerNota(nota)?.toFixed(2) ?? '- -'}%`;

export function notasDa(
  {avaliacaoItens}: DisciplinaLatencia,
  from: Origem,
): {rotulo: string; valor: string}[] {
  const itens = recordsOf(avaliacaoItens);
  if (from === 'psicograficas')
    return itens.map(({nmCompetencia, nrLatencia}) => ({
      rotulo: `${nomeDoItem(nmCompetencia)}:`,
      valor: porcento(nrLatencia),
    }));
  // The filter comes first because the map looks up the same key, which would otherwise give an
  // undefined label.
  return itens
    .filter(({nmCompetencia}) => nmCompetencia in ROTULOS)
    .map(({nmCompetencia, nrLatencia, dsFaixa}) => ({
      rotulo: ROTULOS[nmCompetencia],
      valor: `${porcento(nrLatencia)} - ${dsFaixa || '- -'}`,
    }));
}
