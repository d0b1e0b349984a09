/*
 * Draws one block of a life project section from whichever parts it has, in a fixed order: upper
 * image, title, text, video, component, lower image. A missing part leaves no gap, because its
 * padding goes with it. The block says what to show, flPerto whether the web page may load yet.
 */
import {StyleSheet, View} from 'react-native';

import {SharedTextoH6Component} from '@/shared/texts/SharedTextoH6Component';
import {SharedTextoSpanComponent} from '@/shared/texts/SharedTextoSpanComponent';
import {CustomWebView} from '@/shared/web/CustomWebView';
import {moderateScale} from '@/theme/moderateScale';
import type {ConteudoAtividadeProps} from '../menu/ItemMenuAtividades';
import type {BlocoConteudoVyra} from './contents/BlocoConteudoVyra';

interface Props {
  bloco: BlocoConteudoVyra;
  /** The page with the video loads only once the student has scrolled this far. */
  flPerto: boolean;
  /**
   * Props of the surrounding sheet, meant for the component embedded in the block.
   */
  daFolha: ConteudoAtividadeProps;
}

export function BlocoVyra({bloco, flPerto, daFolha}: Props) {
  // Renamed with a capital because JSX takes a lower-case tag for a built-in element.
  const {dsTitulo, dsTexto, cdLink, componente: Componente, propsComponente} = bloco;
  const {imagemSuperior: ImagemSuperior, imagemInferior: ImagemInferior} = bloco;
  // daFolha is spread after propsComponente, so on a shared name the sheet's value wins.
  return (
    <>
      {ImagemSuperior && (
        <View style={styles.parte}>
          <ImagemSuperior style={styles.imagemSuperior} />
        </View>
      )}
      {dsTitulo ? (
        <SharedTextoH6Component role="heading" style={styles.parte}>
          {dsTitulo}
        </SharedTextoH6Component>
      ) : null}
      {dsTexto ? <SharedTextoSpanComponent>{dsTexto}</SharedTextoSpanComponent> : null}
      {cdLink && (
        <View style={styles.parte}>
          <View style={styles.video}>{flPerto && <CustomWebView source={{uri: cdLink}} />}</View>
        </View>
      )}
      {Componente && (
        <View style={styles.parte}>
          <Componente {...propsComponente} {...daFolha} />
        </View>
      )}
      {ImagemInferior && (
        <View style={styles.parte}>
          <ImagemInferior style={styles.imagemInferior} />
        </View>
      )}
    </>
  );
}

/**
 * The video's box has its height even while it is empty, so the blocks below don't jump when the
 * page loads.
 */
const styles = StyleSheet.create({
  parte: {paddingVertical: 10},
  imagemSuperior: {width: '100%', height: moderateScale(300)},
  imagemInferior: {width: '100%', height: moderateScale(500)},
  video: {height: moderateScale(200)},
});
