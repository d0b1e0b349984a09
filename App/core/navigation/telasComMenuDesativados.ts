/** Routes without the floating menu button; a closing "*" stands for whatever follows. */
export const telasComMenuDesativados: readonly string[] = [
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
