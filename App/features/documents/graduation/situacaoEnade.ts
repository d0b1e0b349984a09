/*
 * Turns the first ENADE record into a text and a colour. A date of today or later decides first,
 * and only then do exemption and attendance count.
 */
import type {StatusProvaEnade} from '@/api/main/lyceum/conclusaoTypes';
import {wallClock} from '@/core/dates/saoPaulo';
import {Colors} from '@/theme/Colors';

export interface SituacaoEnade {
  enade: StatusProvaEnade;
  statusAluno: string;
  cor: string;
}

/**
 * One object shared by all calls without a usable record, so callers mustn't change it.
 */
const semSituacao: SituacaoEnade = {enade: {}, statusAluno: '', cor: Colors.amber};

/** On the day itself the exam may still be going on, so no student counts as absent yet. */
const isProvaPorVir = ({data}: StatusProvaEnade, agora: number) => {
  const dia = wallClock(data);
  // Without a valid date this is false, and the attendance decides.
  return dia.isValid() && !wallClock(agora).isAfter(dia, 'day');
};

export function situacaoEnade([enade]: readonly StatusProvaEnade[], agora: number): SituacaoEnade {
  if (!enade) return semSituacao;
  const situacao = (statusAluno: string, cor: string) => ({enade, statusAluno, cor});
  if (isProvaPorVir(enade, agora)) return situacao('Não realizou a prova', Colors.amber);

  const {dispensado, compareceu} = enade;
  if (dispensado === 'S' || (dispensado === 'N' && compareceu === 'S'))
    return situacao('Item completo', Colors.turquoise);
  // A value such as null tells nothing, so the record is dropped along with its date.
  if (dispensado !== 'N') return semSituacao;
  return compareceu === 'N'
    ? situacao('Item incompleto favor regularizar', Colors.radicalRed)
    : situacao('Entrar em contato com o Polo', Colors.amber);
}
