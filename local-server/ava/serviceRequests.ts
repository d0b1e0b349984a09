/*
 * Lists a student's service requests and takes one rating for each closed one. The rating is
 * stored in the request itself, so the next list already contains it.
 */
import type {AvaliacaoServico, ServicoAndamento} from '../../App/api/ava/servicosTypes.ts';
import {answer, type Answers} from '../call.ts';
import {state} from '../state.ts';

/**
 * The records vary in what they lack: some have no `solicitacao`, some share the `idProtocolo` 0,
 * and the state may be null or empty.
 */
export const servicosEmAndamento = state<ServicoAndamento[]>('servicosEmAndamento', () => [
  {
    idProtocolo: 88101,
    numProtocolo: '2026088101',
    solicitacao: 'SOL-4401',
    sitProtocolo: 'EM ANDAMENTO',
    descricao: 'Segunda chamada de prova',
    sistema: 'SEC',
  },
  {
    idProtocolo: 88102,
    numProtocolo: '2026088102',
    sitProtocolo: 'EM ANDAMENTO',
    descricao: '',
    sistema: 'SEC',
  },
  {idProtocolo: 0, solicitacao: 'Presencial', sitProtocolo: 'EM ANDAMENTO', descricao: 'Atendimento no polo'},
  {
    idProtocolo: 87001,
    numProtocolo: '2026087001',
    solicitacao: 'SOL-4207',
    sitProtocolo: 'ENCERRADO',
    descricao: 'Histórico escolar parcial',
    sistema: 'SEC',
  },
  {
    idProtocolo: 87002,
    numProtocolo: '2026087002',
    sitProtocolo: 'ENCERRADO',
    descricao: 'Revisão de nota',
    satisfacao: {vlPerg1: 5},
    sistema: 'SEC',
  },
  {
    idProtocolo: 0,
    servico: 'SYDLE_SEED',
    solicitacao: 'NVL-310',
    sitProtocolo: 'ENCERRADO',
    descricao: 'Diploma digital',
    sistema: 'SYDLE',
  },
  {idProtocolo: 0, solicitacao: 'Balcão', sitProtocolo: 'ENCERRADO', descricao: 'Entrega de documentos'},
  {
    idProtocolo: 86001,
    numProtocolo: '2026086001',
    sitProtocolo: null,
    descricao: 'Carteirinha física',
    sistema: 'SEC',
  },
  {idProtocolo: 0, solicitacao: 'Ouvidoria', sitProtocolo: '', descricao: 'Elogio'},
  {idProtocolo: 85001, numProtocolo: '2026085001', sitProtocolo: 'CANCELADO', descricao: 'Transferência'},
]);

export default {
  getServicos: ({of}) => of(servicosEmAndamento),
  avaliarServico: ({of, body}) => {
    const avaliacao = body<AvaliacaoServico>();
    // A request is known by its `solicitacao`, and by `idProtocolo` only where that is missing:
    // 87001 is rated as 'SOL-4207', 87002 as the number 87002. The comparison is strict, so
    // '87002' as text finds nothing.
    const servico = of(servicosEmAndamento).find(
      ({solicitacao, idProtocolo}) => (solicitacao ?? idProtocolo) === avaliacao.ID_SOLICITACAO,
    );
    // An unknown request, one rated before such as 87002, and one that isn't closed are all
    // refused alike.
    if (!servico || servico.satisfacao || servico.sitProtocolo !== 'ENCERRADO') return answer(400);
    servico.satisfacao = avaliacao;
  },
} satisfies Answers<'AvaApi'>;
