/*
 * Links the access rules the app can handle to the screens where the student deals with them. A
 * rule is found by its code or by the address it carries, and the first matching entry wins.
 */
import type {Regra} from '@/api/main/acessoTypes';
import type {RouteName} from '@/core/navigation/routeTypes';

interface RegraMapeada {
  cdRegra: string;
  cdTelaRedicionada: RouteName;
  cdUrlRegraWeb?: string;
}

/** The app ignores all other access rules. */
const RegrasAcessoMapeadas = [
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
 * Part of the code is enough: 'X_CPA' finds 'CPA'. Without any match the result is undefined.
 */
export const buscarRegraMapeada = ({cdRegra, dsUrl}: Partial<Regra>) =>
  RegrasAcessoMapeadas.find(
    mapeada =>
      cdRegra?.includes(mapeada.cdRegra) ||
      ('cdUrlRegraWeb' in mapeada && dsUrl?.includes(mapeada.cdUrlRegraWeb)),
  );
