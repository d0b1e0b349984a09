/*
 * Answers the ticket requests from the list `chamados` of each student, which creating, filtering,
 * downloading and rating all share. A new ticket takes two steps: uploads are collected first,
 * then `salvaSae` copies the content of the matching ones into the ticket, from where
 * `baixarArquivoSae` serves it.
 */
import type {
  AvaliacaoSolicitacaoSae,
  FiltroSolicitacaoSae,
  NovaSolicitacaoSae,
  SolicitacaoSae,
  UploadArquivoSae,
} from '../../App/api/ava/saeTypes.ts';
import type {ArquivoSae} from '../../App/api/main/lyceum/documentosTypes.ts';
import {answer, type Answers, type Call} from '../call.ts';
import {dayText} from '../dayText.ts';
import {state} from '../state.ts';
import {
  areas,
  assuntoDe,
  assuntos,
  type Chamado,
  chamados,
  descricaoDoStatus,
  listaStatus,
} from '../tickets.ts';

/** The app uploads files first, and then sends the ticket that refers to them. */
const arquivosEnviados = state<UploadArquivoSae[]>('arquivosEnviados', () => []);

/**
 * Turns a stored ticket into a list entry, with texts in place of ids and ISO dates. `observacao`
 * is null as long as there is no answer.
 */
const naLista = (chamado: Chamado): SolicitacaoSae => ({
  idSolicitacao: chamado.idSolicitacao,
  statusSolicitacao: descricaoDoStatus(chamado.idStatus),
  descricao: assuntoDe(chamado),
  dataSolicitacao: new Date(chamado.dataSolicitacao).toISOString(),
  dataAtualizacao: new Date(chamado.dataAtualizacao).toISOString(),
  observacao: chamado.atendimento?.obs ?? null,
});

const lista = ({aluno}: Call, encontrados: Chamado[]) => ({
  nome: aluno.pessoa.nome,
  possuiSolicitacao: encontrados.length > 0,
  listaSolicitacao: encontrados.map(naLista),
});

const isDoAluno = ({aluno}: Call, cdAluno: string) => cdAluno === aluno.conta.cdUsuario;

/**
 * The id may be text from the address or a number from the body, hence the `Number`.
 */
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
    // A ticket must meet every criterion, and null means no restriction. Days are compared as
    // text, which needs the year first; both ends count, so a ticket opened on `dataInicial`
    // itself passes.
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
    // The file is a data URL: the part before the comma names the type, the part after it is the
    // content.
    const [prefixo, base64 = ''] = arquivo.file.split(',');
    // The decoded length must equal the announced size, so a file cut short on its way is refused.
    const flInteiro = Buffer.from(base64, 'base64').length === arquivo.sizeFile;
    if (!isDoAluno(call, arquivo.codAluno) || prefixo !== 'data:image/png;base64' || !flInteiro)
      return {sucess: false};
    call.of(arquivosEnviados).push(arquivo);
    return {sucess: true};
  },
  salvaSae: call => {
    const {world, of, body, aluno} = call;
    const nova = body<NovaSolicitacaoSae>();
    // The subject is looked up within the chosen area, so one that belongs to another area is
    // invalid.
    const assunto = areas
      .find(({idArea}) => idArea === nova.idArea)
      ?.assuntos.find(({idAssunto}) => idAssunto === nova.idAssunto);
    if (!isDoAluno(call, nova.cdAluno) || !assunto) return answer(400, {mensagem: 'Solicitação inválida'});
    const agora = world.now();
    const idSolicitacao = world.nextId();
    // Lists are sent in stored order, so the new ticket goes in front. Attachments are matched by
    // name and size; one without a matching upload is still listed, but has no content to
    // download.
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
    // An unknown ticket, an unknown file and a file without content all get the same message.
    return arquivo?.base64
      ? {fileInfo: {fileBase64: arquivo.base64}}
      : {mensagem: 'Arquivo não encontrado no servidor.'};
  },

  // An unknown ticket counts as not rated.
  getIsAvaliado: call => ({isAvaliado: Boolean(chamadoDe(call, call.params.idSolicitacao)?.avaliacao)}),
  salvaAvaliacaoSae: call => {
    const avaliacao = call.body<AvaliacaoSolicitacaoSae>();
    const chamado = chamadoDe(call, avaliacao.idSolicitacao);
    // Only a ticket with status 6 can be rated, and only once; a repeated request gets 400 and
    // leaves the first rating as it was.
    if (!chamado || chamado.avaliacao || chamado.idStatus !== 6) return answer(400);
    chamado.avaliacao = avaliacao;
    return {mensagem: 'Avaliação registrada. Obrigado!'};
  },
} satisfies Answers<'AvaApi'>;
