/*
 * Finds out from the university's records whether an upload arrived when its own answer can't
 * tell. Each kind of upload ties together a flag, a request and a reader; `procurarEnvio` checks
 * the flag in the data on screen first, then in freshly loaded data.
 */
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
  // A missing flag counts as not under analysis.
  isEmAnalise: (situacao: SituacaoDaInscricao) => Boolean(situacao[flEmAnalise]),
  buscar: (candidato: Codigo, concurso: Codigo) =>
    ifLoaded(
      settle(() => pedir(candidato, concurso)),
      ler,
    ),
});

/**
 * These are functions so that the API is asked for at each lookup, not when the module loads. Its
 * methods are passed on detached, so they must work without `this`.
 */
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

export type TipoDeEnvio = keyof typeof registros;

/** Undefined if the university's record can't be read. */
export async function procurarEnvio(
  tipo: TipoDeEnvio,
  {inscricao, rowData}: Pick<PropsDaEtapa, 'inscricao' | 'rowData'>,
): Promise<boolean | undefined> {
  const {isEmAnalise, buscar} = registros[tipo]();
  // Documents that were already under analysis would look like this upload.
  if (isEmAnalise(rowData)) return false;
  // If nothing could be read, the result stays undefined, which differs from false, "read but not
  // found".
  const situacao = await buscar(inscricao.cdCandidato, inscricao.cdConcurso ?? '');
  return situacao && isEmAnalise(situacao);
}
