/*
 * Holds the fixed look of each promoted banner: title, subtitle, icon code and gradient colours.
 * The components spread an entry into `BannerPromovidoComponent` and add what depends on the
 * student, such as visibility and width.
 */
import type {BannerPromovidoProps} from '../public/BannerPromovidoComponent';

/**
 * Picked from the component's own props, so a renamed prop shows up here as a type error.
 */
type Aparencia = Pick<BannerPromovidoProps, 'titulo' | 'subtitulo' | 'cdICone' | 'gradientColors'>;

/**
 * One array shared by both Palvinco entries, so changing it in place would recolour both.
 */
const amarelo = ['#EEFC0D', '#E6D200', '#FCD00D', '#F2B10C', '#F2B10C'];

/**
 * `satisfies` checks each entry against `Aparencia` but keeps the exact keys, so a misspelt
 * `catalogoBanners` key doesn't compile. An annotation with `Record` would accept any key.
 */
export const catalogoBanners = {
  compromissos: {
    titulo: 'Meus Compromissos',
    subtitulo: 'Confira todos os eventos gerais do curso',
    cdICone: 'COMPROMISSOS',
    gradientColors: ['#FDA403', '#E8751A'],
  },
  inaugural: {
    titulo: 'Aula Inaugural',
    subtitulo: 'Fique ligado(a)',
    cdICone: 'INAUGURAL',
    gradientColors: ['#3DD14B', '#43E653', '#3DD14B', '#34B340', '#34B340'],
  },
  palvincoNovo: {
    titulo: 'Palvinco - Afiliado',
    subtitulo: 'Indique amigos e ganhe bonificação!',
    cdICone: 'PALVINCO',
    gradientColors: amarelo,
  },
  palvinco: {
    titulo: 'Palvinco',
    subtitulo: 'Você ganha e seus amigos também',
    cdICone: 'PALVINCO',
    gradientColors: amarelo,
  },
  sgc: {
    titulo: 'Semana de Conhecimentos Gerais',
    subtitulo: 'Acesse o conteúdo',
    cdICone: 'SGC',
    gradientColors: ['#020024', '#003151', '#175075', '#003151'],
  },
  preparese: {
    titulo: 'Vaverav-id',
    subtitulo: 'Acesse o ambiente',
    cdICone: 'PREPARESE',
    gradientColors: ['#CB8AEA', '#B243E6', '#8A34B3', '#4F1E66', '#4F1E66'],
  },
  extensao: {
    titulo: 'Projeto de\nExtensão',
    subtitulo: 'Atividades Acadêmicas de Extensão',
    cdICone: 'EXTENSAO',
    gradientColors: ['#60a7e6', '#3271a8', '#1275cc', '#0070d1', '#073e6e'],
  },
} satisfies Record<string, Aparencia>;
