/*
 * Shows the grades of one on-campus subject as a grid of name over grade, under the subject's
 * name. detalhesDaNota decides which cells exist and in what order; nothing is loaded here. Each
 * nome is also the React key, so the names within one subject have to be distinct.
 */
import {StyleSheet, View} from 'react-native';

import type {BoletimPresencial} from '@/api/main/lyceum/notasTypes';
import {SharedBottomSheetTitleComponent} from '@/shared/sheets/SharedBottomSheetTitleComponent';
import {SharedTextoBody1Component} from '@/shared/texts/SharedTextoBody1Component';
import {SharedTextoCaptionComponent} from '@/shared/texts/SharedTextoCaptionComponent';
import {Colors} from '@/theme/Colors';
import {detalhesDaNota} from './notas';

/** Not only for students of medicine, in spite of its name. */
export const DetalhesNotaMedicinaComponent = ({boletim}: {boletim: BoletimPresencial}) => (
  <>
    <SharedBottomSheetTitleComponent>{boletim.nome}</SharedBottomSheetTitleComponent>
    <View style={styles.tabela}>
      {detalhesDaNota(boletim).map(({nome, nota}) => (
        <View key={nome} style={styles.celula}>
          <SharedTextoCaptionComponent>{nome}</SharedTextoCaptionComponent>
          <SharedTextoBody1Component>{nota}</SharedTextoBody1Component>
        </View>
      ))}
    </View>
  </>
);

/**
 * Three cells of 33.33% add up to 99.99%, so they fit one row and a fourth wraps to the next.
 */
const styles = StyleSheet.create({
  tabela: {flexDirection: 'row', flexWrap: 'wrap', padding: 10},
  celula: {
    width: '33.33%',
    alignItems: 'center',
    gap: 2,
    paddingVertical: 8,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: Colors.silverChalice2,
  },
});
