import type {Regra, RegraAcesso} from '@/api/main/acessoTypes';
import {parseStored} from '@/core/session/parseStored';
import {buscarRegraMapeada} from '../public/regrasMapeadas';

/**
 * An access rule (something that the student must do before using the app) as the server lists it. The server may
 * also list entries without a `regra`, which the app ignores.
 */
export type RegraAtiva = Required<RegraAcesso>;

/**
 * Picks the rules that the app can handle and that are active now, by the phone's clock and time zone. Gives
 * undefined if the server's answer isn't a list.
 */
export function gerenciarRegrasAtivas(data: unknown): RegraAtiva[] | undefined {
  if (!Array.isArray(data)) return undefined;
  const agora = new Date();
  return (data as (RegraAcesso | null)[]).filter(
    (entrada): entrada is RegraAtiva =>
      Boolean(entrada?.regra && buscarRegraMapeada(entrada.regra)) && isAtiva(entrada!.regra!, agora),
  );
}

/**
 * Tells whether a rule is active now. A rule that is limited to a period but lacks the period's end is never active.
 */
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

/**
 * Tells whether a rule applies on this day of the week and at this time. If all days are switched off, the rule has
 * no schedule and always applies. If the schedule can't be read, the rule never applies.
 */
function isNaJanelaSemanal(dsConfigPeriodo: string, agora: Date): boolean {
  const config = parseStored<ConfigPeriodo>(dsConfigPeriodo);
  if (!config) return false;
  if (DIAS.every(dia => config[dia] === false)) return true;
  const hoje = DIAS[agora.getDay()];
  if (!config[hoje]) return false;
  const segundo = segundoDoDia(agora);
  return segundoDoDia(config.startTime?.[hoje]) <= segundo && segundo <= segundoDoDia(config.endTime?.[hoje]);
}

/**
 * Gives the number of seconds since midnight. If the time is missing or invalid, it gives NaN, and every comparison
 * with NaN is false.
 */
function segundoDoDia(horario: Date | string | number | null | undefined): number {
  const date = new Date(horario ?? NaN);
  return (date.getHours() * 60 + date.getMinutes()) * 60 + date.getSeconds();
}
