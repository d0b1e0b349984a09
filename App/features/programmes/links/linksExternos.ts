/*
 * Holds the fixed list of external links and picks those a student may see. Most need no
 * permission; linksExternosDe tests the permissions just for the entries that name one, and
 * LinksExternosListPresencialScreen shows the result in the same order.
 */
import type {Permissao, Permissoes} from '@/core/auth/permissoes';
import {EnvironmentConfig} from '@/core/settings/EnvironmentConfig';

/**
 * Taken from the settings once, when the module loads, as are the addresses built from them below.
 */
const {baseSiteURL, urlRevistasIeee, ...enderecos} = EnvironmentConfig;

/**
 * Shared by the programme and its manual, so both links appear or disappear together.
 */
const MSDNAA = 'MENU_LATERAL_ALUNO_ACESSO_EXTERNO_MSDNAA';

/**
 * An entry without permissao is shown to everyone, so a link that must be restricted has to name
 * its permission here.
 */
const LINKS: {descricao: string; valor: string; permissao?: Permissao}[] = [
  {
    descricao: 'Laboratório de Informática',
    valor: `${baseSiteURL}/presencial/formulario/laboratorios-de-informatica/`,
  },
  {
    descricao: 'Oportunidade de Estágio',
    valor: `${baseSiteURL}/presencial/formulario/estagios-encontre-sua-vaga/`,
  },
  {descricao: 'Uptodate', valor: enderecos.urlUptodate},
  {descricao: 'Revistas dos Tribunais', valor: enderecos.urlRevistaDosTribunais},
  {descricao: 'Bloco 11 - Administrativo', valor: `${baseSiteURL}/biblioteca/bloco-11-administrativo/`},
  {descricao: 'Achados e Perdidos', valor: `${baseSiteURL}/presencial/formulario/entre-em-contato/`},
  {descricao: 'Guia Acadêmico', valor: `${baseSiteURL}/downloads/`},
  {descricao: 'Pesquisa de Artigos/E-books', valor: enderecos.urlPesquisaArtigos},
  {descricao: 'Programa MSDNAA', valor: enderecos.urlLojaMsdnaa, permissao: MSDNAA},
  {descricao: 'Manual Programa MSDNAA', valor: enderecos.urlManualMsdnaa, permissao: MSDNAA},
  {descricao: 'IEEE - Control Systems', valor: `${urlRevistasIeee}?punumber=5488303`},
  {descricao: 'IEEE - Robotics & Automation', valor: `${urlRevistasIeee}?punumber=100`},
  {descricao: 'IEEE - Sensors Journal', valor: `${urlRevistasIeee}?punumber=7361`},
];

/**
 * The first test lets entries without a permission pass; for the others a missing permission
 * counts as refused.
 */
export const linksExternosDe = (permissoes: Permissoes) =>
  LINKS.filter(({permissao}) => !permissao || permissoes[permissao]);
