import {keyValue} from '../platform/storage/keyValue';
import {parseStored} from '../session/parseStored';
import {session} from '../session/session';
import type {UserDetail} from '../session/types';
import {joinCodigoCurso} from '../texts/cursos';
import {sessionId} from './sessionId';

export interface LogAcessoEvento {
  idSessao: {id: number};
  idTipoEvento: {dsTipoEvento: string} | null;
  idTipoConteudo: {dsTipoConteudo: string} | null;
  cdUsuario: string | null;
  cdCurso: string;
  cdShortname: string | null;
  cdConteudo: string | number | null;
  cdTela: string | null;
  cdItemTela: string | null;
  /** 0 after some failed saves, otherwise 1, even for events of the type "ERRO". */
  vlStatus: number | null;
  dsRetorno?: string;
}

function builderOf(evento: LogAcessoEvento) {
  const builder = {
    tipoEvento: (dsTipoEvento: string) => set({idTipoEvento: {dsTipoEvento}}),
    tipoConteudo: (dsTipoConteudo: string) => set({idTipoConteudo: {dsTipoConteudo}}),
    shortname: (cdShortname: string | null | undefined) => set({cdShortname: cdShortname ?? null}),
    conteudo: (cdConteudo: string | number | null | undefined) => set({cdConteudo: cdConteudo ?? null}),
    tela: (cdTela: string) => set({cdTela}),
    itemTela: (cdItemTela: string) => set({cdItemTela}),
    status: (vlStatus: number) => set({vlStatus}),
    retorno: (dsRetorno: string | undefined) => set({dsRetorno}),
    usuario: (cdUsuario: string | null) => set({cdUsuario}),
    build: (): LogAcessoEvento => ({...evento}),
  };
  function set(fields: Partial<LogAcessoEvento>) {
    Object.assign(evento, fields);
    return builder;
  }
  return builder;
}

export type EventBuilder = ReturnType<typeof builderOf>;

export async function eventoBuilder(): Promise<EventBuilder | undefined> {
  try {
    const [[[, idSessao], [, userDetail], [, token]], {username}] = await Promise.all([
      keyValue.multiGet(['idSessao', 'userDetail', 'token']),
      session.credentials(),
    ]);
    const id = (await sessionId.of(token)) ?? parseInt(idSessao ?? '', 10);
    return builderOf({
      idSessao: {id: Number.isNaN(id) ? 1 : id},
      idTipoEvento: null,
      idTipoConteudo: null,
      cdUsuario: username || null,
      cdCurso: joinCodigoCurso(parseStored<UserDetail>(userDetail)?.cursoList, ','),
      cdShortname: null,
      cdConteudo: null,
      cdTela: null,
      cdItemTela: null,
      vlStatus: null,
    });
  } catch {
    return undefined;
  }
}
