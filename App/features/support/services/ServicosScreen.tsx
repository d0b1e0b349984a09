import {useRef} from 'react';
import {StyleSheet, View} from 'react-native';

import {navigate} from '../../../core/navigation/navigate';
import {SharedButtonComponent} from '../../../shared/buttons/SharedButtonComponent';
import {Tela} from '../../../shared/screens/Tela';
import {
  type BottomSheetRef,
  SharedBottomSheetComponent,
} from '../../../shared/sheets/SharedBottomSheetComponent';
import {SharedTituloTelaComponent} from '../../../shared/texts/SharedTituloTelaComponent';
import {useColunasDeTiles} from '../../../theme/useColunasDeTiles';
import {AcompanhamentosServicos} from './AcompanhamentosServicos';
import {SharedRectButtonIcon} from './SharedRectButtonIcon';
import {tilesDeServicos} from './tilesDeServicos';

/** The way to everything that a student can ask the university for, and to what became of it. */
export default function ServicosScreen() {
  const acompanhamento = useRef<BottomSheetRef>(null);
  const colunas = useColunasDeTiles();
  const largura = LARGURAS[colunas];
  const vazios = (colunas - (tilesDeServicos.length % colunas)) % colunas;
  return (
    <>
      <Tela>
        <SharedTituloTelaComponent
          dsTitulo="Serviços"
          dsSubtitulo="Acompanhe o status de todos os seus serviços."
        />
        <SharedButtonComponent
          mode="text"
          style={styles.acompanhar}
          onPress={() => acompanhamento.current?.open()}>
          Acompanhar protocolos
        </SharedButtonComponent>
        <View style={styles.grade}>
          {tilesDeServicos.map(({titulo, rota, cor, icone}) => (
            <SharedRectButtonIcon
              key={rota}
              titulo={titulo}
              backgroundColor={cor}
              iconName={icone}
              largura={largura}
              onPress={() => navigate(rota)}
            />
          ))}
          {Array.from({length: vazios}, (_, posicao) => (
            <View key={posicao} style={[styles.vazio, {flexBasis: largura}]} />
          ))}
        </View>
      </Tela>
      <SharedBottomSheetComponent
        ref={acompanhamento}
        component={AcompanhamentosServicos}
        bottomSheetProps={{closeOnDragDown: true, flBackdropFechar: true, flBorderRadius: true}}
        maxHeight={0.9}
        flRolagem={false}
      />
    </>
  );
}

// They grow to fill the row.
const LARGURAS = {2: '45%', 3: '30%'} as const;

const styles = StyleSheet.create({
  acompanhar: {alignSelf: 'flex-start', marginBottom: 10},
  grade: {flexDirection: 'row', flexWrap: 'wrap', gap: 5},
  vazio: {flexGrow: 1},
});
