/*
 * Holds the catalogue of libraries and the rules for opening them. bibliotecasDe makes the
 * catalogue for one student and keeps what the permissions allow. When one is opened, the state
 * hook uses its dsLink or asks the server for a link, sends the address through enderecoNoLog
 * before logging it, and looks for a readable reason with detalheDaFalha if no link came.
 */
import type {Permissao, Permissoes} from '@/core/auth/permissoes';
import {isRecord, recordsOf} from '@/core/basics/recordsOf';
import {path, raw} from '@/core/http/path';
import {EnvironmentConfig} from '@/core/settings/EnvironmentConfig';
import {isText} from '@/core/texts/values';

/**
 * The key has two tasks: it is the permission that shows the library, and it identifies the row in
 * the list and among the busy items. It must therefore be unique in the catalogue.
 */
export interface Biblioteca {
  key: Permissao;
  dsLabel: string;
  /** Missing if the server gives each student a link of their own. */
  dsLink?: string;
  /** Whoever knows the address gets in with it, so the usage log gets only its site. */
  flReservada?: boolean;
}

/**
 * Read once when the module loads, so a later change of these settings has no effect here.
 */
const {baseSiteURL, baseSistemasEadURL, ...enderecos} = EnvironmentConfig;

/**
 * The order here is the order on the screen. It is a function because one link contains the user
 * code.
 */
const catalogo = (cdUsuario: string): Biblioteca[] => [
  {
    key: 'MENU_LATERAL_ALUNO_BIBLIOTECA_DIGITAL_DROVENALIA',
    dsLabel: 'Biblioteca Digital Drovenalia',
    dsLink: `${baseSiteURL}/biblioteca/`,
  },
  {
    key: 'MENU_LATERAL_ALUNO_BIBLIOTECAS_ATLAS_MICROSCOPIA_DIGITAL',
    dsLabel: 'Microscopia Digital - Atlas',
    dsLink: enderecos.urlAtlasMicroscopia,
  },
  {
    key: 'MENU_LATERAL_ALUNO_BIBLIOTECAS_VIRTUAL_PEARSON',
    dsLabel: 'Virtual Pearson',
    dsLink: enderecos.urlBibliotecaPearson,
    flReservada: true,
  },
  {
    key: 'MENU_LATERAL_ALUNO_BIBLIOTECAS_BIBLIOTECA_DIGITAL',
    dsLabel: 'Biblioteca Digital',
    dsLink: enderecos.urlFormularioBibliotecaDigital,
  },
  {
    key: 'MENU_LATERAL_ALUNO_BIBLIOTECAS_BIBLIOTECA_DROVENALIA',
    dsLabel: 'Biblioteca Drovenalia',
    dsLink: path`${raw(baseSistemasEadURL)}/lyceump/aonline/solicitacao/index.php?username=${cdUsuario}`.text,
  },
  {
    key: 'MENU_LATERAL_ALUNO_BIBLIOTECAS_BIBLIOTECA_JAYPEE',
    dsLabel: 'Biblioteca Jaypee',
    dsLink: enderecos.urlBibliotecaJaypee,
  },
  {
    key: 'MENU_LATERAL_ALUNO_BIBLIOTECAS_MINHA_BIBLIOTECA',
    dsLabel: 'Minha Biblioteca',
    flReservada: true,
  },
];

/**
 * A permission that is missing counts like false.
 */
export const bibliotecasDe = (permissoes: Permissoes, cdUsuario = ''): Biblioteca[] =>
  catalogo(cdUsuario).filter(({key}) => permissoes[key]);

const SITE = /^(\w+:\/\/)(?:[^/?#]*@)?([^/?#]*)/;

export function enderecoNoLog({flReservada}: Biblioteca, endereco: string): string {
  if (!flReservada) return endereco;
  // An address that does not match leaves both parts empty, so a reserved one is never logged
  // whole.
  const [, esquema = '', site = ''] = SITE.exec(endereco) ?? [];
  return esquema + site;
}

/**
 * Takes an unknown body because a failed answer may hold anything, such as a page of HTML. Only
 * the first error counts, and its pretty text is used only if the error also has a message.
 */
export function detalheDaFalha(body: unknown): string | undefined {
  if (!isRecord(body)) return undefined;
  const [erro] = recordsOf((body as {errors?: {message?: string; pretty?: unknown}[]}).errors);
  return erro?.message && isText(erro.pretty) ? erro.pretty : undefined;
}
