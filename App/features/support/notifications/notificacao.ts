import type {NotificacaoPlanoEstudo} from '@/api/main/ensino/calendario';
import {brasiliaTimeNote} from '@/core/dates/brasiliaTimeNote';
import {dateUtil} from '@/core/dates/dateUtil';
import {instantOf} from '@/core/dates/saoPaulo';
import {isPos, isProfissionalizante} from '@/core/profile/currentProfile';
import {joinPresent} from '@/core/texts/joinPresent';
import {Colors} from '@/theme/Colors';

const INFO = {cor: Colors.cello, icone: 'help'};

const ESPECIES = new Map([
  ['info', INFO],
  ['success', {cor: Colors.green, icone: 'event-available'}],
  ['warning', {cor: Colors.amber, icone: 'warning'}],
  ['danger', {cor: Colors.redRibbon, icone: 'flash-on'}],
]);

export const especieDoEvento = ({tpCor}: NotificacaoPlanoEstudo) => ESPECIES.get(tpCor ?? '') ?? INFO;

/**
 * The dates that a row shows for an event: a single day if the event begins and ends at the same moment, otherwise
 * the first and the last day.
 */
export function datasDoEvento({dhInicial, dhFinal}: NotificacaoPlanoEstudo) {
  const {ddmm, hhmm} = dateUtil();
  const flUnica = instantOf(dhInicial) === instantOf(dhFinal);
  return {
    flUnica,
    datas: flUnica ? ddmm(dhInicial) : joinPresent(' - ', ddmm(dhInicial), ddmm(dhFinal)),
    hora: hhmm(dhInicial) + brasiliaTimeNote(dhInicial),
  };
}

/**
 * A short hint about the event from the server, such as "Último dia". Undefined if the hint only repeats the type of
 * the event, which the row shows anyway.
 */
export const alertaDoEvento = ({
  dsPlanoDeEstudoTipoAlerta: alerta,
  dsPlanoDeEstudoTipoEvento: tipo,
}: NotificacaoPlanoEstudo) => (alerta && alerta !== tipo ? alerta : undefined);

/**
 * Tells whether the row offers to request a substitute exam, which is done in the browser. Postgraduate and
 * vocational students have no substitute exams.
 */
export const flPedeProvaSubstitutiva = ({dsPlanoDeEstudoSubTipoEvento}: NotificacaoPlanoEstudo) =>
  !isPos() && !isProfissionalizante() && /provas? substitutivas?/i.test(dsPlanoDeEstudoSubTipoEvento ?? '');
