import type {NotificacaoPlanoEstudo} from '../../../api/main/ensino/calendario';
import {dateUtil} from '../../../core/dates/dateUtil';
import {horarioDeBrasilia} from '../../../core/dates/horarioDeBrasilia';
import {instantOf} from '../../../core/dates/saoPaulo';
import {isPos, isProfissionalizante} from '../../../core/profile/currentProfile';
import {juntar} from '../../../core/texts/juntar';
import {Colors} from '../../../theme/Colors';

const INFO = {cor: Colors.cello, icone: 'help'};

const ESPECIES = new Map([
  ['info', INFO],
  ['success', {cor: Colors.green, icone: 'event-available'}],
  ['warning', {cor: Colors.amber, icone: 'warning'}],
  ['danger', {cor: Colors.redRibbon, icone: 'flash-on'}],
]);

export const especieDoEvento = ({tpCor}: NotificacaoPlanoEstudo) => ESPECIES.get(tpCor ?? '') ?? INFO;

/** One day where the event ends as it begins, otherwise the first and the last one. */
export function datasDoEvento({dhInicial, dhFinal}: NotificacaoPlanoEstudo) {
  const {ddmm, hhmm} = dateUtil();
  const flUnica = instantOf(dhInicial) === instantOf(dhFinal);
  return {
    flUnica,
    datas: flUnica ? ddmm(dhInicial) : juntar(' - ', ddmm(dhInicial), ddmm(dhFinal)),
    hora: hhmm(dhInicial) + horarioDeBrasilia(dhInicial),
  };
}

/** What the alert says beyond the event's type. */
export const alertaDoEvento = ({
  dsPlanoDeEstudoTipoAlerta: alerta,
  dsPlanoDeEstudoTipoEvento: tipo,
}: NotificacaoPlanoEstudo) => (alerta && alerta !== tipo ? alerta : undefined);

/** Substitute exams are asked for in the browser; these two profiles have none. */
export const flPedeProvaSubstitutiva = ({dsPlanoDeEstudoSubTipoEvento}: NotificacaoPlanoEstudo) =>
  !isPos() && !isProfissionalizante() && /provas? substitutivas?/i.test(dsPlanoDeEstudoSubTipoEvento ?? '');
