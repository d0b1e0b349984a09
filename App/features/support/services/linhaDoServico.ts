import type {ServicoAndamento} from '@/api/ava/servicosTypes';
import type {Codigo} from '@/api/types';
import {isNotNullOrEmpty} from '@/core/texts/values';
import {Colors} from '@/theme/Colors';

export const ENCERRADO = 'ENCERRADO';

/**
 * Marks a request that was made in the external service portal. For such a request there is no document (`protocolo`)
 * to download.
 */
const DA_PLATAFORMA = 'SYDLE_SEED';

export const filtros = [
  {
    id: 'andamento',
    dsChip: 'Em andamento',
    cor: Colors.persianRed,
    passa: ({sitProtocolo}: ServicoAndamento) => sitProtocolo === 'EM ANDAMENTO',
  },
  {
    id: 'concluidos',
    dsChip: 'Concluidos',
    cor: Colors.emerald,
    passa: ({sitProtocolo}: ServicoAndamento) => sitProtocolo === ENCERRADO,
  },
  {
    id: 'outros',
    dsChip: 'Outros',
    cor: Colors.amber,
    passa: ({sitProtocolo}: ServicoAndamento) => !sitProtocolo,
  },
] as const;

/**
 * The number that identifies a request. If the request has no number of its own, this is the number of its protocol,
 * the university's document about the request.
 */
export const codigoDoServico = ({solicitacao, idProtocolo}: ServicoAndamento): Codigo | null =>
  isNotNullOrEmpty(solicitacao) ? solicitacao! : (idProtocolo ?? null);

/** What a row of the list shows about one of the student's requests. */
export function linhaDoServico(servico: ServicoAndamento, flPresencial: boolean) {
  const {idProtocolo, numProtocolo, solicitacao, sitProtocolo, satisfacao, descricao} = servico;
  const flDaPlataforma = servico.servico === DA_PLATAFORMA;
  const flProtocolo = Number(idProtocolo) > 0;
  const flPedido = flProtocolo || flDaPlataforma;
  const flAvaliavel = flPedido && sitProtocolo === ENCERRADO && !flPresencial;
  return {
    texto: String((isNotNullOrEmpty(solicitacao) ? solicitacao : flPedido && numProtocolo) || ''),
    /** Whether the student can download the protocol, the university's document about the request. */
    flLink: flProtocolo && !flDaPlataforma,
    avaliacao: flAvaliavel ? ((satisfacao ?? null) === null ? 'Avaliar' : 'Avaliado') : undefined,
    descricao: descricao || 'Este serviço não possui descrição',
  } as const;
}
