import type {AproveitamentoDoCandidato} from '@/api/candidato/candidatoCentralTypes';
import type {InscricaoCaptacao} from '@/api/gateway/candidatoTypes';
import type {ToastRef} from '@/shared/toasts/toast';
import type {PassoFeito} from './ditoAoCandidato';

export type IdEtapa = 'INTRO' | 'VEST' | 'COMP_VINC' | 'APROV' | 'PGTO' | 'ALUNO_MAT';

/**
 * What the server has told about an application for a course. Flags that the server hasn't sent yet are missing and
 * count as false.
 */
export interface SituacaoDaInscricao {
  isSegurancaPublica?: boolean;

  flVestibularPendente?: boolean;
  flVestibularDispensado?: boolean;

  /** Whether the applicant wants to request credit transfer. */
  flAproveitamento?: boolean;
  flAproveitamentoEmAnalise?: boolean;
  flAproveitamentoIndeferido?: boolean;
  flAproveitamentoDeferido?: boolean;
  /** Whether the applicant can't pay the first fee yet, because the credit transfer isn't decided. */
  flAguardandoAproveitamento?: boolean;

  /** Whether the applicant has sent no proof of employment yet, or the university has rejected it. */
  flAguardandoComprovanteVinculo?: boolean;
  flComprovanteVinculoEmAnalise?: boolean;
  flComprovanteVinculoIndeferido?: boolean;
  flComprovanteVinculoDeferido?: boolean;

  flSelfieAguardandoAnalise?: boolean;
  flSelfieIndeferido?: boolean;
  flSelfieDeferido?: boolean;

  /**
   * Whether the campaigns are loaded. Until then it isn't known whether the first fee is free, so the applicant can't
   * pay it.
   */
  flCampanhasConsultadas?: boolean;
  flPrimeiraMensalidadeGratuita?: boolean;
  flPrimeiraMensalidadePaga?: boolean;

  flCandidatoVirouAluno?: boolean;
}

/** One of the steps that lead from an application for a course to the first class, such as the entrance exam. */
export interface EtapaTimelineCaptacao extends SituacaoDaInscricao {
  id: IdEtapa;
  title: string;
  /** Colour of the line from this step to the next one. */
  lineColor: string;
  /** Whether the applicant has taken the exam or doesn't have to. Only the exam's step has this. */
  flConcluido?: boolean;
  /**
   * Whether an exam is required: "1" or "0" as the university sent it, or an empty text if it sent nothing. Only the
   * exam's step has this.
   */
  flVestibular?: string;
  /** The applicant's request for credit transfer. Only the credit-transfer step has this. */
  dadosAproveitamento?: AproveitamentoDoCandidato;
}

export interface PropsDaEtapa {
  rowData: EtapaTimelineCaptacao;
  inscricao: InscricaoCaptacao;
  /** The applicant's request for credit transfer, if the step has it. */
  dadosAproveitamento?: AproveitamentoDoCandidato;
  onAlterarAproveitamento: (flAproveitamento: boolean) => void;
  /** Loads the application's data about the exam again. The steps stay visible meanwhile. */
  onAtualizarDadosVestibular: () => Promise<void>;
  /**
   * Call this when the applicant has sent documents or a photo. The screen then shows them as "under analysis", even
   * before the university's data says so.
   */
  onEnviado: (passo: PassoFeito) => void;
  toastRef: ToastRef;
  /**
   * Opens a page for card payment in a sheet. The sheet belongs to the screen, so it stays open even if a reload
   * unmounts the step. The promise resolves when the sheet has opened. Don't open a second page before that, because
   * it would replace the first one.
   */
  onAbrirPagamentoCartao: (cdHtml: string) => Promise<void>;
}
