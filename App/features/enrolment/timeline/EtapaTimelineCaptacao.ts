import type {AproveitamentoDoCandidato} from '../../../api/candidato/candidatoCentralTypes';
import type {InscricaoCaptacao} from '../../../api/gateway/candidatoTypes';
import type {ToastRef} from '../../../shared/toasts/toast';
import type {PassoFeito} from './ditoAoCandidato';

export type IdEtapa = 'INTRO' | 'VEST' | 'COMP_VINC' | 'APROV' | 'PGTO' | 'ALUNO_MAT';

/** Where an applicant stands, as every step knows it. What no answer has told yet is false. */
export interface SituacaoDaInscricao {
  isSegurancaPublica?: boolean;

  flVestibularPendente?: boolean;
  flVestibularDispensado?: boolean;

  /** The applicant wants to request credit transfer. */
  flAproveitamento?: boolean;
  flAproveitamentoEmAnalise?: boolean;
  flAproveitamentoIndeferido?: boolean;
  flAproveitamentoDeferido?: boolean;
  /** The first fee waits for the credit transfer. */
  flAguardandoAproveitamento?: boolean;

  /** No proof of employment was sent yet, or the one sent was rejected. */
  flAguardandoComprovanteVinculo?: boolean;
  flComprovanteVinculoEmAnalise?: boolean;
  flComprovanteVinculoIndeferido?: boolean;
  flComprovanteVinculoDeferido?: boolean;

  flSelfieAguardandoAnalise?: boolean;
  flSelfieIndeferido?: boolean;
  flSelfieDeferido?: boolean;

  /** Until then nobody knows whether the first fee is free, and nobody may pay it. */
  flCampanhasConsultadas?: boolean;
  flPrimeiraMensalidadeGratuita?: boolean;
  flPrimeiraMensalidadePaga?: boolean;

  flCandidatoVirouAluno?: boolean;
}

/** One step on the way to the enrolment. */
export interface EtapaTimelineCaptacao extends SituacaoDaInscricao {
  id: IdEtapa;
  title: string;
  /** Colour of the line from this step to the next one. */
  lineColor: string;
  /** Of the exam alone: it is behind the applicant, taken or not required. */
  flConcluido?: boolean;
  /** Of the exam alone: "1" or "0", as the university answered. */
  flVestibular?: string;
  /** Of the credit transfer alone. */
  dadosAproveitamento?: AproveitamentoDoCandidato;
}

/** What the body of every step is drawn with. */
export interface PropsDaEtapa {
  rowData: EtapaTimelineCaptacao;
  inscricao: InscricaoCaptacao;
  /** The step's own one. */
  dadosAproveitamento?: AproveitamentoDoCandidato;
  onAlterarAproveitamento: (flAproveitamento: boolean) => void;
  /** Reads the exam again and leaves the steps where they are. */
  onAtualizarDadosVestibular: () => Promise<void>;
  /** Shows what was sent as under analysis, before the university's record tells it. */
  onEnviado: (passo: PassoFeito) => void;
  toastRef: ToastRef;
  /**
   * Shows a card-payment page in the screen's own sheet, which outlives the step. Once it is closed, everything is
   * read again. Resolves when the page shows: another one would take its place under the fingers of who is paying.
   */
  onAbrirPagamentoCartao: (cdHtml: string) => Promise<void>;
}
