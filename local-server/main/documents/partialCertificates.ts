/*
 * Supplies the choices for partial certificates, with the completed and earlier series they can
 * refer to. The answers only read state, and the student's profile decides which kind of
 * certificate is offered.
 */
import type {
  CertificadoParcial,
  CertificadoParcialAnterior,
} from '../../../App/api/main/lyceum/conclusaoTypes.ts';
import type {Answers} from '../../call.ts';
import {state} from '../../state.ts';

const certificadosParciais = state<CertificadoParcial[]>('certificadosParciais', ({conta: {perfil}}) => {
  // The key names the kind: `pos`, `nrCertificacao` or `ano`. This test comes first, so a profile
  // that matches both patterns gets `pos`.
  if (/pos/.test(perfil)) return [{pos: 1}, {pos: 2}];
  return /curso (tec|prof)/.test(perfil) ? [{nrCertificacao: 1}, {nrCertificacao: 2}] : [{ano: 1}, {ano: 2}];
});
const seriesConcluidas = state<{SERIE: number}[]>('seriesConcluidas', () => [{SERIE: 1}, {SERIE: 2}]);
const certificadosAnteriores = state<CertificadoParcialAnterior[]>('certificadosAnteriores', () => [
  {CURRICULUM: '2019.1', SERIE: 1, CURSO: 'EGRAD_LETR'},
  {CURRICULUM: '2019.1', SERIE: 2, CURSO: 'EGRAD_LETR'},
]);
const bolsaFies = state<object>('bolsaFies', () => ({}));

export default {
  getCertificadosParciais: ({of}) => of(certificadosParciais),
  getDadosCertificadoParcial: ({of}) => of(seriesConcluidas),
  getDadosCertificadoParcialAnterior: ({of}) => of(certificadosAnteriores),
  // The code's value does not matter, only its presence; without one the object is empty.
  buscaCurriculoCurso: ({params}) => (params.cdCurso ? {CURRICULUM: '2026.1'} : {}),
  getBolsaFies: ({of}) => of(bolsaFies),
} satisfies Answers<'MainApi'>;
