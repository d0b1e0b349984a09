import {useRef} from 'react';
import {StyleSheet, TouchableOpacity, View} from 'react-native';

import {SharedIconComponent} from '../../../shared/buttons/SharedIconComponent';
import {SharedContainerListagemComponent} from '../../../shared/lists/SharedContainerListagemComponent';
import {SharedTextoLinhaUnicaPlaceHolderComponent} from '../../../shared/lists/SharedTextoLinhaUnicaPlaceHolderComponent';
import {FalhaDaCarga} from '../../../shared/screens/FalhaDaCarga';
import {Tela} from '../../../shared/screens/Tela';
import {
  type BottomSheetRef,
  SharedBottomSheetComponent,
} from '../../../shared/sheets/SharedBottomSheetComponent';
import {SharedOpcoesBottomSheetComponent} from '../../../shared/sheets/SharedOpcoesBottomSheetComponent';
import {SharedTextoCaptionComponent} from '../../../shared/texts/SharedTextoCaptionComponent';
import {SharedTextoSpanComponent} from '../../../shared/texts/SharedTextoSpanComponent';
import {SharedTituloTelaComponent} from '../../../shared/texts/SharedTituloTelaComponent';
import {CarrosselCartavia} from './CarrosselCartavia';
import {FormParticipacaoCartaviaComponent} from './FormParticipacaoCartaviaComponent';
import {LinhasCarregando} from './LinhasCarregando';
import {RegulamentoCartavia} from './RegulamentoCartavia';
import {textosPorPerfil} from './textosPorPerfil';
import {useCartaviaScreenState} from './useCartaviaScreenState';

export default function CartaviaScreen() {
  const {carga, opcoes} = useCartaviaScreenState();
  const folha = useRef<BottomSheetRef>(null);
  const {data: perfil, flFalhou} = carga;
  if (flFalhou)
    return (
      <Tela>
        <FalhaDaCarga carga={carga} textoFalha="Ocorreu um erro ao buscar seus dados." />
      </Tela>
    );

  const textos = perfil && textosPorPerfil[perfil.tipoPerfil];
  const flNaoHabilitado = perfil?.tipoPerfil === 'naoHabilitado';
  return (
    <Tela style={styles.tela}>
      <TouchableOpacity
        accessibilityRole={flNaoHabilitado ? undefined : 'button'}
        accessibilityLabel={flNaoHabilitado ? undefined : 'Cartavia: livros enviados e acompanhamento'}
        disabled={!perfil || flNaoHabilitado}
        onPress={() => folha.current?.open()}
        style={styles.cabecalho}>
        <View style={styles.titulo}>
          {textos ? (
            <SharedTituloTelaComponent
              dsTitulo="Cartavia"
              dsSubtitulo={textos.subtitle}
              flAdicionarPadding={false}
            />
          ) : (
            <SharedTextoLinhaUnicaPlaceHolderComponent />
          )}
        </View>
        {!flNaoHabilitado && (
          <SharedIconComponent type="MaterialCommunityIcons" name="chevron-right-circle-outline" size={32} />
        )}
      </TouchableOpacity>
      {textos?.paragrafos.map(paragrafo => (
        <SharedTextoCaptionComponent key={paragrafo}>{paragrafo}</SharedTextoCaptionComponent>
      ))}
      {textos ? (
        <SharedTextoSpanComponent>{textos.subtitulo}</SharedTextoSpanComponent>
      ) : (
        <SharedTextoLinhaUnicaPlaceHolderComponent />
      )}
      <CarrosselCartavia />
      {flNaoHabilitado && (
        <SharedContainerListagemComponent>
          <RegulamentoCartavia />
        </SharedContainerListagemComponent>
      )}
      {perfil && !flNaoHabilitado && <FormParticipacaoCartaviaComponent ingresso={perfil.ingresso} />}
      {!perfil && <LinhasCarregando />}
      <SharedBottomSheetComponent
        ref={folha}
        component={SharedOpcoesBottomSheetComponent}
        componentProps={{data: opcoes, flPossuiTelaSecundaria: true}}
      />
    </Tela>
  );
}

const styles = StyleSheet.create({
  tela: {gap: 10},
  cabecalho: {flexDirection: 'row', alignItems: 'center', minHeight: 48, gap: 10},
  titulo: {flex: 1},
});
