import type {AvaliacaoPsicometrica, PontoGraficoLatencia} from '../../../api/main/avaliacaoTypes';
import {registros} from '../../../core/http/registros';
import {Colors} from '../../../theme/Colors';
import {type Aba, lerNota, nomeDoItem} from './competencias';

export interface LinhaDoGrafico {
  nome: string;
  cor: string;
  /** One a period; null where there is none. */
  valores: (number | null)[];
}

export interface Grafico {
  periodos: string[];
  linhas: LinhaDoGrafico[];
}

const RACIOCINIO = {nome: 'Raciocínio Lógico', cor: Colors.cello};
const INTERPRETACAO = {nome: 'Interpretação', cor: Colors.pictonBlue};

export const legendas: Record<Aba, {nome: string; cor: string}[]> = {
  0: [RACIOCINIO, INTERPRETACAO],
  1: [
    {nome: 'Comunicação', cor: '#246897'},
    {nome: 'Ética', cor: '#46a07a'},
    {nome: 'Liderança', cor: '#e2e60b'},
    {nome: 'Pensamento Crítico', cor: '#7de1ee'},
    {nome: 'Proatividade', cor: '#b14bda'},
  ],
};

const periodoDe = ({nrAno, nrSemestre}: PontoGraficoLatencia) => `${nrAno}/${nrSemestre}`;

/** One line a competence, each score over its own period. */
function linhasDeAprendizagem(
  pontos: readonly PontoGraficoLatencia[],
  periodos: readonly string[],
): LinhaDoGrafico[] {
  const tipos = [...new Set(pontos.map(({nmTipoCompetencia}) => String(nmTipoCompetencia)))];
  return tipos.map(tipo => ({
    ...(tipo.includes('RACIOCINIO') ? RACIOCINIO : INTERPRETACAO),
    valores: periodos.map(periodo => {
      const ponto = pontos.find(um => String(um.nmTipoCompetencia) === tipo && periodoDe(um) === periodo);
      return lerNota(ponto?.nrLatenciaNormalizada);
    }),
  }));
}

/** One line for each competence of the first mock exam; an exam that lacks it leaves a gap. */
function linhasProfissionais({disciplinasLatencias}: AvaliacaoPsicometrica): LinhaDoGrafico[] {
  const simulados = registros(disciplinasLatencias).map(({avaliacaoItens}) => registros(avaliacaoItens));
  const cores = legendas[1];
  return (simulados[0] ?? []).map(({nmCompetencia}, posicao) => ({
    nome: nomeDoItem(nmCompetencia),
    cor: cores[posicao % cores.length].cor,
    valores: simulados.map(itens =>
      lerNota(itens.find(item => item.nmCompetencia === nmCompetencia)?.nrLatencia),
    ),
  }));
}

/** The scores over the semesters; nothing where there is no period or no score to draw. */
export function graficoDe(avaliacao: AvaliacaoPsicometrica, aba: Aba): Grafico | undefined {
  const pontos = registros(avaliacao.grafico).filter(({nrAno, nrSemestre}) => nrAno && nrSemestre);
  const periodos = [...new Set(pontos.map(periodoDe))];
  const linhas = aba === 0 ? linhasDeAprendizagem(pontos, periodos) : linhasProfissionais(avaliacao);
  const flTemNota = linhas.some(({valores}) => valores.some(valor => valor !== null));
  return periodos.length && flTemNota ? {periodos, linhas} : undefined;
}
