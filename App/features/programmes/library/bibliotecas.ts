import type {Permissao, Permissoes} from '@/core/auth/permissoes';
import {isRecord, recordsOf} from '@/core/basics/recordsOf';
import {path, raw} from '@/core/http/path';
import {EnvironmentConfig} from '@/core/settings/EnvironmentConfig';
import {isText} from '@/core/texts/values';

export interface Biblioteca {
  /** The permission that a student needs to see the library. It also identifies the library in the list. */
  key: Permissao;
  dsLabel: string;
  /**
   * The web address of the library. Missing if each student gets a link of their own, which the app then requests
   * from the server.
   */
  dsLink?: string;
  /**
   * Whether anybody who knows the address gets into the library with it. The usage log then records only the site and
   * not the whole address.
   */
  flReservada?: boolean;
}

const {baseSiteURL, baseSistemasEadURL, ...enderecos} = EnvironmentConfig;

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

/** The libraries that the student may use, always in the same order. */
export const bibliotecasDe = (permissoes: Permissoes, cdUsuario = ''): Biblioteca[] =>
  catalogo(cdUsuario).filter(({key}) => permissoes[key]);

const SITE = /^(\w+:\/\/)(?:[^/?#]*@)?([^/?#]*)/;

/**
 * The address as it is written to the usage log. For a library with `flReservada` only the name of the site remains,
 * and nothing if the address contains none.
 */
export function enderecoNoLog({flReservada}: Biblioteca, endereco: string): string {
  if (!flReservada) return endereco;
  const [, esquema = '', site = ''] = SITE.exec(endereco) ?? [];
  return esquema + site;
}

/** The server's explanation for the student why it couldn't give the address. Undefined if it gives none. */
export function detalheDaFalha(body: unknown): string | undefined {
  if (!isRecord(body)) return undefined;
  const [erro] = recordsOf((body as {errors?: {message?: string; pretty?: unknown}[]}).errors);
  return erro?.message && isText(erro.pretty) ? erro.pretty : undefined;
}
