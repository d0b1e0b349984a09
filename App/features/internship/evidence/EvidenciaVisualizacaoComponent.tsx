import {Image, StyleSheet, View} from 'react-native';

import type {EvidenciaEstagio} from '../../../api/main/ambiente/estagioTypes';
import {SharedButtonComponent} from '../../../shared/buttons/SharedButtonComponent';
import {avisosDe} from '../../../shared/files/avisos';
import {useDownloadState} from '../../../shared/files/useDownloadState';
import {SharedContainerListagemComponent} from '../../../shared/lists/SharedContainerListagemComponent';
import {SharedListagemPlaceHolderComponent} from '../../../shared/lists/SharedListagemPlaceHolderComponent';
import type {BottomSheetContentProps} from '../../../shared/sheets/SharedBottomSheetComponent';
import {SharedTextoCaptionComponent} from '../../../shared/texts/SharedTextoCaptionComponent';
import {SharedTextoSpanComponent} from '../../../shared/texts/SharedTextoSpanComponent';
import {SharedTituloTelaComponent} from '../../../shared/texts/SharedTituloTelaComponent';
import {Fonts} from '../../../theme/Fonts';
import {Metrics} from '../../../theme/Metrics';
import {aberturaDa} from './aberturaDaEvidencia';

interface Props extends Pick<BottomSheetContentProps, 'toastRef'> {
  /** Missing only as long as none was chosen. */
  evidencia?: EvidenciaEstagio;
}

/** One piece of evidence, and the way to its file or video. */
export const EvidenciaVisualizacaoComponent = ({evidencia, toastRef}: Props) => (
  <View style={styles.folha}>
    <SharedTituloTelaComponent dsTitulo="Visualizar evidência" />
    {evidencia ? (
      <Evidencia evidencia={evidencia} toastRef={toastRef} />
    ) : (
      <SharedListagemPlaceHolderComponent />
    )}
  </View>
);

function Evidencia({evidencia, toastRef}: Required<Props>) {
  const {baixarAbrirArquivo, abrirSomenteLink} = useDownloadState();
  const abertura = aberturaDa(evidencia);
  if (!abertura) return null;

  const {dsTipoEvidencia, dsComentario, dsLink} = evidencia;
  const {dsBotao, arquivo, flFigura} = abertura;
  const abrir = () =>
    arquivo
      ? baixarAbrirArquivo({dsUrl: dsLink, ...arquivo, toastRef})
      : abrirSomenteLink(dsLink, avisosDe(toastRef).linkInvalido);
  return (
    <>
      {!flFigura && (
        <SharedContainerListagemComponent>
          <SharedTextoSpanComponent>{dsTipoEvidencia}</SharedTextoSpanComponent>
          {dsComentario ? (
            <SharedTextoCaptionComponent style={styles.texto}>{dsComentario}</SharedTextoCaptionComponent>
          ) : null}
        </SharedContainerListagemComponent>
      )}
      {flFigura && dsLink ? (
        <Image
          source={{uri: dsLink}}
          accessibilityLabel="Imagem enviada"
          resizeMode="contain"
          style={styles.figura}
        />
      ) : null}
      <SharedButtonComponent onPress={() => void abrir()}>{dsBotao}</SharedButtonComponent>
    </>
  );
}

const styles = StyleSheet.create({
  folha: {padding: Metrics.doubleBaseMargin},
  texto: Fonts.size.set(12),
  figura: {width: '100%', height: 200, marginBottom: 15},
});
