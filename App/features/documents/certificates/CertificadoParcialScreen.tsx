/*
 * Lets the student choose a partial certificate and issue it. The state hook supplies the options,
 * the choice and the sending, and this screen arranges them for the loading, empty and loaded
 * cases. The same `carga` goes to the frame and to the content, so both follow one load.
 */
import {StyleSheet, View} from 'react-native';

import {screenEvents} from '@/core/log/screenEvents';
import {SharedButtonComponent} from '@/shared/buttons/SharedButtonComponent';
import {CustomSelectMenu} from '@/shared/fields/CustomSelectMenu';
import {SemConteudoComponentRefresh} from '@/shared/lists/SemConteudoComponentRefresh';
import {SharedDuasColunasPlaceHolderComponent} from '@/shared/lists/SharedDuasColunasPlaceHolderComponent';
import {LoadedContent} from '@/shared/screens/LoadedContent';
import {ScreenFrame} from '@/shared/screens/ScreenFrame';
import {SharedTituloTelaComponent} from '@/shared/texts/SharedTituloTelaComponent';
import {useCertificadoParcialState} from './useCertificadoParcialState';

/**
 * The opening is logged under this name, which differs from the component's.
 */
const {useLogOpening} = screenEvents('CertificadosParciaisScreen');

export default function CertificadoParcialScreen() {
  // `setEscolha` stores the value picked in the menu, and `escolhida` is the loaded option with
  // that value. The menu shows the latter, so a value that is no longer on offer appears as no
  // choice.
  const {carga, escolhida, setEscolha, flPodeEmitir, emitir} = useCertificadoParcialState();
  useLogOpening();
  // The placeholder uses the same layout with a disabled button, so that little moves when the
  // options arrive. The empty case offers a new fetch.
  return (
    <ScreenFrame loads={[carga]}>
      <SharedTituloTelaComponent
        dsTitulo="Certificado Parcial"
        dsSubtitulo="Acompanhe todos os seus certificados parciais."
      />
      <LoadedContent
        load={carga}
        placeholder={
          <View style={styles.conteudo}>
            <SharedDuasColunasPlaceHolderComponent />
            <SharedButtonComponent disabled>Emitir</SharedButtonComponent>
          </View>
        }
        empty={
          <SemConteudoComponentRefresh
            texto="Você não possui certificações parciais disponíveis."
            onRefresh={() => void carga.fetch()}
          />
        }>
        {opcoes => (
          <View style={styles.conteudo}>
            <CustomSelectMenu
              data={opcoes}
              placeholder="Selecione"
              value={escolhida?.value}
              onChangeText={setEscolha}
            />
            <SharedButtonComponent disabled={!flPodeEmitir} onPress={() => void emitir()}>
              Emitir
            </SharedButtonComponent>
          </View>
        )}
      </LoadedContent>
    </ScreenFrame>
  );
}

const styles = StyleSheet.create({conteudo: {gap: 16}});
