/**
 * Names the storage keys that belong to a session. The key of the cached files is a constant,
 * shared with the list below.
 */
export const CACHE_ARQUIVO_KEY = 'cacheArquivos';

export const ChavesLimpezaSessao = [
  'idSessao',
  'token',
  'refreshToken',
  'msToken',
  'msRefreshToken',
  'parametros',
  'userDetail',
  'perfis',
  'permissoes',
  'contadorResetPermissao',
  'jwt_token_lormi',
  'jwt_token_lormi_date',
  'decoded_payload',
  'lormi_espe',
  'lormi_curso',
  'lormi_modalidade',
  'lormi_aluno_drovenalia',
  'lormi_novo_norvel',
  CACHE_ARQUIVO_KEY,
] as const;
