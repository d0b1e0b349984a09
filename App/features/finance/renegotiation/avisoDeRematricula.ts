/**
 * Reminds a student who is about to finish a negotiation that paying may lead to automatic
 * re-enrolment.
 */
export const AVISO_DE_REMATRICULA =
  'Falta muito pouco pra você concluir a sua negociação. É importante lembrar que, ao efetuar o pagamento, você estará apto a dar continuidade aos seus estudos. Portanto, a sua rematrícula para o próximo módulo poderá acontecer de forma automática, caso a sua matrícula esteja ativa.';
