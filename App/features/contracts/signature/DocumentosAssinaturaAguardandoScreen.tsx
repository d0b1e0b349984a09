/*
 * Tells the student whether the legal guardian has signed the contract yet. useAguardandoState
 * supplies the answer, the deadline and the button's text and action, and this component picks the
 * matching view. The button is present in all states, so there is a way to act even while the
 * answer is unknown.
 */
import {StyleSheet} from 'react-native';

import type {ScreenProps} from '@/core/navigation/routeTypes';
import {SharedButtonComponent} from '@/shared/buttons/SharedButtonComponent';
import {SharedActivityIndicatorComponent} from '@/shared/lists/SharedActivityIndicatorComponent';
import {ScreenFrame} from '@/shared/screens/ScreenFrame';
import {SharedTextoBody1Component} from '@/shared/texts/SharedTextoBody1Component';
import {SharedTituloTelaComponent} from '@/shared/texts/SharedTituloTelaComponent';
import {dia} from '../forms/dia';
import {useAguardandoState} from './useAguardandoState';

export default function DocumentosAssinaturaAguardandoScreen({
  route: {params},
}: ScreenProps<'DocumentosAssinaturaAguardandoScreen'>) {
  // flAssinado has three values: undefined shows the spinner, true the success title and false the
  // waiting title. That is why the conditions below compare strictly; a plain falsy test would
  // claim a missing signature before the answer is known.
  const {flAssinado, flConcluindo, dtExpiracao, dsBotao, onBotaoPress} = useAguardandoState(params ?? {});
  // The sentence with the date appears only while the signature is missing and dia gives a
  // non-empty text.
  const limite = dia(dtExpiracao);
  return (
    <ScreenFrame style={styles.centro}>
      {flAssinado === undefined && <SharedActivityIndicatorComponent />}
      {flAssinado === true && (
        <SharedTituloTelaComponent
          dsTitulo="Contrato assinado!"
          dsSubtitulo="O contrato foi assinado com sucesso."
        />
      )}
      {flAssinado === false && (
        <SharedTituloTelaComponent
          dsTitulo="Aguardando assinatura do responsável"
          dsSubtitulo="Enviamos o contrato para o e-mail do responsável legal cadastrado. Enquanto não houver a assinatura, a navegação no Norvel ficará bloqueada."
        />
      )}
      {flAssinado === false && limite ? (
        <SharedTextoBody1Component>
          {`Caso seja necessário alterar algum dado, aguarde até ${limite} para realizar a modificação.`}
        </SharedTextoBody1Component>
      ) : null}
      <SharedButtonComponent style={styles.botao} loading={flConcluindo} onPress={onBotaoPress}>
        {dsBotao}
      </SharedButtonComponent>
    </ScreenFrame>
  );
}

const styles = StyleSheet.create({centro: {justifyContent: 'center'}, botao: {marginTop: 24}});
