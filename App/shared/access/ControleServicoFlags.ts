/**
 * Gives the service switches readable keys. The values are compared with nmServico in the server's
 * list, letter for letter and with case, so they must not be reworded. Because of `as const`, each
 * value keeps its literal type.
 */
export const ControleServicoFlags = {
  acordoOnline: 'ACORDO_ONLINE_FLAG_APP',
  flagNovaRenegociacao: 'FLAG_NOVA_RENEGOCIACAO',
  moduloFinanceiroEmManutencao: 'FINANCEIRO_MODULO_EM_MANUTENCAO',
  boletoFinanceiroEmManutencao: 'FINANCEIRO_LINHA_DIGITAVEL_EM_MANUTENCAO',
  financeiroBuscarAntigoLyceum: 'FINANCEIRO_BUSCA_ANTIGO_LYCEUM',
  financeiroNuPay: 'FINANCEIRO_NUPAY',
  /** While this switch is on, Adyen is off. */
  financeiroAdyen: 'DESATIVAR_ADYEN',
  financeiroCentralPgtos: 'FINANCEIRO_CENTRAL_PGTOS',
  ativarAtividadeExtensao: 'COLACAO_ATIVIDADE_EXTENSAO',
  financeiroPixAutomatico: 'PIX_AUTOMATICO',
  financeiroCartaoRecorrente: 'CARTAO_RECORRENTE',
  renegociacaoPagamentoDoisCartoes: 'PGTO_DOIS_CARTOES',
  financeiroEdContinuadaAdiantarPgto: 'ED_CONTINUADA_ADIANTAR_PGTO',
} as const;
