import {StyleSheet, View} from 'react-native';

import {AnexoComponent} from '../../../../shared/attachments/AnexoComponent';
import {AnexoLayout} from '../../../../shared/attachments/ArquivoAnexo';
import {FalhaDaCarga} from '../../../../shared/screens/FalhaDaCarga';
import {SharedBottomSheetComponent} from '../../../../shared/sheets/SharedBottomSheetComponent';
import {LugarFoto} from './LugarFoto';
import {useSelfieComponentState} from './useSelfieComponentState';

const TIPOS_FOTO = [
  {tipo: '1', dsTipo: 'Início do curso'},
  {tipo: '2', dsTipo: 'Fim do curso'},
];

/** The student's photo at the start of the course beside that at its end. */
export function SelfieComponent() {
  const {carga, fotos, onRemoverPress, sheet, onAdicionarFotoPress, onBottomSheetClose, anexo} =
    useSelfieComponentState();
  return (
    <>
      <FalhaDaCarga carga={carga} textoFalha="Não foi possível carregar as fotos." />
      {/* A photo added to a place that only looks empty would not replace the one there. */}
      {(fotos || !carga.flFalhou) && (
        <View style={styles.lugares}>
          {TIPOS_FOTO.map(({tipo, dsTipo}) => {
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

const EscolhaDaFoto = ({anexo}: Pick<ReturnType<typeof useSelfieComponentState>, 'anexo'>) => (
  <View style={styles.escolha}>
    <AnexoComponent {...anexo} layout={AnexoLayout.REDUZIDO} fileType="images" texto="Selecionar foto" />
  </View>
);

const styles = StyleSheet.create({lugares: {flexDirection: 'row', gap: 10}, escolha: {padding: 20}});
