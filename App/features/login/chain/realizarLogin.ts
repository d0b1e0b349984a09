/*
 * Leads a student from name and password to the first screen. The token comes first, as a wrong
 * password should end the login before anything else is asked. The list of accounts, the user
 * record and the access rules are then requested side by side but evaluated in a fixed order:
 * several accounts end the chain at the choice, then the profile is checked, then the rules. The
 * steps share one `Login`, whose `aguardar` ends the chain when the session is no longer the one
 * it started with.
 */
import type {PerfilUsuario} from '@/api/main/acessoTypes';
import type {Codigo} from '@/api/types';
import {unawaited} from '@/core/basics/unawaited';
import {isOpen, navigate, replace, reset} from '@/core/navigation/navigate';
import {crashes} from '@/core/platform/services/crashes';
import {push} from '@/core/platform/services/push';
import {keyValue} from '@/core/platform/storage/keyValue';
import {filtrarPerfisComPermissao, hasUserPermission} from '@/core/profile/currentProfile';
import {session} from '@/core/session/session';
import type {UserDetail} from '@/core/session/types';
import {validarCpf} from '@/core/texts/documents';
import {formatUsername} from '@/core/texts/formatUsername';
import {acompanharSessao, SessaoTrocada} from './acompanharSessao';
import {avisarLoginRecusado} from './avisarLoginRecusado';
import {
  buscarDadosCursosUsuario,
  buscarTipoAluno,
  lerUserDetail,
  pedirUsuarioERegras,
  regrasPendentes,
} from './buscarDados';
import {criarToken} from './criarToken';
import {gerarTokenMicroService} from './gerarTokenMicroService';
import type {ContextoDoLogin, Login} from './Login';
import {loginLog} from './useLoginLogService';
import {mensagensDeFalha} from './mensagensDeFalha';
import type {RegraAtiva} from './regrasAtivas';
import {salvarSessao} from './sessaoAcesso';
import {vincularContato} from './useMarketingCloudService';
import {verificarForcarSenha} from './useSenhaService';

/** False if the student has left this login or started another one. Rejects with a text for the student. */
export async function realizarLogin(
  contexto: ContextoDoLogin,
  nome: string,
  senha: string,
  flContaEscolhida = false,
): Promise<boolean> {
  session.raise();
  // Made after the raise, so that it follows the session of this login. An earlier login that is
  // still waiting finds its own session replaced.
  const aguardar = acompanharSessao();
  try {
    await entrar({nome, senha, contexto, aguardar}, flContaEscolhida);
    return true;
  } catch (error) {
    // Being overtaken is no failure and has no text for the student, so it becomes a plain false.
    if (error instanceof SessaoTrocada) return false;
    throw error;
  }
}

async function entrar(login: Login, flContaEscolhida: boolean): Promise<void> {
  const {nome, aguardar} = login;
  const {data: tokens} = await criarToken(login);
  // The usage log may not answer at all.
  void unawaited(salvarSessao(login, tokens?.token ?? ''));

  // A chosen account stands as the only one, or the choice would open again. A list that couldn't
  // be read becomes an empty one, and the user record then has to name the account.
  const contasDaPessoa: Promise<PerfilUsuario[]> = flContaEscolhida
    ? Promise.resolve([{cdUsuario: nome}])
    : buscarDadosCursosUsuario(login).then(resposta => resposta?.data ?? []);
  // Tells the early requests whether their answers will matter: 0 or 1 accounts give true, 2 give
  // false. A rejected list also gives false, so this second promise can't reject unhandled.
  const flSemEscolha = contasDaPessoa.then(
    ({length}) => length < 2,
    () => false,
  );
  // Sent before the list is awaited, which saves the student one round trip.
  const pedidos = pedirUsuarioERegras(flSemEscolha);
  const contas = await contasDaPessoa;
  if (contas.length > 1) {
    // The password has proved right, so it is kept before the choice opens. User record and rules
    // are not evaluated on this path.
    await aguardar(aceitarSenha(login, contas));
    return abrirSelecaoDePerfil(contas);
  }

  const cdUsuario = contas[0]?.cdUsuario;
  // If the list names the account, the microservice token needn't wait for the user record.
  // Otherwise the same call follows below with the record's code.
  if (cdUsuario) criarTokenMicroServico(login, cdUsuario);
  const usuario = await lerUserDetail(login, pedidos.usuario);
  // Has to come before `aceitarSenha`, so that a refused profile leaves the remembered login as it
  // was.
  verificarPerfil(login, usuario);
  const senhaAceita = aceitarSenha(login, contas, usuario);
  if (!cdUsuario) criarTokenMicroServico(login, usuario.cdUsuario);

  // Failing rules throw here, before the user record is stored, but after the password has been
  // accepted. The next start can therefore try again.
  const pendentes = await regrasPendentes(login, pedidos.regras);
  guardarUsuario(login, usuario);
  await aguardar(senhaAceita);
  // Pending rules take precedence, and the check for a forced password change is then skipped.
  if (pendentes.length > 0) abrirRegras(pendentes);
  else await verificarForcarAtualizarSenha(login);
  avisarLoginRecusado();
  vincularAluno(login);
}

function abrirSelecaoDePerfil(contas: PerfilUsuario[]): void {
  void unawaited(keyValue.set('perfis', JSON.stringify(contas)));
  navigate('SelecaoPerfilScreen', {perfis: filtrarPerfisComPermissao(contas)});
}

/** The microservices know a person by the code of an account, not by the CPF. */
function criarTokenMicroServico({senha, aguardar}: Login, cdUsuario: Codigo | undefined): void {
  const conta = String(cdUsuario ?? '');
  if (!conta || validarCpf(conta)) return;
  void unawaited(gerarTokenMicroService(formatUsername(conta), senha, aguardar));
}

function verificarPerfil(login: Login, usuario: UserDetail): void {
  if (hasUserPermission(usuario)) return;
  // Without `nmPerfil` the server's answer is faulty, and the app's next start should try the login again.
  if (usuario.nmPerfil) void session.closeLogin();
  loginLog.loginFalha(login.nome, 'Tentou logar com perfil não permitido');
  throw new Error(mensagensDeFalha.perfil);
}

/** All login names of a person, the CPF and the code of each account, have the same password. */
function aceitarSenha({nome}: Login, contas: PerfilUsuario[], usuario?: UserDetail): Promise<void> {
  // Missing names are dropped and numbers become strings. The name '1234567', the CPF 52998224725
  // and one account 1234567 give '1234567', '52998224725', '1234567'; duplicates are passed on.
  const logins: (Codigo | undefined)[] = [nome, usuario?.cpf, ...contas.map(({cdUsuario}) => cdUsuario)];
  return session.acceptCredentials(logins.flatMap(login => (login ? String(login) : [])));
}

function guardarUsuario({contexto}: Login, usuario: UserDetail): void {
  const nmUsuario = usuario.nmUsuario ?? '';
  contexto.setUserDetail(usuario);
  // Clears the previous student's kind until `buscarTipoAluno`, started at the end of the chain,
  // has answered.
  contexto.setTipoAluno(null);
  contexto.setUltimoUsuario(nmUsuario);
  void unawaited(
    keyValue.multiSet([
      ['userDetail', JSON.stringify(usuario)],
      ['ultimoUsuario', nmUsuario],
    ]),
  );
}

/**
 * Runs after the screen has been opened and is awaited by nobody, so a failure in here can't undo
 * the login.
 */
function vincularAluno(login: Login): void {
  push.login(login.nome);
  void vincularContato(login.nome);
  void unawaited(buscarTipoAluno(login));
}

function abrirRegras(regrasAcesso: RegraAtiva[]): void {
  // A home screen that is open below still belongs to the previous account.
  const abrir = isOpen('HomeScreen') ? reset : replace;
  abrir('RegrasAcessoScreen', {regrasAcesso});
}

async function verificarForcarAtualizarSenha({nome, aguardar}: Login): Promise<void> {
  loginLog.loginSucesso(nome);
  crashes.attribute('ra', nome);
  // If the token can't be decoded, the student gets in without changing the password.
  const flForcar = await aguardar(verificarForcarSenha().catch(() => false));
  reset(flForcar ? 'AtualizarSenhaScreen' : 'HomeScreen');
}
