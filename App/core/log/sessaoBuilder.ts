/** The row of the usage log that a sign-in leaves. */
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

/** The row as the usage log has created it; its id is the session id of the events. */
export type SessaoCriada = Partial<LogAcessoSessao> & {id?: number};

/** What the phone keeps of the row under "sessao", a key that outlives the sign-out: all but the token. */
export const textoSessao = (sessao: SessaoCriada) => JSON.stringify({...sessao, token: undefined});

export function sessaoBuilder() {
  const sessao: LogAcessoSessao = {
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
    build: (): LogAcessoSessao => ({...sessao}),
  };
  function set(fields: Partial<LogAcessoSessao>) {
    Object.assign(sessao, fields);
    return builder;
  }
  return builder;
}
