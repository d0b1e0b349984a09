/*
 * Issues gateway tokens. The app's own credential is checked first; then the grant type decides
 * whether the pair belongs to the app or to the student who signs in.
 */
import {answer, open, type Answers} from '../call.ts';
import {ownerOfLogin} from '../main/account/session.ts';
import {settings} from '../settings.ts';
import type {World} from '../world.ts';

const {msClientId, msClientSecret} = settings;
/**
 * Built once at load, so later changes to the settings have no effect here.
 */
const credential = `Basic ${Buffer.from(`${msClientId}:${msClientSecret}`).toString('base64')}`;

/** The app uses a token of its own while nobody is signed in. */
export default {
  createToken: open(({world, headers, form}) => {
    if (headers.authorization !== credential) return answer(401, {error: 'invalid_client'});
    const {grant_type: grant, username, password} = form();
    if (grant?.value === 'client_credentials') return pairFor(world, 'norvel-app');
    if (grant?.value !== 'password') return answer(400, {error: 'unsupported_grant_type'});
    // Missing fields become empty texts, and a failed login gives 400, unlike the 401 for a wrong
    // app credential.
    const owner = ownerOfLogin(world, username?.value ?? '', password?.value ?? '');
    return owner ? pairFor(world, owner) : answer(400, {error: 'invalid_grant'});
  }),
} satisfies Answers<'GatewayTokenApi'>;

/**
 * Both grants get tokens of the kind 'ms'; they differ in the owner.
 */
function pairFor(world: World, owner: string) {
  const {token, refreshToken} = world.tokens.create('ms', owner);
  return {access_token: token, refresh_token: refreshToken, token_type: 'bearer'};
}
