import type {RouteName} from './routeTypes';

/** No route has the last two names any more. */
type ListedRoute = RouteName | `${string}*` | 'SplashStack' | 'AutenticacaoScreen';

/** A "*" at the end matches all names that begin so. */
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
