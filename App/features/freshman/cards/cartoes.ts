/*
 * Holds the fixed content of the two card rows: texts, a picture or an icon, and a target. The row
 * components draw the entries in the order given here, and `abrirCartao` reads the target when a
 * card is pressed.
 */
import type {ImageURISource} from 'react-native';

import {EnvironmentConfig} from '@/core/settings/EnvironmentConfig';
import {EspacoCalouroImagens} from '../space/EspacoCalouroImagens';

/**
 * `abrirCartao` passes on the name alone, so a screen listed here has to open without parameters.
 */
type Tela =
  | 'CarteirinhaScreen'
  | 'Office365Screen'
  | 'EmpregabilidadeScreen'
  | 'ListagemDisciplinasScreen'
  | 'FinanceiroScreen'
  | 'AtualizarDadosScreen'
  | 'ArquivosCursoScreen';

/**
 * Each entry below sets either `link` or `tela`. The type doesn't enforce this: with both, the
 * link would win, and with neither a press would open nothing.
 */
interface Cartao {
  /**
   * Key of the card in its list, so it has to be unique there.
   */
  id: string;
  titulo: string;
  descricao: string;
  link?: string;
  tela?: Tela;
}

export interface Diferencial extends Cartao {
  imagem: ImageURISource;
}

export interface AcessoRapido extends Cartao {
  /**
   * An icon name as `SharedIconComponent` takes it.
   */
  icone: string;
}

const imagens = EspacoCalouroImagens.diferenciais;

/**
 * The addresses are read from `EnvironmentConfig` once, when this module loads, so a later change
 * there wouldn't reach the cards.
 */
export const diferenciais: readonly Diferencial[] = [
  {
    id: 'internacionalizacao',
    titulo: 'Internacionalização',
    descricao: 'Acesse intercâmbios e parcerias com universidades estrangeiras.',
    imagem: imagens.internacionalizacao,
    link: EnvironmentConfig.internacionalizacaoURL,
  },
  {
    id: 'carteirinha',
    titulo: 'Carteirinha',
    descricao: 'Descontos em cinemas, teatros e eventos culturais com sua carteirinha.',
    imagem: imagens.carteirinha,
    tela: 'CarteirinhaScreen',
  },
  {
    id: 'office',
    titulo: 'Office 365',
    descricao: 'Acesse gratuitamente o pacote completo Word, Excel e PowerPoint',
    imagem: imagens.office,
    tela: 'Office365Screen',
  },
  {
    id: 'biblioteca',
    titulo: 'Biblioteca Digital',
    descricao: 'Milhares de livros e materiais disponíveis a qualquer hora',
    imagem: imagens.bibliotecaDigital,
    link: EnvironmentConfig.entradaBibliotecaDigitalURL,
  },
  {
    id: 'monitoria-tavessa',
    titulo: 'Monitoria Tavessa',
    descricao: 'Conte com apoio extra para tirar dúvidas e reforçar o aprendizado',
    imagem: imagens.monitoriaTavessa,
    link: EnvironmentConfig.monitoriaTavessaURL,
  },
  {
    id: 'carreiras',
    titulo: 'Drovenalia Carreiras',
    descricao: 'Encontre vagas de emprego e oportunidades para sua carreira',
    imagem: imagens.carreiras,
    tela: 'EmpregabilidadeScreen',
  },
];

/**
 * These entries all lead to screens within the app, so none has a `link`.
 */
export const acessosRapidos: readonly AcessoRapido[] = [
  {
    id: 'minhas-disciplinas',
    icone: 'school',
    titulo: 'Minhas disciplinas',
    descricao: 'Acesse agora as disciplinas nas quais você está matriculado',
    tela: 'ListagemDisciplinasScreen',
  },
  {
    id: 'financeiro',
    icone: 'local-atm',
    titulo: 'Financeiro',
    descricao: 'Acompanhe pagamentos, boletos e sua situação financeira',
    tela: 'FinanceiroScreen',
  },
  {
    id: 'dados-cadastrais',
    icone: 'assignment-ind',
    titulo: 'Dados cadastrais',
    descricao: 'Mantenha suas informações pessoais sempre atualizadas',
    tela: 'AtualizarDadosScreen',
  },
  {
    id: 'arquivos-gerais',
    icone: 'folder-open',
    titulo: 'Arquivos Gerais',
    descricao: 'Encontre documentos, manuais e materiais de apoio',
    tela: 'ArquivosCursoScreen',
  },
];
