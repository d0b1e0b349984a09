/**
 * Texts about failed transfers; `avisosDe` compares messages with the first.
 */
export const FALHA_TRANSFERENCIA = 'Não foi possível transferir o arquivo';

export const SEM_PERMISSAO_ARMAZENAMENTO =
  'Não foi possível acessar ou transferir arquivos. É necessário que o Norvel tenha permissões de armazenamento.';
