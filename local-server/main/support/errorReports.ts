/*
 * Keeps the error reports the app sends, in order of arrival. The handler returns nothing to the
 * app.
 */
import type {ReporteErro} from '../../../App/api/main/ambiente/inicioTypes.ts';
import type {Answers} from '../../call.ts';
import {state} from '../../state.ts';

export const reportesDeErro = state<ReporteErro[]>('reportesDeErro', () => []);

export default {
  postReportarErro: ({of, body}) => void of(reportesDeErro).push(body<ReporteErro>()),
} satisfies Answers<'MainApi'>;
