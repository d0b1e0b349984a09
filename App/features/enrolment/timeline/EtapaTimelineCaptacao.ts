import type {AproveitamentoDoCandidato} from '@/api/candidato/candidatoCentralTypes';
import type {InscricaoCaptacao} from '@/api/gateway/candidatoTypes';
import type {ToastRef} from '@/shared/toasts/toast';
import type {PassoFeito} from './ditoAoCandidato';

export type IdEtapa = 'INTRO' | 'VEST' | 'COMP_VINC' | 'APROV' | 'PGTO' | 'ALUNO_MAT';

/** A missing flag isn't known, or the server has no record of the step. */
export interface SituacaoDaInscricao {
  isSegurancaPublica?: boolean;

  flVestibularPendente?: boolean;
  flVestibularDispensado?: boolean;

  /** Whether the applicant wants to request credit transfer. */
  flAproveitamento?: boolean;
  flAproveitamentoEmAnalise?: boolean;
  flAproveitamentoIndeferido?: boolean;
  flAproveitamentoDeferido?: boolean;
  /** The first fee can't be paid until the credit transfer is decided. */
  flAguardandoAproveitamento?: boolean;

  /** Also true after a refusal. */
  flAguardandoComprovanteVinculo?: boolean;
  flComprovanteVinculoEmAnalise?: boolean;
  flComprovanteVinculoIndeferido?: boolean;
  flComprovanteVinculoDeferido?: boolean;

  flSelfieAguardandoAnalise?: boolean;
  flSelfieIndeferido?: boolean;
  flSelfieDeferido?: boolean;

  /** Until then it isn't known whether the first fee is free. */
  flCampanhasConsultadas?: boolean;
  flPrimeiraMensalidadeGratuita?: boolean;
  flPrimeiraMensalidadePaga?: boolean;

  flCandidatoVirouAluno?: boolean;
}

export interface EtapaTimelineCaptacao extends SituacaoDaInscricao {
  id: IdEtapa;
  title: string;
  lineColor: string;
  /** Only in the exam's step. Also true if no exam is required. */
  flConcluido?: boolean;
  /** Only in the exam's step: "1" if an exam is required, "0" if not, empty if the server didn't say. */
  flVestibular?: string;
  /** Only in the step of the credit transfer. */
  dadosAproveitamento?: AproveitamentoDoCandidato;
}

export interface PropsDaEtapa {
  rowData: EtapaTimelineCaptacao;
  inscricao: InscricaoCaptacao;
  dadosAproveitamento?: AproveitamentoDoCandidato;
  onAlterarAproveitamento: (flAproveitamento: boolean) => void;
  onAtualizarDadosVestibular: () => Promise<void>;
  /** Shows what was sent as "under analysis", even before the university's data say so. */
  onEnviado: (passo: PassoFeito) => void;
  toastRef: ToastRef;
  /** Wait for the promise before you open a second page, which would replace the first one. */
  onAbrirPagamentoCartao: (cdHtml: string) => Promise<void>;
}
