import type {AvaliacaoPsicometrica} from '../../../App/api/main/avaliacaoTypes.ts';
import type {Answers} from '../../call.ts';
import {state} from '../../state.ts';

const semNotas = (): AvaliacaoPsicometrica => ({mediasLatencias: [], grafico: [], disciplinasLatencias: []});

/** Measured in the subjects that an account has completed. */
export const competenciasAprendizagem = state<AvaliacaoPsicometrica>('competenciasAprendizagem', semNotas);
/** Measured in the mock exams that it has taken. */
export const competenciasProfissionais = state<AvaliacaoPsicometrica>('competenciasProfissionais', semNotas);

export default {
  getPsicometrico: ({of}) => of(competenciasAprendizagem),
  getProfissiograficas: ({of}) => of(competenciasProfissionais),
} satisfies Answers<'MainApi'>;
