/*
 * Lists the pictures that a promotional banner can show, each under a code, with its size on
 * phones and tablets and its shift from the usual place. Two helpers fill in the measures that
 * entries have in common, and the type of valid codes is derived from the list itself.
 */
import type {Imagem} from '@/Assets/Graphics/Imagem';
import {CalendarioCompromissos} from '@/Assets/Graphics/Images/home/CalendarioCompromissos';
import {CapeloFormatura} from '@/Assets/Graphics/Images/home/CapeloFormatura';
import {ExtensaoUniversitaria} from '@/Assets/Graphics/Images/home/ExtensaoUniversitaria';
import {LivroComFita} from '@/Assets/Graphics/Images/home/LivroComFita';
import {LivroRoxo} from '@/Assets/Graphics/Images/home/LivroRoxo';
import {MaletaEstagio} from '@/Assets/Graphics/Images/home/MaletaEstagio';
import {MaoLevantada} from '@/Assets/Graphics/Images/home/MaoLevantada';
import {MapaMundi} from '@/Assets/Graphics/Images/home/MapaMundi';
import {MulherNaPoltrona} from '@/Assets/Graphics/Images/home/MulherNaPoltrona';
import {PessoaLendo} from '@/Assets/Graphics/Images/home/PessoaLendo';
import {PessoasUnidas} from '@/Assets/Graphics/Images/home/PessoasUnidas';
import {TestePsicometrico} from '@/Assets/Graphics/Images/home/TestePsicometrico';

interface IconeBanner {
  Imagem: Imagem;
  tamanho: number;
  tamanhoTablet: number;
  /** In points, from the usual place. The banner cuts off what lies outside. */
  abaixo: number;
  /**
   * A positive number moves the picture to the right, a negative one to the left.
   */
  direita: number;
}

/**
 * The tablet size is fixed at 150, whatever `tamanho` an entry passes for phones.
 */
const ilustracao = (Imagem: Imagem, tamanho = 120, abaixo = 0, direita = 0): IconeBanner => ({
  Imagem,
  tamanho,
  tamanhoTablet: 150,
  abaixo,
  direita,
});
/**
 * Smaller, the same on both devices, and moved down and to the left, so less of it is cut off.
 */
const figura = (Imagem: Imagem): IconeBanner => ({
  Imagem,
  tamanho: 80,
  tamanhoTablet: 80,
  abaixo: 30,
  direita: -30,
});

/**
 * `satisfies` checks each entry but keeps the exact keys, which `CodigoIcone` needs. With a plain
 * type annotation, any string would pass as a code.
 */
export const iconesBanner = {
  SGC: ilustracao(LivroRoxo),
  PREPARESE: ilustracao(PessoaLendo),
  INAUGURAL: ilustracao(MulherNaPoltrona),
  PALVINCO: ilustracao(PessoasUnidas),
  COLACAOGRAU: ilustracao(CapeloFormatura),
  AVALIACAODIGITAL: ilustracao(LivroComFita, 100, 20, 20),
  CARTAVIA: ilustracao(MapaMundi, 100, 20, 20),
  PRESENCA: ilustracao(MaoLevantada, 120, 30, 40),
  EXTENSAO: {Imagem: ExtensaoUniversitaria, tamanho: 120, tamanhoTablet: 120, abaixo: 0, direita: 0},
  COMPROMISSOS: figura(CalendarioCompromissos),
  PSICOMETRICO: figura(TestePsicometrico),
  ESTAGIO: figura(MaletaEstagio),
} satisfies Record<string, IconeBanner>;

export type CodigoIcone = keyof typeof iconesBanner;
