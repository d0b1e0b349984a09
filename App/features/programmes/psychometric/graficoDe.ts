import type {AvaliacaoPsicometrica, PontoGraficoLatencia} from '@/api/main/avaliacaoTypes';
import {recordsOf} from '@/core/basics/recordsOf';
import {removerAcentos} from '@/core/texts/accents';
import {sentenceCase} from '@/core/texts/names';
import {Colors} from '@/theme/Colors';
import {type Aba, lerNota, nomeDoItem} from './competencias';

interface Competencia {
  nome: string;
  cor: string;
}

interface LinhaDoGrafico extends Competencia {
  /** One for each period or mock exam, null if the competence has no score in it. */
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

/** Unknown competences first get the colours of those that the course doesn't measure. */
function competenciasDe(codigos: readonly string[]): Competencia[] {
  const usuais = competencias[1];
  const conhecidas = codigos.map(codigo =>
    usuais.find(({nome}) => semAcentos(nome) === semAcentos(nomeDoItem(codigo))),
  );
  const livres = usuais.filter(usual => !conhecidas.includes(usual));
  return codigos.map(
    (codigo, posicao) =>
      conhecidas[posicao] ?? {
        nome: sentenceCase(nomeDoItem(codigo)),
        cor: (livres.shift() ?? usuais[posicao % usuais.length]).cor,
      },
  );
}

/** The first mock exam tells which competences have a line. */
function linhasProfissionais({disciplinasLatencias}: AvaliacaoPsicometrica): LinhaDoGrafico[] {
  const simulados = recordsOf(disciplinasLatencias).map(({avaliacaoItens}) => recordsOf(avaliacaoItens));
  const codigos = (simulados[0] ?? []).map(({nmCompetencia}) => nmCompetencia);
  return competenciasDe(codigos).map((competencia, posicao) => ({
    ...competencia,
    valores: simulados.map(itens =>
      lerNota(itens.find(({nmCompetencia}) => nmCompetencia === codigos[posicao])?.nrLatencia),
    ),
  }));
}

/** Gives positions in `periodos`. */
const ordemNoTempo = (periodos: readonly string[]): number[] =>
  periodos
    .map((periodo, posicao) => ({posicao, partes: periodo.split('/').map(Number)}))
    .sort(({partes: [ano, semestre]}, {partes: [outroAno, outro]}) => ano - outroAno || semestre - outro)
    .map(({posicao}) => posicao);

export function graficoDe(avaliacao: AvaliacaoPsicometrica, aba: Aba): Grafico | undefined {
  const pontos = recordsOf(avaliacao.grafico).filter(({nrAno, nrSemestre}) => nrAno && nrSemestre);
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

/** Also lists the usual competences whose colours no line has. */
export function legendaDe(grafico: Grafico | undefined, aba: Aba): Competencia[] {
  const linhas = grafico?.linhas ?? [];
  const legenda = competencias[aba].map(usual => linhas.find(({cor}) => cor === usual.cor) ?? usual);
  return [...legenda, ...linhas.filter(linha => !legenda.includes(linha))];
}
