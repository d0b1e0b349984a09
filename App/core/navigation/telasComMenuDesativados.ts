import type {RouteName} from './routeTypes';

/**
 * The entries of the list below. No screen is called `SplashStack` or `AutenticacaoScreen` any more, so these two
 * entries have no effect.
 */
type ListedRoute = RouteName | `${string}*` | 'SplashStack' | 'AutenticacaoScreen';

/** Screens without the floating menu button. A "*" at the end matches all names that begin so. */
export const telasComMenuDesativados: readonly ListedRoute[] = [
  'MensageriaListagemScreen',
  'ChatScreen',
  'SplashStack',
  'AutenticacaoScreen',
  'EsqueciSenhaScreen',
  'SplashScreen',
  'LoginScreen',
  'Captacao*',
  'QuestaoScreen',
  'RegrasAcessoScreen',
  'AtualizarSenhaScreen',
  'FinanceiroGerenciamentoPixAutomaticoScreen',
  'FinanceiroGerenciamentoCartaoRecorrenteScreen',
  'AssinaturaConcluidaScreen',
];
