import type {RouteName} from './routeTypes';

/** Two names are old. */
type Tela = RouteName | `${string}*` | 'SplashStack' | 'AutenticacaoScreen';

/** Routes without the floating menu button; a closing "*" stands for whatever follows. */
export const telasComMenuDesativados: readonly Tela[] = [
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
