import type {DisciplinaLatencia} from '../../../api/main/avaliacaoTypes';
import {registros} from '../../../core/http/registros';
import {lerNota, nomeDoItem} from './competencias';

/** Which tab of the profile opened the details; the names are those of the routes that lead here. */
export type Origem = 'profissionais' | 'psicograficas';

const ROTULOS: Record<string, string> = {
  LAT_INTERPRETACAO: 'INTERPRETAÇÃO NÍVEL - FAIXA:',
  LAT_RACIOCINIO: 'RACIOCÍNIO LÓGICO NÍVEL - FAIXA:',
};

const porcento = (nota: unknown) => `${lerNota(nota)?.toFixed(2) ?? '- -'}%`;

/** The scores of a subject, or of a mock exam, as they are shown; a subject has only the two learning competences. */
export function notasDa(
  {avaliacaoItens}: DisciplinaLatencia,
  from: Origem,
): {rotulo: string; valor: string}[] {
  const itens = registros(avaliacaoItens);
  if (from === 'psicograficas')
    return itens.map(({nmCompetencia, nrLatencia}) => ({
      rotulo: `${nomeDoItem(nmCompetencia)}:`,
      valor: porcento(nrLatencia),
    }));
  return itens
    .filter(({nmCompetencia}) => nmCompetencia in ROTULOS)
    .map(({nmCompetencia, nrLatencia, dsFaixa}) => ({
      rotulo: ROTULOS[nmCompetencia],
      valor: `${porcento(nrLatencia)} - ${dsFaixa || '- -'}`,
    }));
}
