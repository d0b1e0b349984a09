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

export type CreatedSession = Partial<LogAcessoSessao> & {id?: number};

/** Leaves out the token, because the phone's storage keeps this text after a sign-out. */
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
