/*
 * Lets the student choose between the light theme, the dark theme and the setting of the phone.
 * The component keeps no state: the theme service supplies the current choice, which marks the
 * matching option, and a press hands the new id back to it.
 */
import {StyleSheet, View} from 'react-native';

import {SharedRadioComponent} from '@/shared/buttons/SharedRadioComponent';
import {SharedContainerListagemComponent} from '@/shared/lists/SharedContainerListagemComponent';
import {SharedTextoCaptionComponent} from '@/shared/texts/SharedTextoCaptionComponent';
import {SharedTextoSpanComponent} from '@/shared/texts/SharedTextoSpanComponent';
import {AparenciaTipos} from '@/theme/AparenciaTipos';
import {Metrics} from '@/theme/Metrics';
import {useTemaService} from '@/theme/useTemaService';

/**
 * The order here is the order on the screen. Only the last option has a subtitle, so `dsSubtitulo`
 * is undefined for the other two and no caption is rendered for them.
 */
const opcoes = [
  {id: AparenciaTipos.light, dsTitulo: 'Modo Claro'},
  {id: AparenciaTipos.dark, dsTitulo: 'Modo Escuro'},
  {
    id: AparenciaTipos.default,
    dsTitulo: 'Configuração do celular',
    dsSubtitulo: 'O aplicativo usará as mesmas configurações do celular',
  },
];

export function AparenciaComponent() {
  const {tipoTema, definirTema} = useTemaService();
  return (
    <View style={styles.conteudo}>
      {opcoes.map(({id, dsTitulo, dsSubtitulo}) => (
        <SharedContainerListagemComponent key={id}>
          <SharedRadioComponent
            status={tipoTema === id}
            accessibilityLabel={dsTitulo}
            onPress={() => definirTema(id)}>
            <View style={styles.textos}>
              <SharedTextoSpanComponent>{dsTitulo}</SharedTextoSpanComponent>
              {dsSubtitulo && <SharedTextoCaptionComponent>{dsSubtitulo}</SharedTextoCaptionComponent>}
            </View>
          </SharedRadioComponent>
        </SharedContainerListagemComponent>
      ))}
    </View>
  );
}

/**
 * Views in React Native don't shrink by default; `flexShrink` lets the text block narrow so that
 * the long subtitle can wrap.
 */
const styles = StyleSheet.create({
  conteudo: {padding: Metrics.marginMaxima},
  textos: {flexShrink: 1},
});
