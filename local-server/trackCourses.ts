import type {
  TrilhaProficienciaCurso,
  TrilhaProficienciaCursoTopico,
  TrilhaQuestao,
  TrilhaSubTopico,
  TrilhaTextoVideo,
} from '../App/api/main/trilhaProficienciaTypes.ts';

const IDS_POR_CURSO = 1000;

interface Conteudo {
  nmCurso: string;
  texto: string;
  /** The right alternative is the first one. */
  questoes: [pergunta: string, ...alternativas: string[]][];
}

const CONTEUDOS: Record<string, Conteudo> = {
  TPEXC: {
    nmCurso: 'Excel para o dia a dia',
    texto: 'Uma planilha guarda dados em linhas e colunas. Cada <b>célula</b> tem um endereço, como B2.',
    questoes: [
      ['Qual é o endereço da célula na coluna C, linha 4?', 'C4', '4C', 'C:4'],
      ['Com que sinal começa toda fórmula?', '=', '#', '@'],
      ['Qual função soma um intervalo de células?', 'SOMA', 'MÉDIA', 'CONT.NÚM'],
      ['Qual gráfico mostra melhor a evolução de um valor mês a mês?', 'Linhas', 'Pizza', 'Dispersão'],
    ],
  },
  TPRED: {
    nmCurso: 'Redação acadêmica',
    texto: 'Um parágrafo desenvolve <b>uma</b> ideia: primeiro a afirmação, depois o que a sustenta.',
    questoes: [
      ['O que abre um bom parágrafo?', 'A ideia principal', 'Um exemplo longo', 'A bibliografia'],
      ['Para que serve uma citação?', 'Apoiar um argumento', 'Aumentar o texto', 'Trocar de assunto'],
      ['Qual conectivo indica oposição?', 'Porém', 'Portanto', 'Além disso'],
      ['Onde ficam as obras consultadas?', 'Nas referências', 'No resumo', 'No título'],
    ],
  },
  TPMAT: {
    nmCurso: 'Matemática básica',
    texto: 'Uma porcentagem é uma fração de cem: 25% é o mesmo que <b>25/100</b>, ou um quarto.',
    questoes: [
      ['Quanto é 10% de 250?', '25', '2,5', '250'],
      ['Qual fração é igual a 0,5?', '1/2', '1/5', '5/100'],
      ['Se x + 3 = 10, quanto vale x?', '7', '13', '30'],
      ['Uma calça de R$ 80 com 25% de desconto custa…', 'R$ 60', 'R$ 55', 'R$ 20'],
    ],
  },
};

type Partes = Pick<TrilhaSubTopico, 'trilhaTextoVideoList'> & {questoes?: TrilhaQuestao[]};

export function cursoDaTrilha(cdDisciplina: string, origin: string): TrilhaProficienciaCurso | undefined {
  const conteudo = CONTEUDOS[cdDisciplina];
  if (!conteudo) return undefined;
  let id = (Object.keys(CONTEUDOS).indexOf(cdDisciplina) + 1) * IDS_POR_CURSO;

  const questoes = conteudo.questoes.map(([pergunta, certa, ...erradas], posicao): TrilhaQuestao => ({
    id: ++id,
    nmQuestao: `Questão ${posicao + 1}`,
    dsQuestao: `<p>${pergunta}</p>`,
    linkVideo: posicao === 1 ? '76979871' : null,
    trilhaAlternativaList: [certa, ...erradas].sort().map(nmAlternativa => ({
      id: ++id,
      nmAlternativa,
      dsFeedback:
        nmAlternativa === certa
          ? 'Isso mesmo! Siga para a próxima aula.'
          : 'Ainda não. Releia o texto da aula e compare as alternativas.',
      linkVideo: posicao === 0 ? '76979872' : null,
    })),
  }));
  const subTopico = (nmSubTopico: string, {trilhaTextoVideoList = [], questoes = []}: Partes) => ({
    id: ++id,
    idTrilhaSubTopico: {
      id: ++id,
      nmSubTopico,
      trilhaTextoVideoList,
      trilhaSubtopicoQuestaoList: questoes.map(idTrilhaQuestao => ({idTrilhaQuestao})),
    },
  });
  const topico = (
    nmTopico: string,
    flags: Pick<TrilhaProficienciaCursoTopico, 'flCondicional' | 'flDelete'>,
    ...trilhaProficienciaCursoTopicoSubTopico: ReturnType<typeof subTopico>[]
  ): TrilhaProficienciaCursoTopico => ({
    idTrilhaTopico: {id: ++id, nmTopico},
    ...flags,
    trilhaProficienciaCursoTopicoSubTopico,
  });
  const linkGame = `${origin}/site/game?curso=${cdDisciplina}`;
  const texto: TrilhaTextoVideo = {nmTitulo: 'Para começar', dsTexto: `<p>${conteudo.texto}</p>`};

  return {
    id: ++id,
    nmCurso: conteudo.nmCurso,
    trilhaProficienciaCursoTopico: [
      topico(
        'Primeiros passos',
        {},
        subTopico('CONCEITOS ESSENCIAIS', {
          trilhaTextoVideoList: [{...texto, linkVideo: '76979870'}],
          questoes: [questoes[0]],
        }),
        subTopico('JOGO DE ABERTURA', {trilhaTextoVideoList: [{nmTitulo: 'Desafio rápido', linkGame}]}),
      ),
      topico('Conteúdo da edição anterior', {flDelete: true}, subTopico('RETIRADO', {})),
      topico(
        'Na prática',
        {flCondicional: true},
        subTopico('EXERCÍCIOS', {questoes: [questoes[1], questoes[2]]}),
      ),
      topico(
        'Desafio final',
        {flCondicional: true},
        subTopico('ÚLTIMA QUESTÃO', {questoes: [questoes[3]]}),
        subTopico('JOGO FINAL', {
          trilhaTextoVideoList: [{dsTexto: '<p>Mostre o que aprendeu.</p>', linkGame}],
        }),
      ),
    ],
  };
}
