/*
 * Offers the service tiles and, from a text button, a sheet that follows the requests already
 * made. Pressing a tile navigates straight to its route, while the sheet is opened through a ref
 * and shows AcompanhamentosServicos. That component closes the sheet itself when it moves on to a
 * rating.
 */
import {useRef} from 'react';
import {StyleSheet} from 'react-native';

import {navigate} from '@/core/navigation/navigate';
import {SharedButtonComponent} from '@/shared/buttons/SharedButtonComponent';
import {TileGrid} from '@/shared/lists/TileGrid';
import {ScreenFrame} from '@/shared/screens/ScreenFrame';
import {type BottomSheetRef, SharedBottomSheetComponent} from '@/shared/sheets/SharedBottomSheetComponent';
import {SharedTituloTelaComponent} from '@/shared/texts/SharedTituloTelaComponent';
import {AcompanhamentosServicos} from './AcompanhamentosServicos';
import {SharedRectButtonIcon} from './SharedRectButtonIcon';
import {tilesDeServicos} from './tilesDeServicos';

export default function ServicosScreen() {
  // Null until the sheet is mounted, hence the optional call when the button is pressed.
  const acompanhamento = useRef<BottomSheetRef>(null);
  // The sheet is a sibling of ScreenFrame, so it isn't laid out as part of the screen's content.
  // Its own scrolling is off because the list inside brings a ScrollView with pull-to-refresh. The
  // tiles use their route as key, so two tiles can't lead to the same one.
  return (
    <>
      <ScreenFrame>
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
        <TileGrid
          items={tilesDeServicos}
          keyOf={({rota}) => rota}
          tile={({titulo, rota, cor, icone}, largura) => (
            <SharedRectButtonIcon
              titulo={titulo}
              backgroundColor={cor}
              iconName={icone}
              largura={largura}
              onPress={() => navigate(rota)}
            />
          )}
        />
      </ScreenFrame>
      <SharedBottomSheetComponent
        ref={acompanhamento}
        component={AcompanhamentosServicos}
        bottomSheetProps={{closeOnDragDown: true, flBackdropFechar: true, flBorderRadius: true}}
        maxHeight={0.9}
        canScroll={false}
      />
    </>
  );
}

/**
 * Keeps the text button as wide as its text instead of stretching it across the column.
 */
const styles = StyleSheet.create({acompanhar: {alignSelf: 'flex-start', marginBottom: 10}});
