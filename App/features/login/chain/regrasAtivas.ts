import type {Regra, RegraAcesso} from '../../../api/main/acessoTypes';
import {parseStored} from '../../../core/session/parseStored';
import {buscarRegraMapeada} from '../public/regrasMapeadas';

/** An entry that holds its rule, as all those do that the app shows. */
export type RegraAtiva = Required<RegraAcesso>;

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
