import {flMenuPermitido} from './flMenuPermitido';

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
  expect(flMenuPermitido({name, params})).toBe(esperado),
);
