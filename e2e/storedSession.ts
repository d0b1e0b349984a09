/*
 * Signs in over HTTP and returns the session as Playwright storage state, so that a browser
 * context can start logged in without the login form.
 */
import {ApiPrefixes} from '../App/core/settings/ApiPrefixes';

export interface Login {
  username: string;
  password: string;
}

export async function storedSession(origin: string, {username, password}: Login) {
  const main = `${origin}/main`;
  const created = await fetch(`${main}${ApiPrefixes.tokenBaseApi}/create`, {
    method: 'POST',
    headers: {'Content-Type': 'application/json'},
    body: JSON.stringify({username, password}),
  });
  const {token, refreshToken} = await created.json();
  // The token is sent as it came, without a "Bearer" prefix.
  const user = await fetch(`${main}${ApiPrefixes.controleAcessoBaseApi}/usuario/info-login`, {
    headers: {Authorization: token},
  });
  const userDetail = await user.json();
  // Local storage holds strings, so the user's details are serialised.
  const entries = {
    token,
    refreshToken,
    idSessao: '1',
    userDetail: JSON.stringify(userDetail),
    ultimoUsuario: userDetail.nmUsuario,
    usernameLoginRaOuCpf: username,
  };
  const localStorage = Object.entries(entries).map(([name, value]) => ({name, value}));
  return {cookies: [], origins: [{origin, localStorage}]};
}
