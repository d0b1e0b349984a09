/*
 * Guards the merged route table by its size, its match with the menu list and the types that
 * navigate accepts.
 */
import {navigate} from './core/navigation/navigate';
import {telasComMenuDesativados} from './core/navigation/telasComMenuDesativados';
import {routes} from './routes';

test('every screen has a route', () => {
  // A name used by two features would fill one key and lower this count.
  expect(Object.keys(routes)).toHaveLength(106);
});

test('the menu button is hidden on routes that exist, but for two old names', () => {
  const unknown = telasComMenuDesativados.filter(tela => !tela.endsWith('*') && !(tela in routes));
  expect(unknown).toEqual(['SplashStack', 'AutenticacaoScreen']);
});

test('a wrong name and wrong parameters fail the type check', () => {
  // @ts-expect-error No such route.
  navigate('NotaScreen');
  // @ts-expect-error The screen takes no parameters.
  navigate('HomeScreen', {cdUsuario: '123456-7'});
  // @ts-expect-error The list is missing.
  navigate('RegrasAcessoScreen');
  // appBar is accepted although the screen has no parameters of its own.
  navigate('HomeScreen', {appBar: {title: 'Início'}});
});
