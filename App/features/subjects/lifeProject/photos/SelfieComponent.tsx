/*
 * Shows the student's two course photos side by side and the bottom sheet for choosing a new one.
 * The state hook supplies the photos and handlers; pressing a frame's add button tells it which
 * place is meant, and the sheet then uploads for that place.
 */
import {StyleSheet, View} from 'react-native';

import {AnexoComponent} from '@/shared/attachments/AnexoComponent';
import {AnexoLayout} from '@/shared/attachments/ArquivoAnexo';
import {LoadFailure} from '@/shared/screens/LoadFailure';
import {SharedBottomSheetComponent} from '@/shared/sheets/SharedBottomSheetComponent';
import {LugarFoto} from './LugarFoto';
import {useSelfieComponentState} from './useSelfieComponentState';

/**
 * `tipo` is both matched against `TP_FOTO` and sent with a new photo. The match is strict, so it
 * has to stay a string.
 */
const TIPOS_FOTO = [
  {tipo: '1', dsTipo: 'Início do curso'},
  {tipo: '2', dsTipo: 'Fim do curso'},
];

export function SelfieComponent() {
  const {carga, fotos, onRemoverPress, sheet, onAdicionarFotoPress, onBottomSheetClose, anexo} =
    useSelfieComponentState();
  return (
    <>
      <LoadFailure load={carga} defaultFailureText="Não foi possível carregar as fotos." />
      {/* After a failure the frames would look empty, and a new photo wouldn't replace the old one. */}
      {(fotos || !carga.hasFailed) && (
        <View style={styles.lugares}>
          {TIPOS_FOTO.map(({tipo, dsTipo}) => {
            // Undefined while loading and for a place without a photo. It goes along with `tipo`
            // on adding, so that the new photo replaces this one, and without it there is nothing
            // to remove.
            const foto = fotos?.find(({TP_FOTO}) => TP_FOTO === tipo);
            return (
              <LugarFoto
                key={tipo}
                dsTipo={dsTipo}
                foto={foto}
                flCarregando={!fotos}
                onAdicionar={() => onAdicionarFotoPress({foto, tipo})}
                onRemover={foto && (() => onRemoverPress(foto))}
              />
            );
          })}
        </View>
      )}
      <SharedBottomSheetComponent
        ref={sheet}
        component={EscolhaDaFoto}
        componentProps={{anexo}}
        bottomSheetProps={{flBorderRadius: true, onClose: onBottomSheetClose}}
      />
    </>
  );
}

/**
 * Declared outside the component to keep its identity between renders; an inline one would be
 * remounted each time.
 */
const EscolhaDaFoto = ({anexo}: Pick<ReturnType<typeof useSelfieComponentState>, 'anexo'>) => (
  <View style={styles.escolha}>
    <AnexoComponent {...anexo} layout={AnexoLayout.REDUZIDO} fileType="images" texto="Selecionar foto" />
  </View>
);

const styles = StyleSheet.create({lugares: {flexDirection: 'row', gap: 10}, escolha: {padding: 20}});
