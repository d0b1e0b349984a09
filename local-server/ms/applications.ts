import type {InscricaoCaptacao} from '../../App/api/gateway/candidatoTypes.ts';
import {answer, type Answers} from '../call.ts';
import {sharedState} from '../state.ts';

/** People who have applied and are no students yet, by CPF. */
export const inscricoes = sharedState<Record<string, InscricaoCaptacao[]>>('inscricoes', () => ({
  '01092815945': [
    {
      cdCandidato: '880123',
      cdConcurso: 'VEST2026',
      cdCurso: 'EGRAD_NUT',
      nmCurso: 'Nutrição',
      nomePolo: 'MARINGÁ - PR',
      cdPolo: 'MGA',
      cdCpf: '01092815945',
      cpf: '01092815945',
      nmCandidato: 'OTÁVIO PEREIRA SANTANA',
      dsEmail: 'otavio.santana@exemplo.example',
      dtInscricao: '2026-01-12',
      tpIngresso: 'VESTIBULAR',
      tipoIngresso: 'Vestibular',
      cdToken: 'tok-880123',
    },
  ],
}));

export default {
  postListaConcursoLyceum: ({shared, body}) => {
    const {cdCpf} = body<{cdCpf: string}>();
    return shared(inscricoes)[cdCpf.replace(/\D/g, '')] ?? answer(404, {message: 'Nenhuma inscrição'});
  },
} satisfies Answers<'GatewayApi'>;
