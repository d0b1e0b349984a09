/*
 * Shows the enrolments that the CPF search has found, one card for each, below a greeting and
 * above a bar with contact links. The list arrives ready in the route parameters, so nothing is
 * loaded here. The state hook supplies what happens when the header button, a card or the contact
 * bar is pressed.
 */
import {StyleSheet, View} from 'react-native';

import type {ScreenProps} from '@/core/navigation/routeTypes';
import {capitalize, primeiroNome} from '@/core/texts/names';
import {BarButton} from '@/navigation/bar/BarButton';
import {HeaderComponent} from '@/navigation/bar/HeaderComponent';
import {SemConteudoComponentRefresh} from '@/shared/lists/SemConteudoComponentRefresh';
import {ScreenFrame} from '@/shared/screens/ScreenFrame';
import {SharedTextoBody1Component} from '@/shared/texts/SharedTextoBody1Component';
import {SharedTextoH5Component} from '@/shared/texts/SharedTextoH5Component';
import {useTemaService} from '@/theme/useTemaService';
import {CartaoDaInscricao} from './CartaoDaInscricao';
import {RodapeDeContato} from './RodapeDeContato';
import {useCaptacaoAcompanhamentoListagemState} from './useCaptacaoAcompanhamentoListagemState';

type Props = ScreenProps<'CaptacaoAcompanhamentoListagemScreen'>;

export default function CaptacaoAcompanhamentoListagemScreen({route}: Props) {
  // The greeting takes the name from the first entry, so the entries are expected to belong to one
  // applicant. The list may be empty: `inscricoes[0]?.` then yields no name, and the text for an
  // empty list appears.
  const inscricoes = route.params.data;
  const {colors} = useTemaService();
  const state = useCaptacaoAcompanhamentoListagemState(inscricoes);
  // The position can serve as the key because the cards are neither sorted nor filtered here;
  // otherwise a key from the enrolment itself would be needed. The footer gets the whole state
  // spread over it, so its two props must keep the names that the hook returns.
  return (
    <View style={styles.tela}>
      <HeaderComponent
        flExibirVoltar
        flConsultarUsuariosParaBotaoSair={false}
        customHeaderRight={
          <BarButton icon="close" label="Sair" color={colors.onSurface} onPress={state.onSairPress} />
        }
      />
      <ScreenFrame>
        <View style={styles.boasVindas}>
          <SharedTextoH5Component accessibilityRole="header">
            Seja bem-vindo(a), {primeiroNome(capitalize(inscricoes[0]?.nmCandidato, true))}!
          </SharedTextoH5Component>
          <SharedTextoBody1Component>
            Você está a um passo de fazer parte da melhor EAD do Brasil!
          </SharedTextoBody1Component>
        </View>
        {inscricoes.length === 0 && <SemConteudoComponentRefresh texto="Não há inscrições realizadas." />}
        {inscricoes.map((inscricao, posicao) => (
          <CartaoDaInscricao
            key={posicao}
            inscricao={inscricao}
            onPress={() => state.onFinalizarMatricula(inscricao)}
          />
        ))}
      </ScreenFrame>
      <RodapeDeContato {...state} />
    </View>
  );
}

const styles = StyleSheet.create({tela: {flex: 1}, boasVindas: {gap: 4, marginBottom: 20}});
