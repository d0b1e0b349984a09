import type {Regra} from '@/api/main/acessoTypes';
import type {RouteName} from '@/core/navigation/routeTypes';

interface RegraMapeada {
  cdRegra: string;
  /** The screen on which the student does what the rule asks for. */
  cdTelaRedicionada: RouteName;
  cdUrlRegraWeb?: string;
}

/**
 * The access rules that the app can handle. The app ignores all others, which students can only fulfil in the web
 * portal.
 */
export const RegrasAcessoMapeadas = [
  {cdRegra: 'ATUALIZAR_CADASTRO', cdTelaRedicionada: 'AtualizarDadosScreen'},
  {cdRegra: 'CPA', cdTelaRedicionada: 'CpaScreen'},
  {cdRegra: 'QUIZ_NPS', cdTelaRedicionada: 'QuizNpsScreen', cdUrlRegraWeb: 'access.rules.quiz-nps'},
  {
    cdRegra: 'PRIMEIRO_ACESSO_ASSINATURA_CONTRATO',
    cdTelaRedicionada: 'AtualizarDadosScreen',
    cdUrlRegraWeb: 'access.rules.assinatura-contrato',
  },
] as const satisfies RegraMapeada[];

/**
 * Finds the table's entry for a rule. It matches if the rule's code contains `cdRegra`, or if the rule's address in
 * the web portal contains `cdUrlRegraWeb`.
 */
export const buscarRegraMapeada = ({cdRegra, dsUrl}: Partial<Regra>) =>
  RegrasAcessoMapeadas.find(
    mapeada =>
      cdRegra?.includes(mapeada.cdRegra) ||
      ('cdUrlRegraWeb' in mapeada && dsUrl?.includes(mapeada.cdUrlRegraWeb)),
  );
