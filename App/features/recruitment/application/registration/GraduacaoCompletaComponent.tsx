/*
 * Asks a post-graduate applicant whether she has a degree and when it was awarded, and has her
 * acknowledge that one is required. The answers go into `cadastro`, and `oQueFalta` judges them
 * there.
 */
import {View} from 'react-native';

import {SharedCheckboxComponent} from '@/shared/buttons/SharedCheckboxComponent';
import {SharedRadioGroupComponent} from '@/shared/buttons/SharedRadioGroupComponent';
import {SharedTextoBody1Component} from '@/shared/texts/SharedTextoBody1Component';
import {Colors} from '@/theme/Colors';
import {useCadastro, type ValorDoCadastro} from './Cadastro';
import {DateInputComponent} from './DateInputComponent';

/**
 * The values are booleans, so the chosen one can be stored as `flPossuiGraduacao` directly.
 */
const RESPOSTAS = [
  {texto: 'Sim', valor: true},
  {texto: 'Não', valor: false},
];

export function GraduacaoCompletaComponent({cadastro}: {cadastro: ValorDoCadastro}) {
  // Answering "Não" unmounts the date field along with its text. That is why a new answer also
  // clears `dtColacao`: otherwise the form would keep a date that the field, once back, no longer
  // shows. The date is stored as typed, even when incomplete.
  const flPossui = useCadastro(cadastro, ({flPossuiGraduacao}) => flPossuiGraduacao);
  const flAceite = useCadastro(cadastro, ({flAceiteTermos}) => flAceiteTermos);
  return (
    <View>
      <SharedTextoBody1Component>Possui graduação completa?</SharedTextoBody1Component>
      <SharedRadioGroupComponent
        opcoes={RESPOSTAS}
        defaultValue
        onExtrairKey={({valor}) => valor}
        renderItem={({texto}) => <SharedTextoBody1Component>{texto}</SharedTextoBody1Component>}
        onValueChange={flPossuiGraduacao => cadastro.change({flPossuiGraduacao, dtColacao: ''})}
      />
      {flPossui && (
        <DateInputComponent
          dsLabel="Data da colação *"
          flAceitaFuturo
          onChangeText={dtColacao => cadastro.change({dtColacao})}
        />
      )}
      <SharedCheckboxComponent
        flUsarContainer
        status={flAceite}
        dsCheckbox="Estou ciente de que é necessário ter colado grau na Graduação para efetuar a matrícula nesta Pós-Graduação e obter o certificado de Especialização."
        onPress={() => cadastro.change(({flAceiteTermos}) => ({flAceiteTermos: !flAceiteTermos}))}
      />
      {!flAceite && (
        <SharedTextoBody1Component cor={Colors.redRibbon}>(o aceite é obrigatório)</SharedTextoBody1Component>
      )}
    </View>
  );
}
