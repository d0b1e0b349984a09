import {settings} from '../settings.ts';
import {answer, open, type Answers} from '../call.ts';
import {signIn} from '../main/session.ts';

const {msClientId, msClientSecret} = settings;
const credential = `Basic ${Buffer.from(`${msClientId}:${msClientSecret}`).toString('base64')}`;

/** Both grants: a student's, and the app's own for people who aren't students. */
export default {
  createToken: open(({world, headers, form}) => {
    if (headers.authorization !== credential) return answer(401, {error: 'invalid_client'});
    const {grant_type: grant, username, password} = form();
    if (grant?.value === 'client_credentials') return pair(world.tokens.create('norvel-app'));
    if (grant?.value !== 'password') return answer(400, {error: 'unsupported_grant_type'});
    const tokens = signIn(world, username?.value ?? '', password?.value ?? '');
    return tokens ? pair(tokens) : answer(400, {error: 'invalid_grant'});
  }),
} satisfies Answers;

const pair = ({token, refreshToken}: {token: string; refreshToken: string}) => ({
  access_token: token,
  refresh_token: refreshToken,
  token_type: 'bearer',
});
