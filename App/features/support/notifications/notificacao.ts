/*
 * Derives what a notification row shows from the event's raw fields. The functions keep no state,
 * but the hint about substitute exams also depends on the current profile.
 */
import type {NotificacaoPlanoEstudo} from '@/api/main/ensino/calendario';
import {brasiliaTimeNote} from '@/core/dates/brasiliaTimeNote';
import {dateUtil} from '@/core/dates/dateUtil';
import {instantOf} from '@/core/dates/saoPaulo';
import {isPos, isProfissionalizante} from '@/core/profile/currentProfile';
import {joinPresent} from '@/core/texts/joinPresent';
import {Colors} from '@/theme/Colors';

/**
 * Serves both as the “info” kind and as the fallback for a missing or unknown one.
 */
const INFO = {cor: Colors.cello, icone: 'help'};

const ESPECIES = new Map([
  ['info', INFO],
  ['success', {cor: Colors.green, icone: 'event-available'}],
  ['warning', {cor: Colors.amber, icone: 'warning'}],
  ['danger', {cor: Colors.redRibbon, icone: 'flash-on'}],
]);

export const especieDoEvento = ({tpCor}: NotificacaoPlanoEstudo) => ESPECIES.get(tpCor ?? '') ?? INFO;

export function datasDoEvento({dhInicial, dhFinal}: NotificacaoPlanoEstudo) {
  const {ddmm, hhmm} = dateUtil();
  // A missing or unreadable date gives NaN, which isn't equal even to itself, so an event without
  // dates isn't taken for a single moment.
  const flUnica = instantOf(dhInicial) === instantOf(dhFinal);
  return {
    flUnica,
    datas: flUnica ? ddmm(dhInicial) : joinPresent(' - ', ddmm(dhInicial), ddmm(dhFinal)),
    hora: hhmm(dhInicial) + brasiliaTimeNote(dhInicial),
  };
}

/** Left out if it only repeats the event's type, which the row shows anyway. */
export const alertaDoEvento = ({
  dsPlanoDeEstudoTipoAlerta: alerta,
  dsPlanoDeEstudoTipoEvento: tipo,
}: NotificacaoPlanoEstudo) => (alerta && alerta !== tipo ? alerta : undefined);

/**
 * Matches singular and plural in any case, such as “Provas substitutivas”. The profile is read at
 * each call.
 */
export const flPedeProvaSubstitutiva = ({dsPlanoDeEstudoSubTipoEvento}: NotificacaoPlanoEstudo) =>
  !isPos() && !isProfissionalizante() && /provas? substitutivas?/i.test(dsPlanoDeEstudoSubTipoEvento ?? '');
