import {umaDeCadaVez} from './umaDeCadaVez';

/** Where a signature leads; nothing when it has failed. */
export type Fim = 'DocumentosAssinaturaAguardandoScreen' | 'AssinaturaConcluidaScreen' | undefined;

/** The student's signature, with all that follows it. */
export const assinaturaEmCurso = umaDeCadaVez<Fim>();
