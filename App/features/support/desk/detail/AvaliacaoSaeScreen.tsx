/*
 * Lets the student rate a support ticket with stars and an optional remark. The screen holds no
 * state of its own: the hook owns the rating, the remark and the sending flag, and the fields
 * write back through its setters. The first button sends the rating, while the second leaves
 * without sending.
 */
import {StyleSheet} from 'react-native';

import type {ScreenProps} from '@/core/navigation/routeTypes';
import {SharedButtonComponent} from '@/shared/buttons/SharedButtonComponent';
import {CustomTextInput} from '@/shared/fields/CustomTextInput';
import {StarRating} from '@/shared/fields/StarRating';
import {SharedActivityIndicatorComponent} from '@/shared/lists/SharedActivityIndicatorComponent';
import {SharedContainerListagemComponent} from '@/shared/lists/SharedContainerListagemComponent';
import {ScreenFrame} from '@/shared/screens/ScreenFrame';
import {SharedTextoSpanComponent} from '@/shared/texts/SharedTextoSpanComponent';
import {SharedTituloTelaComponent} from '@/shared/texts/SharedTituloTelaComponent';
import {useAvaliacaoSaeScreenState} from './useAvaliacaoSaeScreenState';

/**
 * Serves both as the visible question and as the label of the stars, so the two stay the same.
 */
const QUESTAO = 'Avalie nosso atendimento:';

/**
 * While a rating is being sent, the indicator replaces both buttons, so it can be neither pressed
 * again nor cancelled midway. Before that, the send button stays disabled until nota has a value;
 * the remark isn't required.
 */
export default function AvaliacaoSaeScreen(props: ScreenProps<'AvaliacaoSaeScreen'>) {
  const {nota, setNota, observacao, setObservacao, flEnviando, avaliar, cancelar} =
    useAvaliacaoSaeScreenState(props);
  return (
    <ScreenFrame style={styles.conteudo}>
      <SharedTituloTelaComponent
        dsTitulo="Avaliar Atendimento"
        dsSubtitulo="Sua opinião é essencial: avalie, por gentileza, o atendimento deste protocolo com uma nota de 1 a 5 estrelas. Agradecemos sua participação!"
      />
      <SharedContainerListagemComponent containerStyle={styles.questao}>
        <SharedTextoSpanComponent textAlign="center">{QUESTAO}</SharedTextoSpanComponent>
        <StarRating label={QUESTAO} nota={nota} onNotaChange={setNota} />
        <CustomTextInput
          accessibilityLabel="Observação"
          placeholder="Observação"
          value={observacao}
          onChangeText={setObservacao}
        />
      </SharedContainerListagemComponent>
      {flEnviando ? (
        <SharedActivityIndicatorComponent />
      ) : (
        <>
          <SharedButtonComponent disabled={!nota} onPress={() => void avaliar()}>
            Avaliar
          </SharedButtonComponent>
          <SharedButtonComponent mode="outlined" onPress={cancelar}>
            Cancelar
          </SharedButtonComponent>
        </>
      )}
    </ScreenFrame>
  );
}

const styles = StyleSheet.create({conteudo: {gap: 12}, questao: {gap: 14}});
