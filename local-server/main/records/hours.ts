/*
 * Answers the lists of complementary activities and of certificates straight from state, with no
 * filter or change on the way.
 */
import type {
  AtividadeComplementar,
  CertificadoPsicometrico,
} from '../../../App/api/main/lyceum/notasTypes.ts';
import type {Answers} from '../../call.ts';
import {state} from '../../state.ts';

const horasProtocoladas = state<AtividadeComplementar[]>('horasProtocoladas', () => [
  {
    descricao: 'Semana da Engenharia',
    data_inicio: '10/03/2026',
    data_final: '14/03/2026',
    ch: 12,
    obs: 'Presença confirmada',
  },
  {descricao: 'Monitoria de Cálculo', data_inicio: '01/02/2026', data_final: '30/06/2026', ch: 40, obs: ''},
]);

/**
 * The dates come in three forms: a plain day, a time with an offset and day/month/year. 23:30 at
 * -03:00 is already 02:30 on 2 March in UTC, so the day shown depends on the time zone used.
 */
const certificadosPsicometrico = state<CertificadoPsicometrico[]>('certificadosPsicometrico', () => [
  {idCertificado: '7', dsDescricao: 'Semana acadêmica', dtInicio: '2026-02-01', dtFim: '2026-02-05'},
  {
    idCertificado: 91,
    dsDescricao: 'Liderança e trabalho em equipe',
    dtInicio: '2026-03-01T23:30:00-03:00',
    dtFim: '20/03/2026',
    dsGrupoSimulado: 'GRUPO 1',
  },
]);

export default {
  getListaAtividadeComplementar: ({of}) => of(horasProtocoladas),
  getCertificadosPiscometrico: ({of}) => of(certificadosPsicometrico),
} satisfies Answers<'MainApi'>;
