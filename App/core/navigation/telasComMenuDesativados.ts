import type {RouteName} from './routeTypes';

/**
 * The names that the list below may contain. `SplashStack` and `AutenticacaoScreen` are added here because they
 * aren't in `RouteName`: no screen has these names any more.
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
