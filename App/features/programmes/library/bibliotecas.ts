import type {Permissao, Permissoes} from '../../../core/auth/permissoes';
import {path, raw} from '../../../core/http/path';
import {isRegistro, registros} from '../../../core/http/registros';
import {EnvironmentConfig} from '../../../core/settings/EnvironmentConfig';
import {isTexto} from '../../../core/texts/values';

export interface Biblioteca {
  /** The permission that shows it. */
  key: Permissao;
  dsLabel: string;
  /** Missing where each student has an address of his own, which the server knows. */
  dsLink?: string;
  /** The address opens more than the library's front door: the usage log learns only where it leads. */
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

/** An address as the usage log may learn it: nothing of a reserved one that names no site. */
export function enderecoNoLog({flReservada}: Biblioteca, endereco: string): string {
  if (!flReservada) return endereco;
  const [, esquema = '', site = ''] = SITE.exec(endereco) ?? [];
  return esquema + site;
}

/** What the server says to the student about an address that it couldn't give. */
export function detalheDaFalha(body: unknown): string | undefined {
  if (!isRegistro(body)) return undefined;
  const [erro] = registros((body as {errors?: {message?: string; pretty?: unknown}[]}).errors);
  return erro?.message && isTexto(erro.pretty) ? erro.pretty : undefined;
}
