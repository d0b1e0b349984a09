import {StyleSheet, View} from 'react-native';

import {eventosDaTela} from '../../../core/log/eventosDaTela';
import {SharedButtonComponent} from '../../../shared/buttons/SharedButtonComponent';
import {CustomSelectMenu} from '../../../shared/fields/CustomSelectMenu';
import {SemConteudoComponentRefresh} from '../../../shared/lists/SemConteudoComponentRefresh';
import {SharedDuasColunasPlaceHolderComponent} from '../../../shared/lists/SharedDuasColunasPlaceHolderComponent';
import {Conteudo} from '../../../shared/screens/Conteudo';
import {Tela} from '../../../shared/screens/Tela';
import {SharedTituloTelaComponent} from '../../../shared/texts/SharedTituloTelaComponent';
import {useCertificadoParcialState} from './useCertificadoParcialState';

const {useAcessoTela} = eventosDaTela('CertificadosParciaisScreen');

/** Issues certificates for the completed part of a course. A certificate opens as a web page outside the app. */
export default function CertificadoParcialScreen() {
  const {carga, escolhida, setEscolha, flPodeEmitir, emitir} = useCertificadoParcialState();
  useAcessoTela();
  return (
    <Tela cargas={[carga]}>
      <SharedTituloTelaComponent
        dsTitulo="Certificado Parcial"
        dsSubtitulo="Acompanhe todos os seus certificados parciais."
      />
      <Conteudo
        carga={carga}
        carregando={
          <View style={styles.conteudo}>
            <SharedDuasColunasPlaceHolderComponent />
            <SharedButtonComponent disabled>Emitir</SharedButtonComponent>
          </View>
        }
        vazio={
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
      </Conteudo>
    </Tela>
  );
}

const styles = StyleSheet.create({conteudo: {gap: 16}});
