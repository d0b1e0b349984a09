import {keyValue} from '../platform/storage/keyValue';
import {vault} from '../platform/storage/vault';
import {parseStored, parseStoredList} from './parseStored';
import {LOGIN_ABERTO} from './session';
import type {ControleServico, UserDetail} from './types';

const KEYS = [
  'idSessao',
  'idSessaoVisitante',
  'userDetail',
  'ultimoUsuario',
  'controleServicos',
  LOGIN_ABERTO,
];

/** What the app remembers at its start. A store that can't be read gives no values. */
export async function loadStoredSession() {
  const [credenciais, stored] = await Promise.allSettled([vault.get(), keyValue.multiGet(KEYS)]);
  const {username, password} = credenciais.status === 'fulfilled' ? credenciais.value : {};
  const texts = stored.status === 'fulfilled' ? stored.value.map(([, text]) => text) : [];
  const [idSessao, idSessaoVisitante, userDetail, ultimoUsuario, controleServicos, loginAberto] = texts;
  // An applicant's look-up stores a session row too, which signs no student in.
  const idDoAluno = idSessao && idSessao !== idSessaoVisitante ? idSessao : null;
  return {
    username: username || null,
    password: password || null,
    idSessao: idDoAluno,
    // The phone may have been cut off between the two writes of a login: the names must agree.
    flLoginAberto: loginAberto ? loginAberto === username : idDoAluno !== null,
    ultimoUsuario: ultimoUsuario || null,
    userDetail: parseStored<UserDetail>(userDetail),
    flagsControleServico: parseStoredList<ControleServico>(controleServicos),
  };
}
