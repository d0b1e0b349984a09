/*
 * Defines the labs and decides which of them a student sees and can open. cartoesDe picks the
 * cards by permission and sets their state; atlasPermitidos and disciplinasDe prepare the contents
 * of the two lists. It is all free of requests and state, so the caller passes in what is
 * permitted and available.
 */
import type {AtlasLaboratorio, ExperimentoLabVirtual} from '@/api/main/ambiente/cursoTypes';
import type {Permissao} from '@/core/auth/permissoes';
import {EnvironmentConfig} from '@/core/settings/EnvironmentConfig';

export interface CardLaboratorio {
  id: string;
  titulo: string;
  imagem: string;
  /** A card without it opens a list. */
  url?: string;
  /** Every student sees a card without it. */
  permissao?: Permissao;
}

/**
 * This id and ATLAS tie a card to its entry in cartoesDe, so they must match in both places.
 */
export const LAB_VIRTUAL = 'LAB_VIRTUAL';
export const ATLAS = 'ATLAS';

const {baseNorvelStatic, livroDigitalURL, menuLabFarmaciaURL} = EnvironmentConfig;
const imagem = (arquivo: string) => `${baseNorvelStatic}/img/laboratorios/${arquivo}`;

/**
 * The cards appear in this order.
 */
const laboratorios: CardLaboratorio[] = [
  {id: ATLAS, titulo: 'Atlas', imagem: imagem('atlas/atlas_logo_accesss.png')},
  {
    id: LAB_VIRTUAL,
    titulo: 'Laboratórios Virtuais',
    imagem: imagem('atlas/lab_virtual_logo_accesss.png'),
  },
  {
    id: 'PEDAGOGIA',
    titulo: 'Pedagogia',
    imagem: imagem('licenciatura/lab-pedagogia.png'),
    url: `${livroDigitalURL}/game/lab_pedagogia/`,
    permissao: 'PERMISSAO_LABORATORIO_PEDAGOGIA',
  },
  {
    id: 'ZUVUZIDOZ',
    titulo: 'Zuvuzidoz',
    imagem: imagem('biblioteconomia/zuvuzidoz.png'),
    url: `${livroDigitalURL}/zuvuzidoz/`,
    permissao: 'PERMISSAO_LABORATORIO_ZUVUZIDOZ',
  },
  {
    id: 'MDD',
    titulo: 'MDD Farmácia e Biomedicina',
    imagem: imagem('mdd-farm-bio/mdd_farm_bio_logo.png'),
    url: menuLabFarmaciaURL,
    permissao: 'PERMISSAO_LAB_MDD_FARM_BIO',
  },
];

type IsPermitido = (permissao: Permissao) => boolean;

/**
 * An atlas without a permission is checked as undefined, so isPermitido has the last word on it.
 */
export const atlasPermitidos = (atlas: readonly AtlasLaboratorio[], isPermitido: IsPermitido) =>
  atlas.filter(({permissao}) => isPermitido(permissao?.nmPermissao as Permissao));

/**
 * Empty names are skipped as well as missing ones. With no name at all, id 2 gives 'Atlas 2', and
 * without an id the trim leaves 'Atlas'.
 */
export const nomeDoAtlas = ({idAtlas, nmAtlas, dsTitulo, nome, titulo}: AtlasLaboratorio): string =>
  nmAtlas || dsTitulo || nome || titulo || `Atlas ${idAtlas ?? ''}`.trim();

export interface DisciplinaComExperimentos {
  nmDisciplina: string;
  experimentos: ExperimentoLabVirtual[];
}

export function disciplinasDe(experimentos: readonly ExperimentoLabVirtual[]): DisciplinaComExperimentos[] {
  // A Map keeps the order in which the subjects are first met, which becomes the order of the
  // result.
  const porDisciplina = new Map<string, ExperimentoLabVirtual[]>();
  for (const experimento of experimentos) {
    const nmDisciplina = String(experimento.nmDisciplina ?? '');
    // An experiment without a subject has no heading to stand under and is left out.
    if (!nmDisciplina) continue;
    const outros = porDisciplina.get(nmDisciplina);
    if (outros) outros.push(experimento);
    else porDisciplina.set(nmDisciplina, [experimento]);
  }
  return Array.from(porDisciplina, ([nmDisciplina, seus]) => ({nmDisciplina, experimentos: seus}));
}

interface Disponivel {
  isPermitido: IsPermitido;
  flTemAtlas: boolean;
  flTemExperimentos: boolean;
  /** If false, the virtual labs open only on a computer. */
  flServicosExternos: boolean;
}

export function cartoesDe({isPermitido, flTemAtlas, flTemExperimentos, flServicosExternos}: Disponivel) {
  // With outside services off, the virtual labs card is enabled even without experiments. Cards
  // not named here, such as PEDAGOGIA, get undefined and so count as enabled.
  const habilitados: Record<string, boolean> = {
    [ATLAS]: flTemAtlas,
    [LAB_VIRTUAL]: flTemExperimentos || !flServicosExternos,
  };
  // Permission decides whether a card exists, availability only whether it takes a press.
  return laboratorios
    .filter(({permissao}) => !permissao || isPermitido(permissao))
    .map(card => ({...card, flHabilitado: habilitados[card.id] ?? true}));
}
