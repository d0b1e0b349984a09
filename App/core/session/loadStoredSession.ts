import {keyValue} from '../platform/storage/keyValue';
import {vault} from '../platform/storage/vault';
import {parseStored, parseStoredList} from './parseStored';
import {OPEN_LOGIN} from './session';
import type {ControleServico, UserDetail} from './types';

const KEYS = ['idSessao', 'idSessaoVisitante', 'userDetail', 'ultimoUsuario', 'controleServicos', OPEN_LOGIN];

export async function loadStoredSession() {
  const [credentials, stored] = await Promise.allSettled([vault.get(), keyValue.multiGet(KEYS)]);
  const {username, password} = credentials.status === 'fulfilled' ? credentials.value : {};
  const values = stored.status === 'fulfilled' ? stored.value.map(([, text]) => text) : [];
  const [idSessao, applicantSessionId, userDetail, ultimoUsuario, controleServicos, openLogin] = values;
  // An applicant's session id is stored under both keys, and must not count as a student's.
  const studentSessionId = idSessao && idSessao !== applicantSessionId ? idSessao : null;
  return {
    username: username || null,
    password: password || null,
    idSessao: studentSessionId,
    // `openLogin` may name a login whose credentials were never stored. The older ones must not sign in.
    isLoginOpen: openLogin ? openLogin === username : studentSessionId !== null,
    ultimoUsuario: ultimoUsuario || null,
    userDetail: parseStored<UserDetail>(userDetail),
    flagsControleServico: parseStoredList<ControleServico>(controleServicos),
  };
}
