/*
 * Answers with a student's certificates, starting from two sample records.
 */
import type {CertificadoAtivCompl} from '../../App/api/ava/servicosTypes.ts';
import type {Answers} from '../call.ts';
import {state} from '../state.ts';

/**
 * The dates come in two formats, `01/02/2026` and `2026-04-10`, and only the second record has
 * `horas`.
 */
const certificadosAtivCompl = state<CertificadoAtivCompl[]>('certificadosAtivCompl', () => [
  {idCertificado: 7, descricao: 'Semana acadêmica', data_inicio: '01/02/2026', data_fim: '05/02/2026'},
  {
    idCertificado: 8,
    descricao: 'Oficina de programação',
    data_inicio: '2026-04-10',
    data_fim: '2026-04-11',
    horas: 8,
  },
]);

export default {
  getCertificadosAtvCompl: ({of}) => of(certificadosAtivCompl),
} satisfies Answers<'AvaApi'>;
