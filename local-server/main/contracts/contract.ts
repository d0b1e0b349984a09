import type {AssinaturaContrato} from '../../../App/api/ava/servicosTypes.ts';
import type {
  DocumentoAssinatura,
  HistoricoDocumentoAssinatura,
} from '../../../App/api/main/lyceum/documentosTypes.ts';
import {answer, type Answers, type Call} from '../../call.ts';
import {dayText} from '../../dayText.ts';
import {state} from '../../state.ts';

export const CONTRATO = 'TBR_ALUNO_CONTRATO';

/** The number of days that a guardian has for signing. */
const PRAZO = 5;

/**
 * The state of the student's contract. Most students have signed it. "Não Entregue" means that the student still has
 * to sign. When an adult signs, the contract becomes "Assinado". When a minor signs, it becomes "Aguardando", and the
 * guardian has until `dtExpiracao` to sign. A test signs for the guardian with `change(aluno, 'contrato', {status:
 * 'Assinado'})`.
 */
export const contrato = state<{status: string; dtExpiracao: string | null}>('contrato', () => ({
  status: 'Assinado',
  dtExpiracao: null,
}));

/** All signatures that the server has accepted, oldest first. */
export const assinaturas = state<AssinaturaContrato[]>('assinaturas', () => []);

/**
 * The student's age in whole years. A test can set it to a text, because the academic system sends some ages as text.
 */
export const idade = state<number | string>('idade', ({pessoa, world}) => {
  const hoje = dayText(world.now());
  const anos = Number(hoje.slice(0, 4)) - Number(pessoa.nascimento.slice(0, 4));
  return hoje.slice(5) < pessoa.nascimento.slice(5) ? anos - 1 : anos;
});

/**
 * The documents that the student has to sign. The contract's entry has no status here, because its status comes from
 * the state `contrato`.
 */
export const documentosAssinatura = state<DocumentoAssinatura[]>('documentosAssinatura', () => [
  {documento: CONTRATO, comentario: null, dsHash: 'b2f0c1'},
  {documento: 'TERMO_USO_IMAGEM', status: 'Assinado', comentario: 'Recebido pelo polo', dsHash: 'b2f0c2'},
]);

const historicos = state<Record<string, HistoricoDocumentoAssinatura[]>>('historicosAssinatura', () => ({
  [CONTRATO]: [{data: '2026-01-20T14:05:00', comentario: 'Contrato gerado'}],
  TERMO_USO_IMAGEM: [{data: '2026-01-21T09:30:00', comentario: null}],
}));

const isMenor = ({of}: Call) => Number(of(idade)) < 18;

const STATUS_DO_DOCUMENTO: Record<string, string> = {
  Assinado: 'Assinado pelo Aluno/Validado',
  Aguardando: 'EnviadoParaAssinaturaExterna',
};

/** Translates the contract's status to the words that the lists of documents use. */
export function statusDoDocumento({of}: Call) {
  const {status} = of(contrato);
  return STATUS_DO_DOCUMENTO[status] ?? status;
}

/**
 * Stores the signature and updates the contract's status, or throws a refusal. Returns the name of the signed file.
 */
export function assinar(call: Call): string {
  const {of, world, aluno} = call;
  const assinatura = call.body<AssinaturaContrato>();
  const {nomeSignatarios, emailSignatarios, cpfSignatarios, opAssinatura, isMenorIdade} = assinatura;
  const menor = isMenor(call);
  if (!nomeSignatarios || !emailSignatarios || !/^\d{3}\.\d{3}\.\d{3}-\d\d$/.test(cpfSignatarios))
    throw answer(400, {message: 'Signatário incompleto'});
  if (isMenorIdade !== menor || opAssinatura !== (menor ? 'externa' : 'interna'))
    throw answer(400, {message: 'Signatário não pode assinar por este aluno'});
  of(assinaturas).push(assinatura);
  (of(historicos)[CONTRATO] ??= []).unshift({
    data: new Date(world.now()).toISOString(),
    comentario: menor ? 'Enviado ao responsável' : 'Assinado pelo aluno',
  });
  Object.assign(of(contrato), {
    status: menor ? 'Aguardando' : 'Assinado',
    dtExpiracao: menor ? `${dayText(world.now(), PRAZO)}T23:59:59` : null,
  });
  return `contratos/${aluno.conta.cdUsuario}.pdf`;
}

/**
 * Tells whether the guardian of an underage student has signed the contract. An adult student signs alone, and always
 * gets the answer that there is no external signature.
 */
export function assinaturaExterna(call: Call): string {
  const {status} = call.of(contrato);
  if (!isMenor(call) || !(status in STATUS_DO_DOCUMENTO))
    return 'Não existe nenhuma assinatura externa para este aluno';
  return status === 'Assinado' ? 'Assinado pelo responsável' : 'O arquivo ainda não foi assinado';
}

function pagina<Linha>(linhas: Linha[], {query}: Call) {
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
  getDocumentosAssinatura: call =>
    pagina(
      call.of(documentosAssinatura).map(one => ({status: statusDoDocumento(call), ...one})),
      call,
    ),
  getHistoricoDocumentosAssinatura: call =>
    pagina(call.of(historicos)[call.query.get('documento') ?? ''] ?? [], call),
  removerLogsAssinaturaContrato: () => undefined,
} satisfies Answers<'MainApi'>;
