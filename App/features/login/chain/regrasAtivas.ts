import type {Regra, RegraAcesso} from '../../../api/main/acessoTypes';
import type {RouteName} from '../../../core/navigation/routeTypes';
import {parseStored} from '../../../core/session/parseStored';

/** An entry that holds its rule, as all those do that the app shows. */
export type RegraAtiva = Required<RegraAcesso>;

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

/**
 * The rules of the user's list that the app handles and that are active now, by the phone's own clock and zone.
 * Nothing when the answer is no list.
 */
export function gerenciarRegrasAtivas(data: unknown): RegraAtiva[] | undefined {
  if (!Array.isArray(data)) return undefined;
  const agora = new Date();
  return (data as (RegraAcesso | null)[]).filter(
    (entrada): entrada is RegraAtiva =>
      Boolean(entrada?.regra && buscarRegraMapeada(entrada.regra)) && isAtiva(entrada!.regra!, agora),
  );
}

/** A rule with a period but without its end is never shown. */
function isAtiva(regra: Regra, agora: Date): boolean {
  const {flPeriodoAtivo, dhPeriodoInicial, dhPeriodoFinal, dsConfigPeriodo} = regra;
  if (flPeriodoAtivo !== true) return true;
  const time = agora.getTime();
  if (!dhPeriodoFinal || time >= dhPeriodoFinal) return false;
  if (dhPeriodoInicial && time < dhPeriodoInicial) return false;
  return !dsConfigPeriodo || isNaJanelaSemanal(dsConfigPeriodo, agora);
}

const DIAS = ['flDomingo', 'flSegunda', 'flTerca', 'flQuarta', 'flQuinta', 'flSexta', 'flSabado'] as const;
type Dia = (typeof DIAS)[number];
type Horarios = Partial<Record<Dia, string | number | null>>;
type ConfigPeriodo = Partial<Record<Dia, boolean>> & {startTime?: Horarios | null; endTime?: Horarios | null};

/** A window that can't be read matches no time. */
function isNaJanelaSemanal(dsConfigPeriodo: string, agora: Date): boolean {
  const config = parseStored<ConfigPeriodo>(dsConfigPeriodo);
  if (!config) return false;
  if (DIAS.every(dia => config[dia] === false)) return true;
  const hoje = DIAS[agora.getDay()];
  if (!config[hoje]) return false;
  const segundo = segundoDoDia(agora);
  return segundoDoDia(config.startTime?.[hoje]) <= segundo && segundo <= segundoDoDia(config.endTime?.[hoje]);
}

/** Only the time of day counts; not a number, which no comparison matches, for anything but a time. */
function segundoDoDia(horario: Date | string | number | null | undefined): number {
  const date = new Date(horario ?? NaN);
  return (date.getHours() * 60 + date.getMinutes()) * 60 + date.getSeconds();
}
