/*
 * Chooses the colour and icon with which a step of the timeline is shown, from the flags merged
 * into that step. getCorTitulo looks up the rule by step id, and the rule returns one of the
 * shared looks built by check and alerta. Within a rule the first matching condition wins, so the
 * order of the conditions is part of the logic. isBloqueada reads the lock back from the chosen
 * colour, so another look with amber50 as its cdCor would count as locked too.
 */
import {Colors} from '@/theme/Colors';
import type {EtapaTimelineCaptacao, IdEtapa} from './EtapaTimelineCaptacao';

interface CorDaEtapa {
  cdCor: string;
  icone: {name: 'check-circle-outline' | 'alert-circle-outline'; color: string};
}

const check = (color: string): CorDaEtapa => ({
  cdCor: Colors.white,
  icone: {name: 'check-circle-outline', color},
});
/**
 * The icon takes cdCor as well unless a second colour is given, as for the rejected look.
 */
const alerta = (cdCor: string, color = cdCor): CorDaEtapa => ({
  cdCor,
  icone: {name: 'alert-circle-outline', color},
});

const concluida = check(Colors.malachite);
const semMarca = check(Colors.transparent);
const atual = alerta(Colors.amber);
const bloqueada = alerta(Colors.amber50);
const rejeitada = alerta(Colors.amber, Colors.bloodOrange);
/** The applicant has sent a selfie instead of paying, but hasn't finished an earlier step. */
const garantida = check(Colors.malachite50);

const porEtapa: Record<IdEtapa, (etapa: EtapaTimelineCaptacao) => CorDaEtapa> = {
  INTRO: () => semMarca,

  VEST: etapa => {
    if (etapa.flVestibularPendente) return atual;
    // Without a wish for credit transfer, an exam of which nothing is known looks done. With one,
    // it goes on to the next line and stays unmarked while flVestibular is missing.
    if (etapa.flConcluido || etapa.flVestibularDispensado || !etapa.flAproveitamento) return concluida;
    return Number(etapa.flVestibular) ? atual : semMarca;
  },

  COMP_VINC: etapa => {
    if (etapa.flVestibularPendente) return bloqueada;
    // Must come before the next test, because lerComprovanteVinculo sets
    // flAguardandoComprovanteVinculo for a refused proof too.
    if (etapa.flComprovanteVinculoIndeferido) return rejeitada;
    if (etapa.flAguardandoComprovanteVinculo || etapa.flComprovanteVinculoEmAnalise) return atual;
    return etapa.flComprovanteVinculoDeferido ? concluida : bloqueada;
  },

  APROV: etapa => {
    const {flVestibularPendente, flAguardandoComprovanteVinculo, flComprovanteVinculoEmAnalise} = etapa;
    if (flVestibularPendente || flAguardandoComprovanteVinculo || flComprovanteVinculoEmAnalise)
      return bloqueada;
    if (etapa.flAproveitamentoIndeferido) return rejeitada;
    if (etapa.flAproveitamentoDeferido) return concluida;
    const flEmAndamento = etapa.flAproveitamentoEmAnalise || etapa.flComprovanteVinculoIndeferido;
    // Credit transfer is optional: with no request at all, the step looks done.
    return flEmAndamento || etapa.flAproveitamento ? atual : concluida;
  },

  PGTO: etapa => {
    // Payment outranks the obstacles below, so a paid fee looks done even while an earlier step is
    // open.
    if (etapa.flPrimeiraMensalidadePaga) return concluida;
    const flSelfieEnviada = etapa.flSelfieAguardandoAnalise || etapa.flSelfieDeferido;
    const flImpedida =
      etapa.flAguardandoAproveitamento ||
      etapa.flVestibularPendente ||
      etapa.flAguardandoComprovanteVinculo ||
      etapa.flComprovanteVinculoIndeferido ||
      etapa.flComprovanteVinculoEmAnalise;
    if (flImpedida) return flSelfieEnviada ? garantida : bloqueada;
    if (flSelfieEnviada) return concluida;
    return etapa.flAproveitamento ? bloqueada : atual;
  },

  ALUNO_MAT: etapa => {
    if (etapa.flCandidatoVirouAluno) return concluida;
    const flPaga =
      etapa.flPrimeiraMensalidadePaga || etapa.flSelfieAguardandoAnalise || etapa.flSelfieDeferido;
    return flPaga ? atual : bloqueada;
  },
};

export const getCorTitulo = (etapa: EtapaTimelineCaptacao): CorDaEtapa => porEtapa[etapa.id](etapa);

/** The lock is only a sign and disables nothing. */
export const isBloqueada = (etapa: EtapaTimelineCaptacao): boolean =>
  getCorTitulo(etapa).cdCor === Colors.amber50;
