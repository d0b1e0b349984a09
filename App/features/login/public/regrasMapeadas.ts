import type {Regra} from '../../../api/main/acessoTypes';
import type {RouteName} from '../../../core/navigation/routeTypes';

interface RegraMapeada {
  cdRegra: string;
  /** The route that fulfils the rule. */
  cdTelaRedicionada: RouteName;
  cdUrlRegraWeb?: string;
}

/** The rules that the app handles; every other one is left to the web portal. */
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

/** The table's entry for a rule, found by a part of its code or of its address in the web portal. */
export const buscarRegraMapeada = ({cdRegra, dsUrl}: Partial<Regra>) =>
  RegrasAcessoMapeadas.find(
    mapeada =>
      cdRegra?.includes(mapeada.cdRegra) ||
      ('cdUrlRegraWeb' in mapeada && dsUrl?.includes(mapeada.cdUrlRegraWeb)),
  );
