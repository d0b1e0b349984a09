import type {
  AreaSae,
  AssuntoSae,
  AvaliacaoSolicitacaoSae,
  FiltroSolicitacaoSae,
  NovaSolicitacaoSae,
  SolicitacaoSae,
  StatusSae,
  UploadArquivoSae,
} from '../../App/api/ava/saeTypes.ts';
import type {ArquivoSae, AtendimentoSae} from '../../App/api/main/lyceum/documentosTypes.ts';
import {answer, type Answers, type Call} from '../call.ts';
import {dayText} from '../dayText.ts';
import {pdf} from '../documents.ts';
import {noticePicture} from '../pictures.ts';
import {state} from '../state.ts';

const areas: (AreaSae & {assuntos: AssuntoSae[]})[] = [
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
const assuntos = areas.flatMap(area => area.assuntos);

/** At 6 the student can rate the service. */
const listaStatus: StatusSae[] = [
  {idStatus: 0, descricao: 'Aguardando atendimento'},
  {idStatus: 3, descricao: 'Em andamento'},
  {idStatus: 6, descricao: 'Concluído'},
];

/** One ticket, for the list and for its detail, which another back end answers. */
export interface Chamado {
  idSolicitacao: number;
  idStatus: number;
  idAssunto: number;
  /** Milliseconds since 1970. */
  dataSolicitacao: number;
  dataAtualizacao: number;
  descricaoSolicitacao: string;
  atendimento?: Pick<AtendimentoSae, 'dataPrazo' | 'obs'>;
  comentarios: {id: number; dataComentario: string; comentario: string}[];
  /** One without its content can't be downloaded. */
  arquivos: (ArquivoSae & {base64?: string})[];
  avaliacao?: AvaliacaoSolicitacaoSae;
}

const HORA = 3_600_000;
const DIA = 24 * HORA;

/** "10/03/2025", as the detail writes its dates. */
export const diaPorExtenso = (instante: number) => dayText(instante).split('-').reverse().join('/');

const anexo = (id: number, caminho: string, descricao: string, conteudo?: Buffer) => ({
  id,
  caminho,
  descricao,
  tipoUsuario: 'ALUNO',
  base64: conteudo?.toString('base64'),
});

export const chamados = state<Chamado[]>('chamados', ({world}) => {
  const agora = world.now();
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

/** Files that wait for the ticket that names them. */
const arquivosEnviados = state<UploadArquivoSae[]>('arquivosEnviados', () => []);

export const descricaoDoStatus = (idStatus: number) =>
  listaStatus.find(status => status.idStatus === idStatus)?.descricao;

export const assuntoDe = ({idAssunto}: Chamado) =>
  assuntos.find(assunto => assunto.idAssunto === idAssunto)?.descricao;

export const areaDe = ({idAssunto}: Chamado) =>
  areas.find(area => area.assuntos.some(assunto => assunto.idAssunto === idAssunto))?.descricao;

const naLista = (chamado: Chamado): SolicitacaoSae => ({
  idSolicitacao: chamado.idSolicitacao,
  statusSolicitacao: descricaoDoStatus(chamado.idStatus),
  descricao: assuntoDe(chamado),
  dataSolicitacao: new Date(chamado.dataSolicitacao).toISOString(),
  dataAtualizacao: new Date(chamado.dataAtualizacao).toISOString(),
  observacao: chamado.atendimento?.obs?.replace(/<[^>]*>/g, '') ?? null,
});

const lista = ({aluno}: Call, encontrados: Chamado[]) => ({
  nome: aluno.pessoa.nome,
  possuiSolicitacao: encontrados.length > 0,
  listaSolicitacao: encontrados.map(naLista),
});

/** Nobody reads or files tickets in another student's name. */
const isDoAluno = ({aluno}: Call, cdAluno: string) => cdAluno === aluno.conta.cdUsuario;

const chamadoDe = ({of}: Call, idSolicitacao: unknown) =>
  of(chamados).find(chamado => chamado.idSolicitacao === Number(idSolicitacao));

export default {
  listaAreaSae: () => areas.map(({idArea, descricao}) => ({idArea, descricao})),
  listaAssuntoSae: ({params}) => areas.find(({idArea}) => idArea === Number(params.idArea))?.assuntos ?? [],
  listaAssuntoFiltroSae: () => assuntos,
  listaStatusSae: () => listaStatus,

  listaSaeAluno: call => lista(call, call.of(chamados)),
  listSaeAlunoFiltrado: call => {
    const filtro = call.body<FiltroSolicitacaoSae>();
    if (!isDoAluno(call, filtro.cdAluno)) return answer(403);
    const {cdSolicitacao, idStatus, assunto, dataInicial, dataFinal} = filtro;
    const passa = (chamado: Chamado) => {
      const aberto = dayText(chamado.dataSolicitacao);
      return (
        (cdSolicitacao === null || Number(cdSolicitacao) === chamado.idSolicitacao) &&
        (idStatus === null || idStatus === chamado.idStatus) &&
        (assunto === null || assunto === chamado.idAssunto) &&
        (dataInicial === null || aberto >= dataInicial.slice(0, 10)) &&
        (dataFinal === null || aberto <= dataFinal.slice(0, 10))
      );
    };
    return lista(call, call.of(chamados).filter(passa));
  },

  uploadArquivoSae: call => {
    const arquivo = call.body<UploadArquivoSae>();
    const [prefixo, base64 = ''] = arquivo.file.split(',');
    const flInteiro = Buffer.from(base64, 'base64').length === arquivo.sizeFile;
    if (!isDoAluno(call, arquivo.codAluno) || prefixo !== 'data:image/png;base64' || !flInteiro)
      return {sucess: false};
    call.of(arquivosEnviados).push(arquivo);
    return {sucess: true};
  },
  salvaSae: call => {
    const {world, of, body, aluno} = call;
    const nova = body<NovaSolicitacaoSae>();
    const assunto = areas
      .find(({idArea}) => idArea === nova.idArea)
      ?.assuntos.find(({idAssunto}) => idAssunto === nova.idAssunto);
    if (!isDoAluno(call, nova.cdAluno) || !assunto) return answer(400, {mensagem: 'Solicitação inválida'});
    const agora = world.now();
    const idSolicitacao = world.nextId();
    of(chamados).unshift({
      idSolicitacao,
      idStatus: 0,
      idAssunto: assunto.idAssunto,
      dataSolicitacao: agora,
      dataAtualizacao: agora,
      descricaoSolicitacao: nova.descricaoSolicitacao,
      comentarios: [],
      arquivos: nova.listaAnexos.map(({descricaoAnexo, anexo: {name, size}}) => ({
        id: world.nextId(),
        descricao: descricaoAnexo,
        caminho: `sae/${aluno.conta.cdUsuario}/${name}`,
        tipoUsuario: 'ALUNO',
        base64: of(arquivosEnviados)
          .find(({nameFile, sizeFile}) => nameFile === name && sizeFile === size)
          ?.file.split(',')[1],
      })),
    });
    return {solicitacao: idSolicitacao};
  },

  baixarArquivoSae: call => {
    const {id, idSolicitacao} = call.body<ArquivoSae & {idSolicitacao: number}>();
    const arquivo = chamadoDe(call, idSolicitacao)?.arquivos.find(um => um.id === id);
    return arquivo?.base64
      ? {fileInfo: {fileBase64: arquivo.base64}}
      : {mensagem: 'Arquivo não encontrado no servidor.'};
  },

  getIsAvaliado: call => ({isAvaliado: Boolean(chamadoDe(call, call.params.idSolicitacao)?.avaliacao)}),
  salvaAvaliacaoSae: call => {
    const avaliacao = call.body<AvaliacaoSolicitacaoSae>();
    const chamado = chamadoDe(call, avaliacao.idSolicitacao);
    if (!chamado || chamado.avaliacao || chamado.idStatus !== 6) return answer(400);
    chamado.avaliacao = avaliacao;
    return {mensagem: 'Avaliação registrada. Obrigado!'};
  },
} satisfies Answers<'AvaApi'>;
