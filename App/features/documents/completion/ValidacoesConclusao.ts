/** What the student may open of the papers that a graduate gets. */
export interface ValidacoesConclusao {
  showButtonHistorico: boolean;
  showBtnDeclaracao: boolean;
  /** True: transcript and declaration are available, whatever the name says. */
  disabledButtonCertificadoConclusaoHistorico: boolean;
}
