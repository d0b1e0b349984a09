import {keyValue} from '../platform/keyValue';
import {parseStored} from './parseStored';
import {session} from './session';
import type {ControleServico, UserDetail} from './types';

const KEYS = ['idSessao', 'idSessaoVisitante', 'userDetail', 'ultimoUsuario', 'controleServicos'];

/** What the app remembers at its start. A store that can't be read gives no values. */
export async function loadStoredSession() {
  const [credenciais, stored] = await Promise.allSettled([session.credenciais(), keyValue.multiGet(KEYS)]);
  const {username, password} = credenciais.status === 'fulfilled' ? credenciais.value : {};
  const texts = stored.status === 'fulfilled' ? stored.value.map(([, text]) => text) : [];
  const [idSessao, idSessaoVisitante, userDetail, ultimoUsuario, controleServicos] = texts;
  return {
    username: username || null,
    password: password || null,
    // An applicant's look-up stores a session row too, which signs no student in.
    idSessao: idSessao && idSessao !== idSessaoVisitante ? idSessao : null,
    ultimoUsuario: ultimoUsuario || null,
    userDetail: parseStored<UserDetail>(userDetail),
    flagsControleServico: parseStored<ControleServico[]>(controleServicos),
  };
}
