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

/**
 * Reads what the app needs to know of the last session when it starts. If the phone's storage can't be read, the
 * values are null.
 */
export async function loadStoredSession() {
  const [credenciais, stored] = await Promise.allSettled([vault.get(), keyValue.multiGet(KEYS)]);
  const {username, password} = credenciais.status === 'fulfilled' ? credenciais.value : {};
  const texts = stored.status === 'fulfilled' ? stored.value.map(([, text]) => text) : [];
  const [idSessao, idSessaoVisitante, userDetail, ultimoUsuario, controleServicos, loginAberto] = texts;
  // An applicant who isn't signed in has a session id too, which is stored under both keys. It must not count as a
  // student's.
  const idDoAluno = idSessao && idSessao !== idSessaoVisitante ? idSessao : null;
  return {
    username: username || null,
    password: password || null,
    idSessao: idDoAluno,
    // A login is stored in two steps, and the app may have been ended between them. So the login only counts as open
    // if both steps hold the same login name.
    flLoginAberto: loginAberto ? loginAberto === username : idDoAluno !== null,
    ultimoUsuario: ultimoUsuario || null,
    userDetail: parseStored<UserDetail>(userDetail),
    flagsControleServico: parseStoredList<ControleServico>(controleServicos),
  };
}
