import {keyValue} from '../platform/storage/keyValue';
import {vault} from '../platform/storage/vault';
import {parseStored, parseStoredList} from './parseStored';
import {OPEN_LOGIN} from './session';
import type {ControleServico, UserDetail} from './types';

const KEYS = ['idSessao', 'idSessaoVisitante', 'userDetail', 'ultimoUsuario', 'controleServicos', OPEN_LOGIN];

/**
 * Reads what the app needs to know of the last session when it starts. If the phone's storage can't be read, the
 * values are null.
 */
export async function loadStoredSession() {
  const [credentials, stored] = await Promise.allSettled([vault.get(), keyValue.multiGet(KEYS)]);
  const {username, password} = credentials.status === 'fulfilled' ? credentials.value : {};
  const values = stored.status === 'fulfilled' ? stored.value.map(([, text]) => text) : [];
  const [idSessao, applicantSessionId, userDetail, ultimoUsuario, controleServicos, openLogin] = values;
  // A person who applies for a course has a session id too, without being signed in. It is stored under both
  // `idSessao` and `idSessaoVisitante`, and must not count as a student's.
  const studentSessionId = idSessao && idSessao !== applicantSessionId ? idSessao : null;
  return {
    username: username || null,
    password: password || null,
    idSessao: studentSessionId,
    // Whether the app signs in by itself. `openLogin` is the login name of the latest login. If it differs from
    // `username`, the app was ended before it had stored that login's credentials, and must not sign in with the
    // earlier ones. If the phone has stored no `openLogin` yet, the app signs in if a session is stored.
    isLoginOpen: openLogin ? openLogin === username : studentSessionId !== null,
    ultimoUsuario: ultimoUsuario || null,
    userDetail: parseStored<UserDetail>(userDetail),
    flagsControleServico: parseStoredList<ControleServico>(controleServicos),
  };
}
