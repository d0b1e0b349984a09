import {candidatoCentralApi} from '@/api/candidato/CandidatoCentralApi';
import type {Codigo} from '@/api/types';
import {type LoadAnswer, settle} from '@/core/basics/settle';
import {ifLoaded} from '@/core/http/ifLoaded';
import type {PropsDaEtapa, SituacaoDaInscricao} from '../../timeline/EtapaTimelineCaptacao';
import {lerAproveitamento, lerComprovanteVinculo, lerSelfie} from '../../timeline/lerSituacao';

const registro = <T>(
  flEmAnalise: keyof SituacaoDaInscricao,
  pedir: (candidato: Codigo, concurso: Codigo) => Promise<LoadAnswer<T>>,
  ler: (data: T | undefined) => SituacaoDaInscricao,
) => ({
  isEmAnalise: (situacao: SituacaoDaInscricao) => Boolean(situacao[flEmAnalise]),
  buscar: (candidato: Codigo, concurso: Codigo) =>
    ifLoaded(
      settle(() => pedir(candidato, concurso)),
      ler,
    ),
});

const registros = {
  aproveitamento: () =>
    registro('flAproveitamentoEmAnalise', candidatoCentralApi().getDadosAproveitamento, lerAproveitamento),
  comprovante: () =>
    registro(
      'flComprovanteVinculoEmAnalise',
      candidatoCentralApi().getDadosSegurancaPublica,
      lerComprovanteVinculo,
    ),
  selfie: () =>
    registro('flSelfieAguardandoAnalise', candidatoCentralApi().getDadosCampanhaTroteDoBem, lerSelfie),
};

/** What an applicant can send for the university to check. */
export type TipoDeEnvio = keyof typeof registros;

/**
 * Whether the university has received the applicant's upload. If so, the university's record says that the documents
 * are under analysis. Gives undefined if the record can't be read.
 */
export async function procurarEnvio(
  tipo: TipoDeEnvio,
  {inscricao, rowData}: Pick<PropsDaEtapa, 'inscricao' | 'rowData'>,
): Promise<boolean | undefined> {
  const {isEmAnalise, buscar} = registros[tipo]();
  // If other documents were already under analysis before this upload, the record can't show that this upload has
  // arrived. It then counts as not received.
  if (isEmAnalise(rowData)) return false;
  const situacao = await buscar(inscricao.cdCandidato, inscricao.cdConcurso ?? '');
  return situacao && isEmAnalise(situacao);
}
