export interface ValidacoesConclusao {
  showButtonHistorico: boolean;
  showBtnDeclaracao: boolean;
  /** True if transcript and declaration are available, although the name says the opposite. */
  disabledButtonCertificadoConclusaoHistorico: boolean;
}
