/*
 * Shows the chosen course and study centre, the progress steps, the ways of entry and, below them,
 * the registration form. `useFormaDeIngresso` holds the choice: a press on a button goes to
 * `onEscolher`, and the `forma` that comes back marks the button and opens the form. The course
 * and the centre come from the enrolment context.
 */
import {StyleSheet, View} from 'react-native';

import {SharedButtonComponent} from '@/shared/buttons/SharedButtonComponent';
import {SharedContainerListagemComponent} from '@/shared/lists/SharedContainerListagemComponent';
import {SharedTextoBody1Component} from '@/shared/texts/SharedTextoBody1Component';
import {SharedTextoH6Component} from '@/shared/texts/SharedTextoH6Component';
import {Colors} from '@/theme/Colors';
import {readableColor} from '@/theme/readableColor';
import {useTemaService} from '@/theme/useTemaService';
import {CadastroStepsComponent} from '../../flow/CadastroStepsComponent';
import {useCaptacaoInscricaoContextService} from '../../flow/CaptacaoInscricaoContext';
import {PaginaClara} from '../PaginaClara';
import {CadastroInscricaoComponent} from './CadastroInscricaoComponent';
import {opcoesFormaDeIngresso} from './opcoesDoCadastro';
import {useFormaDeIngresso} from './useFormaDeIngresso';

export default function CaptacaoInscricaoCadastroCandidatoScreen() {
  const {colors} = useTemaService();
  // Either may be absent, and the optional chaining then leaves the title empty and the centre
  // line with just its label.
  const {cursoSelecionado, cidadeSelecionada} = useCaptacaoInscricaoContextService();
  // The buttons appear for `isGraduacao` alone, while the form waits for a `forma` whatever the
  // course. For other courses the hook itself has to supply one, or no form is shown.
  const {isGraduacao, forma, etapaAtual, onEscolher} = useFormaDeIngresso();
  return (
    <PaginaClara>
      <SharedContainerListagemComponent>
        <SharedTextoH6Component style={styles.forte}>{cursoSelecionado?.nmCurso}</SharedTextoH6Component>
        <SharedTextoBody1Component>Polo: {cidadeSelecionada?.nmPolo}</SharedTextoBody1Component>
      </SharedContainerListagemComponent>
      <CadastroStepsComponent etapaAtual={etapaAtual} />
      {isGraduacao && (
        <View style={styles.formas}>
          <SharedTextoH6Component style={styles.forte}>Escolher forma de ingresso</SharedTextoH6Component>
          {opcoesFormaDeIngresso.map(opcao => {
            // Compares by identity, so `forma` has to be one of the objects in
            // `opcoesFormaDeIngresso`. A copy with the same `value` would leave its button
            // unmarked.
            const flEscolhida = opcao === forma;
            return (
              <SharedButtonComponent
                key={opcao.value}
                mode="outlined"
                aria-selected={flEscolhida}
                buttonColor={flEscolhida ? Colors.cello : Colors.transparent}
                textColor={flEscolhida ? Colors.amber : readableColor(Colors.cello, colors)}
                onPress={() => onEscolher(opcao)}>
                {opcao.label}
              </SharedButtonComponent>
            );
          })}
        </View>
      )}
      {forma && (
        <>
          <SharedTextoH6Component style={styles.forte}>
            Preencha os campos abaixo e fique atento ao seu e-mail!
          </SharedTextoH6Component>
          <CadastroInscricaoComponent forma={forma} />
        </>
      )}
    </PaginaClara>
  );
}

const styles = StyleSheet.create({formas: {gap: 8}, forte: {fontWeight: 'bold'}});
