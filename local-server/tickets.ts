/*
 * Holds the support tickets of a student together with the catalogue of areas, subjects and
 * statuses they refer to. A ticket stores just the ids of its subject and status; the functions at
 * the end turn them into texts, and the area follows from the subject. Each student starts with
 * four sample tickets, dated relative to the world's clock.
 */
import type {AreaSae, AssuntoSae, AvaliacaoSolicitacaoSae, StatusSae} from '../App/api/ava/saeTypes.ts';
import type {ArquivoSae, AtendimentoSae} from '../App/api/main/lyceum/documentosTypes.ts';
import {dayText} from './dayText.ts';
import {pdf} from './documents.ts';
import {noticePicture} from './pictures.ts';
import {state} from './state.ts';

/**
 * Subject ids must be unique across all areas, because a ticket names its subject without the area
 * and the lookups take the first match.
 */
export const areas: (AreaSae & {assuntos: AssuntoSae[]})[] = [
  {
    idArea: 1,
    descricao: 'Financeiro',
    assuntos: [
      {idAssunto: 11, descricao: 'Boleto não encontrado'},
      {idAssunto: 12, descricao: 'Reembolso'},
    ],
  },
  {
    idArea: 2,
    descricao: 'Secretaria Acadêmica',
    assuntos: [
      {idAssunto: 21, descricao: 'Correção de dados cadastrais'},
      {idAssunto: 22, descricao: 'Aproveitamento de disciplinas'},
    ],
  },
  {idArea: 3, descricao: 'Biblioteca', assuntos: []},
];
/**
 * The subjects of all areas in one list: 11, 12, 21, 22. The library has none and adds nothing.
 */
export const assuntos = areas.flatMap(area => area.assuntos);

/** With status 6 the student can rate the answer. */
export const listaStatus: StatusSae[] = [
  {idStatus: 0, descricao: 'Aguardando atendimento'},
  {idStatus: 3, descricao: 'Em andamento'},
  {idStatus: 6, descricao: 'Concluído'},
];

/** One back end lists the tickets, another one gives their details. */
export interface Chamado {
  idSolicitacao: number;
  idStatus: number;
  idAssunto: number;
  /** Both times are in milliseconds since 1970. */
  dataSolicitacao: number;
  dataAtualizacao: number;
  descricaoSolicitacao: string;
  /**
   * Missing as long as nobody has attended to the ticket, as in sample 940.
   */
  atendimento?: Pick<AtendimentoSae, 'dataPrazo' | 'obs'>;
  comentarios: {id: number; dataComentario: string; comentario: string}[];
  /** A file without `base64` can't be downloaded. */
  arquivos: (ArquivoSae & {base64?: string})[];
  /**
   * Missing until the student has rated the answer.
   */
  avaliacao?: AvaliacaoSolicitacaoSae;
}

const HORA = 3_600_000;
const DIA = 24 * HORA;

/** As "dd/MM/yyyy". */
export const diaPorExtenso = (instante: number) => dayText(instante).split('-').reverse().join('/');

/**
 * Without `conteudo` the `base64` stays undefined, which makes a file that is listed but can't be
 * downloaded.
 */
const anexo = (id: number, caminho: string, descricao: string, conteudo?: Buffer) => ({
  id,
  caminho,
  descricao,
  tipoUsuario: 'ALUNO',
  base64: conteudo?.toString('base64'),
});

/**
 * The samples cover the stages of a ticket: waiting, in progress, concluded without a rating and
 * concluded with one. Ticket 931 also has markup in its texts, a path with backslashes and an
 * attachment without content.
 */
export const chamados = state<Chamado[]>('chamados', ({world}) => {
  // Read once, so that all dates of the samples keep their distance from each other.
  const agora = world.now();
  // Opened `dias` days ago and updated an hour later: `aberto(1)` gives 24 and 23 hours ago.
  const aberto = (dias: number) => ({
    dataSolicitacao: agora - dias * DIA,
    dataAtualizacao: agora - dias * DIA + HORA,
  });
  return [
    {
      idSolicitacao: 940,
      idStatus: 0,
      idAssunto: 11,
      ...aberto(1),
      descricaoSolicitacao: 'O boleto de dezembro não aparece no aplicativo.',
      comentarios: [],
      arquivos: [],
    },
    {
      idSolicitacao: 931,
      idStatus: 3,
      idAssunto: 21,
      ...aberto(6),
      descricaoSolicitacao: 'Meu sobrenome mudou.<br>A certidão está <b>em anexo</b>.',
      atendimento: {
        dataPrazo: diaPorExtenso(agora + 4 * DIA),
        obs: 'Certidão recebida, em <i>análise</i>.',
      },
      comentarios: [
        {id: 1, dataComentario: diaPorExtenso(agora - 5 * DIA), comentario: 'Recebemos o documento.'},
        {id: 2, dataComentario: diaPorExtenso(agora - 2 * DIA), comentario: 'Encaminhado à secretaria.'},
      ],
      arquivos: [
        anexo(1, 'sae/2026/certidao.pdf', 'Certidão de casamento', pdf('Certidão de casamento')),
        anexo(2, 'C:\\sae\\2026\\documento.png', 'Documento com foto', noticePicture('documento')),
        anexo(3, 'sae/2026/comprovante.pdf', 'Comprovante de endereço'),
      ],
    },
    {
      idSolicitacao: 917,
      idStatus: 6,
      idAssunto: 12,
      ...aberto(40),
      descricaoSolicitacao: 'Paguei a mesma mensalidade duas vezes.',
      atendimento: {dataPrazo: diaPorExtenso(agora - 30 * DIA), obs: 'Valor devolvido.'},
      comentarios: [],
      arquivos: [],
    },
    {
      idSolicitacao: 902,
      idStatus: 6,
      idAssunto: 22,
      ...aberto(90),
      descricaoSolicitacao: 'Aproveitamento de Cálculo I.',
      atendimento: {dataPrazo: diaPorExtenso(agora - 80 * DIA), obs: 'Disciplina aproveitada.'},
      comentarios: [],
      arquivos: [],
      avaliacao: {idSolicitacao: 902, avaliacaoNecessidade: 5, observacao: null},
    },
  ];
});

/**
 * Undefined for an id that isn't in the list, such as 1.
 */
export const descricaoDoStatus = (idStatus: number) =>
  listaStatus.find(status => status.idStatus === idStatus)?.descricao;

export const assuntoDe = ({idAssunto}: Chamado) =>
  assuntos.find(assunto => assunto.idAssunto === idAssunto)?.descricao;

/**
 * Searches the areas for the one that contains the subject: subject 22 lies in area 2, so the
 * result is "Secretaria Acadêmica". An unknown subject gives undefined.
 */
export const areaDe = ({idAssunto}: Chamado) =>
  areas.find(area => area.assuntos.some(assunto => assunto.idAssunto === idAssunto))?.descricao;
