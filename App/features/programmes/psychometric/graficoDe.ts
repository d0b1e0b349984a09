import type {AvaliacaoPsicometrica, PontoGraficoLatencia} from '../../../api/main/avaliacaoTypes';
import {registros} from '../../../core/http/registros';
import {removerAcentos} from '../../../core/texts/accents';
import {emFrase} from '../../../core/texts/names';
import {Colors} from '../../../theme/Colors';
import {type Aba, lerNota, nomeDoItem} from './competencias';

interface Competencia {
  nome: string;
  cor: string;
}

interface LinhaDoGrafico extends Competencia {
  /** One a period; null where there is none. */
  valores: (number | null)[];
}

export interface Grafico {
  periodos: string[];
  linhas: LinhaDoGrafico[];
}

const RACIOCINIO = {nome: 'Raciocínio Lógico', cor: Colors.cello};
const INTERPRETACAO = {nome: 'Interpretação', cor: Colors.pictonBlue};

const competencias: Record<Aba, Competencia[]> = {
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

const semAcentos = (texto: string) => removerAcentos(texto).toLowerCase();

/** Courses measure other competences too: each takes the colour of a usual one that isn't measured, while there is one. */
function competenciasDe(codigos: readonly string[]): Competencia[] {
  const usuais = competencias[1];
  const conhecidas = codigos.map(codigo =>
    usuais.find(({nome}) => semAcentos(nome) === semAcentos(nomeDoItem(codigo))),
  );
  const livres = usuais.filter(usual => !conhecidas.includes(usual));
  return codigos.map(
    (codigo, posicao) =>
      conhecidas[posicao] ?? {
        nome: emFrase(nomeDoItem(codigo)),
        cor: (livres.shift() ?? usuais[posicao % usuais.length]).cor,
      },
  );
}

/** One line for each competence of the first mock exam; an exam that lacks it leaves a gap. */
function linhasProfissionais({disciplinasLatencias}: AvaliacaoPsicometrica): LinhaDoGrafico[] {
  const simulados = registros(disciplinasLatencias).map(({avaliacaoItens}) => registros(avaliacaoItens));
  const codigos = (simulados[0] ?? []).map(({nmCompetencia}) => nmCompetencia);
  return competenciasDe(codigos).map((competencia, posicao) => ({
    ...competencia,
    valores: simulados.map(itens =>
      lerNota(itens.find(({nmCompetencia}) => nmCompetencia === codigos[posicao])?.nrLatencia),
    ),
  }));
}

/** The places of these periods, the earliest first. */
const ordemNoTempo = (periodos: readonly string[]): number[] =>
  periodos
    .map((periodo, posicao) => ({posicao, partes: periodo.split('/').map(Number)}))
    .sort(({partes: [ano, semestre]}, {partes: [outroAno, outro]}) => ano - outroAno || semestre - outro)
    .map(({posicao}) => posicao);

/** The scores over the semesters; nothing where there is no period or no score to draw. */
export function graficoDe(avaliacao: AvaliacaoPsicometrica, aba: Aba): Grafico | undefined {
  const pontos = registros(avaliacao.grafico).filter(({nrAno, nrSemestre}) => nrAno && nrSemestre);
  const periodos = [...new Set(pontos.map(periodoDe))];
  const linhas = aba === 0 ? linhasDeAprendizagem(pontos, periodos) : linhasProfissionais(avaliacao);
  const flTemNota = linhas.some(({valores}) => valores.some(valor => valor !== null));
  if (!periodos.length || !flTemNota) return undefined;
  const ordem = ordemNoTempo(periodos);
  return {
    periodos: ordem.map(posicao => periodos[posicao]),
    linhas: linhas.map(({valores, ...linha}) => ({
      ...linha,
      valores: [...ordem.map(posicao => valores[posicao] ?? null), ...valores.slice(ordem.length)],
    })),
  };
}

/** What each colour stands for: the lines of the chart, and the usual competences that have none. */
export function legendaDe(grafico: Grafico | undefined, aba: Aba): Competencia[] {
  const linhas = grafico?.linhas ?? [];
  const legenda = competencias[aba].map(usual => linhas.find(({cor}) => cor === usual.cor) ?? usual);
  return [...legenda, ...linhas.filter(linha => !legenda.includes(linha))];
}
