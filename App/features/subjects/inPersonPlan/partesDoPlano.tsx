/*
 * Building blocks for the page of the teaching plan: section title, labelled value, teacher with
 * degree, long text and bulleted list. They hold no state. Those that show values have their own
 * rules for when two dashes stand in, so callers can pass a missing value straight through.
 */
import {StyleSheet, View} from 'react-native';

import {SharedSeparatorComponent} from '@/shared/texts/SharedSeparatorComponent';
import {SharedTextoBody1Component} from '@/shared/texts/SharedTextoBody1Component';
import {SharedTextoCaptionComponent} from '@/shared/texts/SharedTextoCaptionComponent';

type Valor = string | null | undefined;

const NADA = '--';

export const Secao = ({titulo}: {titulo: string}) => (
  <>
    <SharedSeparatorComponent />
    <SharedTextoBody1Component accessibilityRole="header" textAlign="center" style={styles.titulo}>
      {titulo}
    </SharedTextoBody1Component>
    <SharedSeparatorComponent />
  </>
);

/**
 * The test is || and not ??, so an empty text also turns into dashes.
 */
export const Item = ({titulo, texto}: {titulo: string; texto: Valor}) => (
  <View style={styles.item}>
    <SharedTextoCaptionComponent>{titulo}</SharedTextoCaptionComponent>
    <SharedTextoBody1Component>{texto || NADA}</SharedTextoBody1Component>
  </View>
);

interface DocenteProps {
  cargo: string;
  nome: Valor;
  titulacao?: string;
}

/**
 * The default replaces undefined only: an empty titulacao stays blank. An empty nome, by contrast,
 * becomes dashes inside Item.
 */
export const Docente = ({cargo, nome, titulacao = NADA}: DocenteProps) => (
  <View style={styles.docente}>
    <View style={styles.nome}>
      <Item titulo={cargo} texto={nome} />
    </View>
    <View style={styles.titulacao}>
      <SharedTextoCaptionComponent>Titulação</SharedTextoCaptionComponent>
      <SharedTextoBody1Component textAlign="center">{titulacao}</SharedTextoBody1Component>
    </View>
  </View>
);

/**
 * The dashes depend on parte, not on texto: a record that arrived with an empty field shows a
 * blank line, a missing record shows "--".
 */
export const Texto = ({titulo, parte, texto}: {titulo: string; parte: object | undefined; texto: Valor}) => (
  <View style={styles.item}>
    <SharedTextoBody1Component style={styles.titulo}>{titulo}</SharedTextoBody1Component>
    <SharedTextoBody1Component>{parte ? texto : NADA}</SharedTextoBody1Component>
  </View>
);

/**
 * undefined is turned into a list with one empty entry and so draws a single "--", while an empty
 * array draws no line at all. The position can serve as key because the lines are plain text
 * without state.
 */
export const Lista = ({titulo, itens}: {titulo?: string; itens: readonly string[] | undefined}) => (
  <View style={styles.item}>
    {titulo && <SharedTextoBody1Component style={styles.titulo}>{titulo}</SharedTextoBody1Component>}
    {(itens ?? ['']).map((item, posicao) => (
      <SharedTextoBody1Component key={posicao}>{item ? `• ${item}` : NADA}</SharedTextoBody1Component>
    ))}
  </View>
);

/**
 * The name and the degree share the row two to one.
 */
const styles = StyleSheet.create({
  titulo: {fontWeight: 'bold'},
  item: {paddingVertical: 5},
  docente: {flexDirection: 'row', gap: 10},
  nome: {flex: 2},
  titulacao: {flex: 1, alignItems: 'center', paddingVertical: 5},
});
