import {isMenuAllowed} from './isMenuAllowed';

test.each([
  ['HomeScreen', undefined, true],
  ['LoginScreen', undefined, false],
  ['CaptacaoInscricaoFormularioMeusDadosScreen', undefined, false],
  ['AcordoOnlineScreen', undefined, true],
  ['AtualizarDadosScreen', undefined, true],
  ['AtualizarDadosScreen', {flOrigemRegraAcesso: true}, false],
  ['SelecaoPerfilScreen', undefined, true],
  ['SelecaoPerfilScreen', {perfis: []}, false],
])('menu button on %s with %p: %p', (name, params, esperado) =>
  expect(isMenuAllowed({name, params})).toBe(esperado),
);
