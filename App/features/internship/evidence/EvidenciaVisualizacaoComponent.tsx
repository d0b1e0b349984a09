/*
 * Shows one piece of evidence in a bottom sheet and opens it on request. `aberturaDa` decides from
 * the evidence how it is presented: the button's text, whether a picture is drawn, and whether a
 * file is downloaded or just a link opened. The outer component waits for a choice, so the inner
 * one can rely on having the evidence.
 */
import {Image, StyleSheet, View} from 'react-native';

import type {EvidenciaEstagio} from '@/api/main/ambiente/estagioTypes';
import {useSend} from '@/core/hooks/useSend';
import {SharedButtonComponent} from '@/shared/buttons/SharedButtonComponent';
import {downloadNotices} from '@/shared/files/downloadNotices';
import {useDownloadState} from '@/shared/files/useDownloadState';
import {SharedContainerListagemComponent} from '@/shared/lists/SharedContainerListagemComponent';
import {SharedListagemPlaceHolderComponent} from '@/shared/lists/SharedListagemPlaceHolderComponent';
import type {BottomSheetContentProps} from '@/shared/sheets/SharedBottomSheetComponent';
import {SharedTextoCaptionComponent} from '@/shared/texts/SharedTextoCaptionComponent';
import {SharedTextoSpanComponent} from '@/shared/texts/SharedTextoSpanComponent';
import {SharedTituloTelaComponent} from '@/shared/texts/SharedTituloTelaComponent';
import {Metrics} from '@/theme/Metrics';
import {aberturaDa} from './aberturaDaEvidencia';
import {linkDoVideo} from './linkDoVideo';

interface Props extends Pick<BottomSheetContentProps, 'toastRef'> {
  /** Missing until the student has chosen one. */
  evidencia?: EvidenciaEstagio;
}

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

/**
 * `Required` makes the evidence mandatory here, which holds because the parent draws this
 * component only once it has one.
 */
function Evidencia({evidencia, toastRef}: Required<Props>) {
  const {baixarAbrirArquivo, abrirSomenteLink} = useDownloadState();
  const {dsTipoEvidencia, dsComentario, dsLink} = evidencia;
  const abertura = aberturaDa(evidencia);
  // Without a file to download, the evidence is treated as a video link, and the notice for an
  // invalid link goes along. Otherwise the promise resolves when the download calls `onEnd`. That
  // keeps the button loading for the whole download, since the result of `baixarAbrirArquivo`
  // itself is not awaited.
  const {send: abrir, flEnviando: flAbrindo} = useSend(async () => {
    const arquivo = abertura?.arquivo;
    if (!arquivo) return abrirSomenteLink(linkDoVideo(dsLink), downloadNotices(toastRef).linkInvalido);
    return new Promise<void>(onEnd => void baixarAbrirArquivo({dsUrl: dsLink, ...arquivo, toastRef, onEnd}));
  });
  // This exit has to stay below the hooks, because React needs them to run in the same order on
  // each render. Evidence that `aberturaDa` can't present leaves the sheet with just its title.
  if (!abertura) return null;

  // With `flFigura` the picture replaces the kind and the comment. If the link is missing, no
  // picture is drawn, but the button stays.
  const {dsBotao, flFigura} = abertura;
  return (
    <>
      {!flFigura && (
        <SharedContainerListagemComponent>
          <SharedTextoSpanComponent>{dsTipoEvidencia}</SharedTextoSpanComponent>
          {dsComentario ? <SharedTextoCaptionComponent>{dsComentario}</SharedTextoCaptionComponent> : null}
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
      <SharedButtonComponent loading={flAbrindo} onPress={() => void abrir()}>
        {dsBotao}
      </SharedButtonComponent>
    </>
  );
}

const styles = StyleSheet.create({
  folha: {padding: Metrics.doubleBaseMargin},
  figura: {width: '100%', height: 200, marginBottom: 15},
});
