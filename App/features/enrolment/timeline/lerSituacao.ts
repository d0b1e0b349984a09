/*
 * Turns the server's answers about an applicant into the flags from which the timeline is built.
 * Each reader takes one kind of answer, looks at the row under "0" and returns a partial state to
 * be laid over what is already known. Flags that a reader leaves out therefore keep their earlier
 * value, while those set to false overwrite it.
 */
import type {
  AproveitamentoDoCandidato,
  ComprovanteDoCandidato,
  Linhas,
  VestibularDoCandidato,
} from '@/api/candidato/candidatoCentralTypes';
import {isNotNullOrEmpty} from '@/core/texts/values';
import type {SituacaoLida} from './SituacaoLida';

// An empty object means that the answer says nothing new, so the known state stays.

type Resposta<Linha> = Linhas<Linha> | undefined;

/** The server sends "1" and "0", sometimes as numbers. */
const isLigada = (flag: unknown): boolean => Number(flag) === 1;

export function lerVestibular(
  resposta: Resposta<VestibularDoCandidato>,
  isSegurancaPublica: boolean,
): SituacaoLida {
  const {flAprovado, flVestibular} = resposta?.['0'] ?? {};
  if (!isNotNullOrEmpty(flAprovado)) return {};
  // An empty flVestibular counts as required. With "0" and "0" the exam is waived for most
  // courses, but still pending for public security.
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

/** Without a record the applicant still has to send the proof. */
export function lerComprovanteVinculo(resposta: Resposta<ComprovanteDoCandidato>): SituacaoLida {
  // With numRows missing, Number gives NaN, so the row itself decides. No answer at all ends up as
  // a proof still to be sent, not as an empty object.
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

/**
 * numRows decides if present, otherwise the row does. Without either the fee counts as unpaid,
 * which overwrites an earlier true.
 */
export const lerMensalidade = (resposta: Resposta<object>): SituacaoLida => ({
  flPrimeiraMensalidadePaga: Number(resposta?.numRows ?? (resposta?.['0'] ? 1 : 0)) >= 1,
});
