import type {
  AproveitamentoDoCandidato,
  ComprovanteDoCandidato,
  Linhas,
  VestibularDoCandidato,
} from '../../../api/candidato/candidatoCentralTypes';
import {isNotNullOrEmpty} from '../../../core/texts/values';
import type {SituacaoLida} from './SituacaoLida';

// What each answer tells about an application. Nothing new is an empty record: it leaves all as it was.

type Resposta<Linha> = Linhas<Linha> | undefined;

/** Flags come as "1" and "0", as numbers too. */
const isLigada = (flag: unknown): boolean => Number(flag) === 1;

export function lerVestibular(
  resposta: Resposta<VestibularDoCandidato>,
  isSegurancaPublica: boolean,
): SituacaoLida {
  const {flAprovado, flVestibular} = resposta?.['0'] ?? {};
  if (!isNotNullOrEmpty(flAprovado)) return {};
  // Only a plain "0" waives the exam.
  const flNecessario = isSegurancaPublica || !isNotNullOrEmpty(flVestibular) || isLigada(flVestibular);
  const flVestibularPendente = flNecessario && !isLigada(flAprovado);
  return {
    flVestibularPendente,
    flVestibularDispensado: !flVestibularPendente && !isLigada(flVestibular),
    flVestibular: `${flVestibular ?? ''}`,
  };
}

export function lerAproveitamento(resposta: Resposta<AproveitamentoDoCandidato>): SituacaoLida {
  const pedido = resposta?.['0'];
  if (!pedido) return {};
  const flAproveitamentoEmAnalise = pedido.situacao === 'ABERTO';
  return {
    flAproveitamentoEmAnalise,
    flAproveitamentoIndeferido: pedido.situacao === 'INDEFERIDO',
    flAproveitamentoDeferido: pedido.situacao === 'DEFERIDO',
    flPedindoAproveitamento: false,
    dadosAproveitamento: pedido,
    flAguardandoAproveitamento: flAproveitamentoEmAnalise,
    // Nothing more is asked for once it is decided.
    ...(!flAproveitamentoEmAnalise && {flAproveitamento: false}),
  };
}

export function lerSelfie(resposta: Resposta<ComprovanteDoCandidato>): SituacaoLida {
  const selfie = resposta?.['0'];
  if (!selfie) return {};
  return {
    flSelfieAguardandoAnalise: selfie.stAnalise === 'AGUARDANDO ANALISE',
    flSelfieIndeferido: selfie.stAnalise === 'INDEFERIDO',
    flSelfieDeferido: selfie.stAnalise === 'DEFERIDO',
  };
}

/** No record means that the proof of employment is still to be sent. */
export function lerComprovanteVinculo(resposta: Resposta<ComprovanteDoCandidato>): SituacaoLida {
  const stAnalise = Number(resposta?.numRows) === 0 ? undefined : resposta?.['0']?.stAnalise;
  const flComprovanteVinculoEmAnalise = stAnalise === 'AGUARDANDO ANALISE';
  const flComprovanteVinculoDeferido = stAnalise === 'DEFERIDO';
  return {
    flComprovanteVinculoEmAnalise,
    flComprovanteVinculoDeferido,
    flComprovanteVinculoIndeferido: stAnalise === 'INDEFERIDO',
    flAguardandoComprovanteVinculo: !flComprovanteVinculoEmAnalise && !flComprovanteVinculoDeferido,
  };
}

export const lerMensalidade = (resposta: Resposta<object>): SituacaoLida => ({
  flPrimeiraMensalidadePaga: Number(resposta?.numRows ?? (resposta?.['0'] ? 1 : 0)) >= 1,
});
