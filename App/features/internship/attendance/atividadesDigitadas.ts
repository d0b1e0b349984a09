import type {FrequenciaEstagio} from '../../../api/gateway/frequenciaTypes';
import {session} from '../../../core/session/session';

/** What the student has typed about each day that is to be ended: a tap beside the sheet closes its form. */
export const atividadesDigitadas = new Map<FrequenciaEstagio['idEstagioFrequenciaAluno'], string>();
session.onRaise(() => atividadesDigitadas.clear());
