/**
 * Failure texts; `downloadNotices` compares messages with the first one.
 */
export const TRANSFER_FAILED = 'Não foi possível transferir o arquivo';

export const NO_STORAGE_PERMISSION =
  'Não foi possível acessar ou transferir arquivos. É necessário que o Norvel tenha permissões de armazenamento.';
