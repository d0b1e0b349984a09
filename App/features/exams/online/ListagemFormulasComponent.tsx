/*
 * Shows an exam's formulas with a search field above them. The text typed is kept in busca, and
 * filtrarFormulas is applied to the full list on each render, so clearing the field starts again
 * from all formulas received.
 */
import {useState} from 'react';
import {Image, StyleSheet, View} from 'react-native';

import type {FormulaAvaliacao} from '@/api/main/avaliacaoTypes';
import {capitalizeFirst} from '@/core/texts/names';
import {CustomTextInput} from '@/shared/fields/CustomTextInput';
import {SharedTextoBody1Component} from '@/shared/texts/SharedTextoBody1Component';
import {SharedTituloTelaComponent} from '@/shared/texts/SharedTituloTelaComponent';
import {Colors} from '@/theme/Colors';
import {readableColor} from '@/theme/readableColor';
import {useTemaService} from '@/theme/useTemaService';
import {filtrarFormulas} from './filtrarFormulas';

interface Props {
  formulas: readonly FormulaAvaliacao[];
  nmDisciplina?: string | null;
}

/**
 * The subject's name is lowercased as a whole before capitalizeFirst gets it, and a missing name
 * becomes an empty subtitle. The position is part of each key because images can be missing or
 * repeated. tintColor paints all opaque pixels in one colour that suits the theme, so an image
 * needs a transparent background to remain legible.
 */
export function ListagemFormulasComponent({formulas, nmDisciplina}: Props) {
  const {colors} = useTemaService();
  const [busca, setBusca] = useState('');
  return (
    <View style={styles.conteudo}>
      <SharedTituloTelaComponent
        dsTitulo="Fórmulas"
        dsSubtitulo={capitalizeFirst(String(nmDisciplina ?? '').toLowerCase())}
        flAdicionarPadding={false}
      />
      <CustomTextInput
        mode="outlined"
        label="Digite o nome da fórmula"
        placeholder="Buscar fórmula"
        value={busca}
        onChangeText={setBusca}
      />
      {filtrarFormulas(formulas, busca).map(({dsFormula, imagem}, posicao) => (
        <View key={`${imagem} ${posicao}`}>
          <SharedTextoBody1Component>{dsFormula}</SharedTextoBody1Component>
          {imagem ? (
            <View style={[styles.moldura, {backgroundColor: colors.surface}]}>
              <Image
                source={{uri: imagem}}
                resizeMode="contain"
                tintColor={readableColor(Colors.cello, colors)}
                style={styles.imagem}
              />
            </View>
          ) : null}
        </View>
      ))}
    </View>
  );
}

/**
 * An image loaded from a URI has no size of its own in the layout, so without a fixed height it
 * would not be visible.
 */
const styles = StyleSheet.create({
  conteudo: {padding: 10, gap: 15},
  moldura: {marginTop: 5, borderRadius: 5, boxShadow: '0 1px 4px rgba(0, 0, 0, 0.25)'},
  imagem: {width: '100%', height: 120},
});
