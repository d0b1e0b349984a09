/** The session record that a sign-in creates in the usage log. */
export interface LogAcessoSessao {
  cdUsuario: string | null;
  idFormaAcesso: {dsFormaAcesso: string} | null;
  dsDispositivoAcesso: string | null;
  dsBrowser: null;
  vlLatitude: number | null;
  vlLongitude: number | null;
  token: string | null;
  dsTipoConteudo: null;
}

/** The session record as the usage log has stored it. Later events refer to its `id`. */
export type CreatedSession = Partial<LogAcessoSessao> & {id?: number};

/**
 * The session record as the phone stores it under the key "sessao". The token is left out, because this key isn't
 * emptied at a sign-out.
 */
export const sessionText = (row: CreatedSession) => JSON.stringify({...row, token: undefined});

export function sessaoBuilder() {
  const row: LogAcessoSessao = {
    cdUsuario: null,
    idFormaAcesso: null,
    dsDispositivoAcesso: null,
    dsBrowser: null,
    vlLatitude: null,
    vlLongitude: null,
    token: null,
    dsTipoConteudo: null,
  };
  const builder = {
    usuario: (cdUsuario: string | null) => set({cdUsuario}),
    formaAcesso: (dsFormaAcesso: string) => set({idFormaAcesso: {dsFormaAcesso}}),
    dispositivoAcesso: (dsDispositivoAcesso: string) => set({dsDispositivoAcesso}),
    latitude: (vlLatitude: number | null) => set({vlLatitude}),
    longitude: (vlLongitude: number | null) => set({vlLongitude}),
    token: (token: string | null) => set({token}),
    build: (): LogAcessoSessao => ({...row}),
  };
  function set(fields: Partial<LogAcessoSessao>) {
    Object.assign(row, fields);
    return builder;
  }
  return builder;
}
