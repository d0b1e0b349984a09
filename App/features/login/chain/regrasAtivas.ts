import type {Regra, RegraAcesso} from '@/api/main/acessoTypes';
import {parseStored} from '@/core/session/parseStored';
import {buscarRegraMapeada} from '../public/regrasMapeadas';

/** The server also lists entries without a `regra`, which the app ignores. */
export type RegraAtiva = Required<RegraAcesso>;

/** By the phone's clock and time zone. */
export function gerenciarRegrasAtivas(data: unknown): RegraAtiva[] | undefined {
  if (!Array.isArray(data)) return undefined;
  const agora = new Date();
  return (data as (RegraAcesso | null)[]).filter(
    (entrada): entrada is RegraAtiva =>
      Boolean(entrada?.regra && buscarRegraMapeada(entrada.regra)) && isAtiva(entrada!.regra!, agora),
  );
}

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

/** If all days are switched off, the rule has no weekly schedule and applies on every day of its period. */
function isNaJanelaSemanal(dsConfigPeriodo: string, agora: Date): boolean {
  const config = parseStored<ConfigPeriodo>(dsConfigPeriodo);
  if (!config) return false;
  if (DIAS.every(dia => config[dia] === false)) return true;
  const hoje = DIAS[agora.getDay()];
  if (!config[hoje]) return false;
  const segundo = segundoDoDia(agora);
  return segundoDoDia(config.startTime?.[hoje]) <= segundo && segundo <= segundoDoDia(config.endTime?.[hoje]);
}

/** NaN for a missing or invalid time, so that every comparison is false. */
function segundoDoDia(horario: Date | string | number | null | undefined): number {
  const date = new Date(horario ?? NaN);
  return (date.getHours() * 60 + date.getMinutes()) * 60 + date.getSeconds();
}
