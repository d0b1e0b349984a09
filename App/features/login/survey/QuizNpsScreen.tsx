/*
 * Shows the survey that an access rule asks for: a question with score tiles, an optional choice
 * between yes and no, and a text field for the reason. The rule comes from the route's parameters;
 * `useQuizNpsScreenState` reads the survey out of it, collects the answers and sends them. The
 * button to continue stays disabled until the hook allows it.
 */
import {Image, StyleSheet, View} from 'react-native';

import type {ScreenProps} from '@/core/navigation/routeTypes';
import {HeaderComponent} from '@/navigation/bar/HeaderComponent';
import {SharedButtonComponent} from '@/shared/buttons/SharedButtonComponent';
import {SharedRadioComponent} from '@/shared/buttons/SharedRadioComponent';
import {CustomTextAreaInput} from '@/shared/fields/CustomTextAreaInput';
import {ScreenFrame} from '@/shared/screens/ScreenFrame';
import {SharedEspacoVerticalComponent} from '@/shared/texts/SharedEspacoVerticalComponent';
import {SharedTextoCaptionComponent} from '@/shared/texts/SharedTextoCaptionComponent';
import {SharedTextoH6Component} from '@/shared/texts/SharedTextoH6Component';
import {SharedTextoSpanComponent} from '@/shared/texts/SharedTextoSpanComponent';
import {SharedTituloTelaComponent} from '@/shared/texts/SharedTituloTelaComponent';
import {Metrics} from '@/theme/Metrics';
import {moderateScale} from '@/theme/moderateScale';
import {NotasComponent} from './NotasComponent';
import {useQuizNpsScreenState} from './useQuizNpsScreenState';

/**
 * The screen compares these values with `===`. Before the first choice the state is undefined,
 * which equals neither of them, so "Não" doesn't look chosen.
 */
const simNao = [
  {dsLabel: 'Sim', valor: true},
  {dsLabel: 'Não', valor: false},
];

export default function QuizNpsScreen({route}: ScreenProps<'QuizNpsScreen'>) {
  // `nrNota` is undefined until a tile is tapped. The line with the chosen score must test for
  // just that, because 0 is a valid score and would be hidden by a plain truth test.
  const {pesquisa, nrNota, ...state} = useQuizNpsScreenState(route.params.regraAcessoAtiva.regra);
  // The text field gets no value from the state; it only reports its changes. An empty description
  // still leaves it a spoken label, "Mensagem". The header has its own back handler, which starts
  // over at the splash screen instead of showing the previous screen.
  return (
    <View style={styles.tela}>
      <HeaderComponent flExibirVoltar flExibirBotoes={false} onVoltar={state.onVoltar} />
      <ScreenFrame>
        <SharedTituloTelaComponent dsTitulo={pesquisa.nmRegra} />
        {pesquisa.urlBanner ? (
          <Image source={{uri: pesquisa.urlBanner}} style={styles.banner} resizeMode="cover" />
        ) : null}
        <SharedEspacoVerticalComponent height={30} />
        <SharedTextoH6Component>{pesquisa.pergunta}</SharedTextoH6Component>
        <NotasComponent notas={pesquisa.notas} selecionada={nrNota} onSelecionar={state.setNrNota} />
        {pesquisa.flSimNao && (
          <View style={styles.simNao} accessibilityRole="radiogroup">
            {simNao.map(({dsLabel, valor}) => (
              <SharedRadioComponent
                key={dsLabel}
                accessibilityLabel={dsLabel}
                status={state.dsOpcaoSelecionada === valor}
                onPress={() => state.setDsOpcaoSelecionada(valor)}>
                <SharedTextoSpanComponent>{dsLabel}</SharedTextoSpanComponent>
              </SharedRadioComponent>
            ))}
          </View>
        )}
        {nrNota !== undefined && (
          <SharedTextoCaptionComponent>{`opção selecionada: ${nrNota}`}</SharedTextoCaptionComponent>
        )}
        <SharedEspacoVerticalComponent />
        <SharedTextoH6Component>{pesquisa.textoDescricao}</SharedTextoH6Component>
        <CustomTextAreaInput
          mode="outlined"
          multiline
          height={100}
          maxLength={200}
          placeholder="Digite sua mensagem"
          accessibilityLabel={pesquisa.textoDescricao || 'Mensagem'}
          onChangeText={state.setDsMotivoNota}
        />
        <SharedEspacoVerticalComponent />
        <SharedButtonComponent
          loading={state.loading}
          disabled={!state.flPodeContinuar}
          onPress={() => void state.onContinuarPress()}>
          Continuar
        </SharedButtonComponent>
      </ScreenFrame>
    </View>
  );
}

/**
 * The negative margin widens the banner on both sides by `Metrics.doubleBaseMargin`, past the
 * edges of the content around it.
 */
const styles = StyleSheet.create({
  tela: {flex: 1},
  banner: {alignSelf: 'stretch', height: moderateScale(150), marginHorizontal: -Metrics.doubleBaseMargin},
  simNao: {flexDirection: 'row', gap: 20},
});
