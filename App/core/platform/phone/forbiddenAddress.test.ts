/*
 * Checks which addresses count as forbidden by their scheme, and that `links` neither reports them
 * as openable nor opens them.
 */
import {isForbiddenAddress} from './forbiddenAddress';
import {links} from './links';

// Blanks and control characters are dropped before the scheme is read, so "javascript :" is still
// caught. "dados:" passes because the whole scheme must match, not just its beginning.
test.each([
  ['https://norvel.example/aula?x=javascript:1', false],
  ['tel:+5547999990000', false],
  ['whatsapp://send?phone=5547999990000', false],
  ['dados: https://norvel.example', false],
  ['javascript:alert(1)', true],
  ['JavaScript:alert(1)', true],
  [' \u0001java\tscr\nipt:alert(1)', true],
  ['javascript :alert(1)', true],
  ['data:text/html,<script>', true],
  ['file:///data/data/br.norvel.app', true],
  ['content://downloads/1', true],
  ['intent://scan/#Intent;end', true],
])('%j is forbidden: %s', (address, forbidden) => {
  expect(isForbiddenAddress(address)).toBe(forbidden);
});

test('a forbidden address counts as one that cannot be opened', async () => {
  expect(await links.canOpen('javascript:alert(1)')).toBe(false);
  expect(await links.open('javascript:alert(1)')).toBe(false);
  expect(await links.open('https://norvel.example')).toBe(true);
});
