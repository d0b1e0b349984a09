/*
 * Gives the rating options their emojis and falls back on five built-in options when there are
 * none from the server.
 */
import type {OpcaoSatisfacao} from '@/api/main/ensino/espacoCalouro';

export interface OpcaoComEmoji extends OpcaoSatisfacao {
  emoji?: string;
}

const EMOJIS: Readonly<Record<string, string | undefined>> = {
  1: '\u{1F623}',
  2: '\u{1F614}',
  3: '\u{1F610}',
  4: '\u{1F603}',
  5: '\u{1F60D}',
};

const padrao: readonly OpcaoSatisfacao[] = [
  {valor: 1, descricao: 'Ruim'},
  {valor: 2, descricao: 'Mais ou menos'},
  {valor: 3, descricao: 'Satisfatório'},
  {valor: 4, descricao: 'Bom'},
  {valor: 5, descricao: 'Muito bom'},
];

/**
 * The emoji goes by valor, not by position: 4 gets the fourth one, 7 gets undefined. An empty list
 * counts as none.
 */
export const opcoesComEmoji = (opcoes: readonly OpcaoSatisfacao[] = []): OpcaoComEmoji[] =>
  (opcoes.length ? opcoes : padrao).map(({valor, descricao}) => ({
    valor: Number(valor),
    descricao,
    emoji: EMOJIS[valor],
  }));
