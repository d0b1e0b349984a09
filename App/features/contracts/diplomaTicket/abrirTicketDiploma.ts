/*
 * Opens a digital-diploma ticket for the profiles in a short list and answers whether the matter
 * is settled. It reads the student's record and documents side by side, builds the ticket from
 * them, logs it, asks whether one already exists and only then posts a new one. After each wait
 * the captured session is checked again, so answers that arrive for a session no longer current
 * lead to nothing further. Log events and the storing of the ticket number are not awaited, so the
 * result doesn't depend on them.
 */
import type {MainApiClient} from '@/api/main/MainApi';
import {lookTwice} from '@/core/http/lookTwice';
import type {ApiResponse} from '@/core/http/types';
import {postEvent} from '@/core/log/postEvent';
import {perfilEnum} from '@/core/profile/perfilEnum';
import {captureSession} from '@/core/session/captureSession';
import type {UserDetail} from '@/core/session/types';
import {toNullableBoolean} from '@/core/texts/values';
import {iniciarTicketDiploma} from './iniciarTicketDiploma';
import {montarTicketDiploma} from './montarTicketDiploma';

type Api = Pick<
  MainApiClient,
  'getDadosCadastrais' | 'getDocumentacaoAcademica' | 'existeSeedDiploma' | 'atualizaPortalEAD'
>;

const PERFIS: readonly string[] = [
  perfilEnum.alunoPos,
  perfilEnum.alunoTecnico,
  perfilEnum.alunoProfissionalizante,
];

const registrarTicket = (tipoEvento: string, retorno?: string) =>
  postEvent(evento =>
    evento.tipoEvento(tipoEvento).tipoConteudo('TICKET DIPLOMA DIGITAL').retorno(retorno).status(1),
  );

const registrarIntegracao = (tipoEvento: string, retorno?: string) =>
  postEvent(evento =>
    evento
      .tipoEvento(tipoEvento)
      .tela('Serviços > Documentação Acadêmica')
      .tipoConteudo('Integração com a Sydle')
      .retorno(retorno)
      .status(1),
  );

/** Asks again after a failure, because the app may have no later occasion to open the ticket. */
const ler = <T>(buscar: () => Promise<ApiResponse<T>>) =>
  lookTwice(async () => {
    const resposta = await buscar();
    return resposta.ok ? resposta : undefined;
  });

/** Gives true even if the ticket can't be created, which is only logged. */
export async function abrirTicketDiploma(
  api: Api,
  {nmPerfil = '', cdUsuario}: Partial<UserDetail>,
): Promise<boolean> {
  const perfil = nmPerfil.toLowerCase();
  if (!PERFIS.includes(perfil)) return true;
  const isCurrent = captureSession();
  const [cadastro, documentos] = await Promise.all([
    ler(api.getDadosCadastrais),
    ler(api.getDocumentacaoAcademica),
  ]);
  // False means undecided: a read failed on both tries or the session changed, so the caller can't
  // take the ticket as dealt with.
  if (!isCurrent() || !cadastro || !documentos) return false;

  const ticket = montarTicketDiploma(cadastro.data ?? {}, documentos.data ?? [], cdUsuario);
  void postEvent(evento =>
    evento
      .tipoEvento('CRIOU')
      .tela('REGRA ACESSO ACEITE CONTRATO')
      .itemTela('ACEITAR CONTRATO')
      .tipoConteudo('REGRA DE ACESSO')
      .retorno(JSON.stringify(ticket))
      .status(1),
  );
  void registrarTicket('CRIAR TICKET', JSON.stringify({dados: ticket, perfilUsuarioLogado: nmPerfil}));
  // The two events above are recorded before this check, so a technical course leaves a 'CRIAR
  // TICKET' entry although nothing is posted for it.
  if (perfil === perfilEnum.alunoTecnico) {
    void registrarTicket('BLOQUEAR CRIAR TICKET');
    void registrarIntegracao('Perfil bloqueado');
    return true;
  }

  const existente = await ler(api.existeSeedDiploma);
  if (!isCurrent() || !existente) return false;
  // Only an answer read as true ends here. One read as false or null goes on to a new ticket.
  if (toNullableBoolean(existente.data)) return true;
  const {numero, failureText} = await iniciarTicketDiploma(nmPerfil, ticket);
  if (!isCurrent()) return false;
  if (failureText) void registrarIntegracao('Falha na integração', failureText);
  if (numero) {
    void api.atualizaPortalEAD({ticket: numero});
    void registrarIntegracao('Ticket criado', String(numero));
    void registrarTicket('Ticket criado');
  }
  return true;
}
