/*
 * Reads tokens built here and checks that text without readable claims throws.
 */
import {decodeJwt} from './decodeJwt';

const payload = (text: string) => Buffer.from(text).toString('base64url');

// The first three names differ by one byte each, so the payload's length covers all three cases of
// padding.
test.each(['a', 'ab', 'abc', 'José Ação ñ €', '???>>>~~~'])(
  'reads the claims of a token for "%s", without padding and after a blank or a word',
  name => {
    const claims = {sub: name, exp: 1700000000, dat: {trs: 1}};
    const token = `e30.${payload(JSON.stringify(claims))}.assinatura`;
    expect(decodeJwt(token)).toEqual(claims);
    expect(decodeJwt(` ${token}`)).toEqual(claims);
    expect(decodeJwt(`Norvel ${token}`)).toEqual(claims);
  },
);

test.each(['', 'Norvel ', 'a.b.c', `a.${payload('texto')}.c`])('fails for "%s"', text => {
  expect(() => decodeJwt(text)).toThrow();
});
