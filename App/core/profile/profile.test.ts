/*
 * Tests how a login sets the current profile, which accounts are offered, how names are shortened
 * and when `useUserState` derives its flags. The profile lives in a module variable, so the steps
 * of the first test build on each other and their order matters.
 */
import {renderHook} from '@testing-library/react-native';

import * as context from '../session/GlobalContextProvider';
import {filtrarPerfisComPermissao, hasUserPermission, isEAD, isHibrido} from './currentProfile';
import {primeiroUltimoNome, siglasNomeUsuario} from './personNames';
import {useUserState} from './useUserState';

test('a login makes its profile the current one, a refused one too', () => {
  expect(hasUserPermission({nmPerfil: 'ALUNO - HIBRIDO'})).toBe(true);
  expect(isHibrido()).toBe(true);
  // The refused profile has replaced the former one, which the next line shows.
  expect(hasUserPermission({nmPerfil: 'Professor'})).toBe(false);
  expect(isHibrido()).toBe(false);
  expect(hasUserPermission({nmPerfil: 'aluno - ead'})).toBe(true);
  // 'aluno - ead' may use the app, but `isEAD` compares with 'aluno' alone.
  expect(isEAD()).toBe(false);
  expect(hasUserPermission(null)).toBe(false);
});

test('only accounts whose profile may use the app are offered', () => {
  // The capitals show that case is ignored; an account without `modalidade` is dropped.
  const presencial = {modalidade: 'Aluno - Presencial', cdUsuario: '1'};
  expect(filtrarPerfisComPermissao([presencial, {modalidade: 'professor'}, {}])).toEqual([presencial]);
  expect(filtrarPerfisComPermissao(undefined)).toEqual([]);
});

// A row holds the name, its initials and its short form. The number shows that other values are
// turned into text first.
test.each([
  ['Ana Maria Souza', 'AS', 'Ana Souza'],
  ['  ana  souza ', 'AS', 'ana souza'],
  [' joão ', 'JO', 'joão'],
  ['x', 'X', 'x'],
  ['  ', '--', ''],
  [undefined, '--', ''],
  [42 as never, '42', '42'],
])('short forms of the name %p', (name, siglas, primeiroUltimo) => {
  expect(siglasNomeUsuario(name)).toBe(siglas);
  expect(primeiroUltimoNome(name)).toBe(primeiroUltimo);
});

test('the flags of a student are derived once, when the student type is known or its look-up has ended', async () => {
  const userDetail = {nmPerfil: 'Aluno', cdUsuario: '1', cursoList: [{cdCurso: 'C1'}]};
  // The cast allows a context with just the two fields that this test sets.
  const contextOf = (tipoAluno: string | null) => ({userDetail, tipoAluno}) as context.GlobalContextValue;
  // The spy must be in place before the hook is first rendered, and null means that the look-up is
  // still running.
  const known = jest.spyOn(context, 'useGlobalContextService').mockReturnValue(contextOf(null));
  const {result, rerender} = await renderHook(useUserState);
  expect(result.current.state).toMatchObject({inicializado: false, isEAD: false});
  // The look-up has ended without a type: the flags are derived, but `isFetchinngTipoAluno` stays
  // true.
  known.mockReturnValue(contextOf(''));
  await rerender({});
  const derived = {inicializado: true, isEAD: true, cdCurso: 'C1', isFetchinngTipoAluno: true};
  expect(result.current.state).toMatchObject(derived);
  // A type that arrives after the derivation changes nothing in the hook that is already mounted.
  known.mockReturnValue(contextOf('blacklist'));
  await rerender({});
  expect(result.current.state).toMatchObject(derived);
  // A newly mounted hook derives its own state and therefore sees 'blacklist'.
  const later = await renderHook(useUserState);
  expect(later.result.current.state).toMatchObject({isBlackList: true, isFetchinngTipoAluno: false});
});
