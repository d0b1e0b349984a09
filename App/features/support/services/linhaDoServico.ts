/*
 * Decides everything about a service request that the screens show or compare: its identifying
 * code, the filter it belongs to and the contents of its row. All of it is computed from the
 * request alone, apart from the campus flag that the caller passes in. The list picks rows by
 * filtros, and each row then asks linhaDoServico for its contents.
 */
import type {ServicoAndamento} from '@/api/ava/servicosTypes';
import type {Codigo} from '@/api/types';
import {isNotNullOrEmpty} from '@/core/texts/values';
import {Colors} from '@/theme/Colors';

export const ENCERRADO = 'ENCERRADO';

/** Marks requests from the external service portal, which have no document to download. */
const DA_PLATAFORMA = 'SYDLE_SEED';

/**
 * The first entry is the one chosen when the list opens, so the order matters.
 */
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
    // Takes a null, empty or missing status, not every status left over.
    passa: ({sitProtocolo}: ServicoAndamento) => !sitProtocolo,
  },
] as const;

/**
 * An empty solicitacao falls through to idProtocolo: '' with 7 gives 7, and neither gives null.
 */
export const codigoDoServico = ({solicitacao, idProtocolo}: ServicoAndamento): Codigo | null =>
  isNotNullOrEmpty(solicitacao) ? solicitacao! : (idProtocolo ?? null);

export function linhaDoServico(servico: ServicoAndamento, flPresencial: boolean) {
  const {idProtocolo, numProtocolo, solicitacao, sitProtocolo, satisfacao, descricao} = servico;
  const flDaPlataforma = servico.servico === DA_PLATAFORMA;
  // Number turns null into 0 and undefined into NaN; neither is above 0, so both count as no
  // protocol.
  const flProtocolo = Number(idProtocolo) > 0;
  // numProtocolo serves as text only for such requests; others without solicitacao show an empty
  // text.
  const flPedido = flProtocolo || flDaPlataforma;
  const flAvaliavel = flPedido && sitProtocolo === ENCERRADO && !flPresencial;
  return {
    texto: String((isNotNullOrEmpty(solicitacao) ? solicitacao : flPedido && numProtocolo) || ''),
    flLink: flProtocolo && !flDaPlataforma,
    avaliacao: flAvaliavel ? ((satisfacao ?? null) === null ? 'Avaliar' : 'Avaliado') : undefined,
    descricao: descricao || 'Este serviço não possui descrição',
  } as const;
}
