/*
 * Stores the evidence that a student submits for an internship and lists it by contract.
 */
import type {EvidenciaEstagio} from '../../../App/api/main/ambiente/estagioTypes.ts';
import {answer, type Answers} from '../../call.ts';
import {state} from '../../state.ts';

export const evidencias = state<EvidenciaEstagio[]>('evidencias', () => []);

export default {
  getEvidencias: ({of, params}) =>
    of(evidencias).filter(({nrContrato}) => String(nrContrato) === params.nrContrato),
  postEvidencia: ({of, world, body}) => {
    const evidencia = body<EvidenciaEstagio>();
    // A contract number and a link are required. dhInsert follows the spread, so the server's time
    // replaces one sent by the app.
    if (!evidencia.nrContrato || !evidencia.dsLink) return answer(400);
    of(evidencias).push({...evidencia, dhInsert: world.now()});
  },
} satisfies Answers<'MainApi'>;
