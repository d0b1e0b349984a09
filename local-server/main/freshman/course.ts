/*
 * Answers with the address of the student's study centre and with the link to a course's
 * introduction. Links are stored either as a path on this server or as a full address, and only
 * paths are completed with the origin.
 */
import type {AmbientacaoCurso} from '../../../App/api/main/ambiente/cursoTypes.ts';
import type {PoloAluno} from '../../../App/api/main/lyceum/cadastroTypes.ts';
import type {Answers} from '../../call.ts';
import {state} from '../../state.ts';

export const polo = state<PoloAluno>('polo', () => ({
  endereco: 'Rua das Araucárias',
  numero: 1200,
  complemento: 'Bloco B',
  bairro: 'Centro',
  cep: '80010150',
  municipio: 'Curitiba',
  uf: 'PR',
  telefone: '4133334444',
}));

const ambientacoes: Record<string, AmbientacaoCurso> = {
  HPOS_MED_CARDIO: {dsLinkAmbientacao: '/site/ambientacao/cardiologia'},
  HPOS_MED_PEDIAT: {dsLinkAmbientacao: 'https://www.youtube.com/watch?v=EXEMPLO_M01'},
};

export default {
  buscarPoloAluno: ({of}) => of(polo),
  // A course without an entry gives undefined, not an error. "/site/ambientacao/cardiologia" gets
  // the origin in front, while a link that starts with "https" stays as it is.
  findAmbientacaoByCdCurso: ({params: {cdCurso}, origin}) => {
    const pagina = ambientacoes[cdCurso];
    if (!pagina) return undefined;
    return {cdCurso, dsLinkAmbientacao: pagina.dsLinkAmbientacao?.replace(/^\//, `${origin}/`)};
  },
} satisfies Answers<'MainApi'>;
