import {createElement} from 'react';
import {ScrollView, StyleSheet, useWindowDimensions, View} from 'react-native';

import {HeaderComponent} from '../../../navigation/bar/HeaderComponent';
import {ToastHost} from '../../../shared/toasts/ToastHost';
import {ToastUtil} from '../../../shared/toasts/ToastUtil';
import {SharedTextoSpanComponent} from '../../../shared/texts/SharedTextoSpanComponent';
import {useTemaService} from '../../../theme/useTemaService';
import {getTitulo} from '../state/getTitulo';
import {PlayerDaAulaProvider, useAulaEmVigor, usePlayerDaAula} from '../state/PlayerDaAula';
import {VideoPlayerAulaComponent} from '../video/VideoPlayerAulaComponent';

/** The player page: there while a class is open, in whatever size. */
export default function PaginaDoPlayer() {
  return (
    <PlayerDaAulaProvider>
      <Pagina />
    </PlayerDaAulaProvider>
  );
}

function Pagina() {
  const {estado, fecharPlayer, toastRef} = usePlayerDaAula();
  const data = useAulaEmVigor(({data}) => data);
  const {colors} = useTemaService();
  const {width} = useWindowDimensions();
  return (
    <View pointerEvents="box-none" style={[styles.pagina, {backgroundColor: colors.surface}]}>
      {!estado.flFullScreen && !estado.flMinimizado && (
        <HeaderComponent flExibirVoltar flExibirBotoes={false} onVoltar={fecharPlayer} />
      )}
      <View style={{width, height: width * 0.5625}}>
        <VideoPlayerAulaComponent />
      </View>
      <ScrollView>
        <SharedTextoSpanComponent>{getTitulo(data)}</SharedTextoSpanComponent>
        {data?.renderListagem &&
          createElement(data.renderListagem, {
            key: data.aula.id,
            ...data.listagemProps,
            disciplina: data.disciplina,
            reproduzindoAtual: data.aula,
          })}
      </ScrollView>
      <ToastHost ref={toastRef} renderTypes={ToastUtil.renderTypes} />
    </View>
  );
}

const styles = StyleSheet.create({pagina: StyleSheet.absoluteFill});
