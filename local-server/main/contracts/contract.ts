/*
 * Keeps a student's contract and moves it through signing. The age decides the path: an adult's
 * signature completes the contract at once, while a minor's request waits for the guardian until a
 * deadline. `assinar` writes the signature, the history and the status, and the other functions
 * read them. Lists of documents and history go out in pages.
 */
import type {AssinaturaContrato} from '../../../App/api/ava/servicosTypes.ts';
import type {
  DocumentoAssinatura,
  HistoricoDocumentoAssinatura,
} from '../../../App/api/main/lyceum/documentosTypes.ts';
import {answer, type Answers, type Call} from '../../call.ts';
import {dayText} from '../../dayText.ts';
import {state} from '../../state.ts';

export const CONTRATO = 'TBR_ALUNO_CONTRATO';

const PRAZO_EM_DIAS = 5;

/** "Não Entregue" means that the student must sign, "Aguardando" that a minor's guardian must. */
export const contrato = state<{status: string; dtExpiracao: string | null}>('contrato', () => ({
  status: 'Assinado',
  dtExpiracao: null,
}));

export const assinaturas = state<AssinaturaContrato[]>('assinaturas', () => []);

/** The academic system sends some ages as text. */
export const idade = state<number | string>('idade', ({pessoa, world}) => {
  const hoje = dayText(world.now());
  const anos = Number(hoje.slice(0, 4)) - Number(pessoa.nascimento.slice(0, 4));
  // Month and day compare as text. Someone born on 2008-06-10 has 18 calendar years on 2026-03-01,
  // but '03-01' is before '06-10', so the age is 17.
  return hoje.slice(5) < pessoa.nascimento.slice(5) ? anos - 1 : anos;
});

/** The contract's status comes from the state `contrato`. */
export const documentosAssinatura = state<DocumentoAssinatura[]>('documentosAssinatura', () => [
  {documento: CONTRATO, comentario: null, dsHash: 'b2f0c1'},
  {documento: 'TERMO_USO_IMAGEM', status: 'Assinado', comentario: 'Recebido pelo polo', dsHash: 'b2f0c2'},
]);

const historicos = state<Record<string, HistoricoDocumentoAssinatura[]>>('historicosAssinatura', () => ({
  [CONTRATO]: [{data: '2026-01-20T14:05:00', comentario: 'Contrato gerado'}],
  TERMO_USO_IMAGEM: [{data: '2026-01-21T09:30:00', comentario: null}],
}));

/**
 * `Number` is needed because the state may hold the age as text.
 */
const isMenor = ({of}: Call) => Number(of(idade)) < 18;

/**
 * The keys also serve `assinaturaExterna` as the statuses in which a minor's contract has been
 * sent for signature.
 */
const STATUS_DO_DOCUMENTO: Record<string, string> = {
  Assinado: 'Assinado pelo Aluno/Validado',
  Aguardando: 'EnviadoParaAssinaturaExterna',
};

/** Lists of documents name the contract's status with other words. */
export function statusDoDocumento({of}: Call) {
  const {status} = of(contrato);
  return STATUS_DO_DOCUMENTO[status] ?? status;
}

export function assinar(call: Call): string {
  const {of, world, aluno} = call;
  const assinatura = call.body<AssinaturaContrato>();
  const {nomeSignatarios, emailSignatarios, cpfSignatarios, opAssinatura, isMenorIdade} = assinatura;
  const menor = isMenor(call);
  // The CPF needs its punctuation: 123.456.789-09 passes, 12345678909 does not. Both checks come
  // before the first write, so a refused request changes nothing.
  if (!nomeSignatarios || !emailSignatarios || !/^\d{3}\.\d{3}\.\d{3}-\d\d$/.test(cpfSignatarios))
    throw answer(400, {message: 'Signatário incompleto'});
  // The request must agree with the stored age: 'externa' with `isMenorIdade` true for a minor,
  // 'interna' with false for an adult.
  if (isMenorIdade !== menor || opAssinatura !== (menor ? 'externa' : 'interna'))
    throw answer(400, {message: 'Signatário não pode assinar por este aluno'});
  of(assinaturas).push(assinatura);
  // New entries go to the front, so the history runs from newest to oldest.
  (of(historicos)[CONTRATO] ??= []).unshift({
    data: new Date(world.now()).toISOString(),
    comentario: menor ? 'Enviado ao responsável' : 'Assinado pelo aluno',
  });
  // Changes the state's object in place. A minor's deadline is the last second of the day
  // `PRAZO_EM_DIAS` days ahead; an adult's signature clears it.
  Object.assign(of(contrato), {
    status: menor ? 'Aguardando' : 'Assinado',
    dtExpiracao: menor ? `${dayText(world.now(), PRAZO_EM_DIAS)}T23:59:59` : null,
  });
  return `contratos/${aluno.conta.cdUsuario}.pdf`;
}

export function assinaturaExterna(call: Call): string {
  const {status} = call.of(contrato);
  if (!isMenor(call) || !(status in STATUS_DO_DOCUMENTO))
    return 'Não existe nenhuma assinatura externa para este aluno';
  return status === 'Assinado' ? 'Assinado pelo responsável' : 'O arquivo ainda não foi assinado';
}

function pagina<Linha>(linhas: Linha[], {query}: Call) {
  // `offset` is the page size, not a start position, and pages count from 1. With 25 rows, offset
  // 10 and page 2 give rows 11 to 20 and a last page of 3. An empty list still has one page.
  const [tamanho, numero] = [Number(query.get('offset')), Number(query.get('page'))];
  return {
    listData: linhas.slice((numero - 1) * tamanho, numero * tamanho),
    currentPage: numero,
    lastPage: Math.max(1, Math.ceil(linhas.length / tamanho)),
  };
}

export default {
  getIdadeAluno: ({of}) => of(idade) as number,
  buscarUsuarioExistePortalParceiro: ({aluno: {conta}}) => (conta.perfil.includes('hibrido') ? 1 : 0),
  getStatusDocumentacaoAssinatura: ({of}) => ({status: of(contrato).status}),
  getDataExpiracaoAssinaturaContrato: ({of}) => ({dtExpiracao: of(contrato).dtExpiracao}),
  // The document's own fields are spread last, so a stored status wins. The contract's entry has
  // none and takes the derived one.
  getDocumentosAssinatura: call =>
    pagina(
      call.of(documentosAssinatura).map(one => ({status: statusDoDocumento(call), ...one})),
      call,
    ),
  getHistoricoDocumentosAssinatura: call =>
    pagina(call.of(historicos)[call.query.get('documento') ?? ''] ?? [], call),
  removerLogsAssinaturaContrato: () => undefined,
} satisfies Answers<'MainApi'>;
