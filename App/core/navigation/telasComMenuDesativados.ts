import type {RouteName} from './routeTypes';

/** `SplashStack` and `AutenticacaoScreen` are older names that no screen has any more. */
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
