/*
 * Lets a student book an in-person orientation class and lists the bookings made so far. Data,
 * flags and handlers come from one state hook, so the component only decides what is visible:
 * first the type of booking, then the classes of that type, then the number of free places and the
 * button. While the lists load, placeholders stand in for the type menu and the history.
 */
import {StyleSheet, View} from 'react-native';

import {SharedButtonComponent} from '@/shared/buttons/SharedButtonComponent';
import {CustomSelectMenu} from '@/shared/fields/CustomSelectMenu';
import {SemConteudoComponent} from '@/shared/lists/SemConteudoComponent';
import {SharedContainerPlaceHolderComponent} from '@/shared/lists/SharedContainerPlaceHolderComponent';
import {SharedListagemPlaceHolderComponent} from '@/shared/lists/SharedListagemPlaceHolderComponent';
import {LoadFailure} from '@/shared/screens/LoadFailure';
import {ScreenFrame} from '@/shared/screens/ScreenFrame';
import {SharedSeparatorComponent} from '@/shared/texts/SharedSeparatorComponent';
import {SharedTextoH6Component} from '@/shared/texts/SharedTextoH6Component';
import {useTemaService} from '@/theme/useTemaService';
import {CartaoDoAgendamento} from './CartaoDoAgendamento';
import {rotuloDaTurma} from './turmas';
import {useAmbientacaoPresencialScreenState} from './useAmbientacaoPresencialScreenState';
import {VagasDaTurma} from './VagasDaTurma';

export default function AmbientacaoPresencialScreen() {
  const {colors} = useTemaService();
  const estado = useAmbientacaoPresencialScreenState();
  // `vagas` is undefined as long as the number of places is unknown, for instance after a failed
  // count. Only a known number of 0 or less disables the button, so a failed count doesn't keep
  // the student from trying to book.
  const {flFetching, flSalvando, quantidadeVagasEmAberto: vagas} = estado;
  // Three cases matter below: undefined (still loading, or no type chosen) shows neither menu nor
  // message, an empty list shows the message that there are no rooms, and a filled list shows the
  // menu of classes.
  const turmas = flFetching ? undefined : estado.turmasParaOpcaoSelecionada;
  // Both menus are disabled during a save, so that the choice can't change under a booking that is
  // on its way.
  return (
    <ScreenFrame fundo={colors.surface}>
      <SharedTextoH6Component accessibilityRole="header" style={styles.titulo}>
        Agendar
      </SharedTextoH6Component>
      <LoadFailure load={{...estado, data: undefined}} />
      <View style={styles.formulario}>
        {flFetching ? (
          <SharedContainerPlaceHolderComponent height={45} />
        ) : (
          <CustomSelectMenu
            placeholder="Opções de agendamento"
            data={estado.tiposAgendamentos}
            value={estado.tipoAgendamentoSelecionado}
            valueExtractor={tipo => tipo}
            labelExtractor={tipo => String(tipo).toLowerCase() || 'Selecione'}
            onChangeText={estado.onChangeTipoAgendamentoSelecionado}
            disabled={flSalvando}
          />
        )}
        {turmas?.length === 0 && <SemConteudoComponent texto="Não há salas disponíveis para essa opção." />}
        {turmas && turmas.length > 0 && (
          <CustomSelectMenu
            placeholder="Salas"
            multiline
            data={turmas}
            value={estado.turmaSelecionada}
            valueExtractor={turma => turma}
            labelExtractor={rotuloDaTurma}
            onChangeText={estado.onChangeTurmaSelecionada}
            disabled={flSalvando}
          />
        )}
        <VagasDaTurma vagas={vagas} />
        <SharedButtonComponent
          loading={estado.flFetchingQuantidadeVagas || flSalvando}
          disabled={!estado.turmaSelecionada || (vagas !== undefined && vagas <= 0)}
          onPress={estado.onAgendarPress}>
          Agendar
        </SharedButtonComponent>
      </View>
      <SharedSeparatorComponent />
      <SharedTextoH6Component accessibilityRole="header" style={styles.titulo}>
        Histórico de agendamentos
      </SharedTextoH6Component>
      {flFetching ? (
        <SharedListagemPlaceHolderComponent qtItens={5} />
      ) : (
        estado.historicoAgendamentos.map(agendamento => (
          <CartaoDoAgendamento
            key={agendamento.id}
            agendamento={agendamento}
            onDeletar={() => estado.onDeletarPress(agendamento)}
          />
        ))
      )}
    </ScreenFrame>
  );
}

const styles = StyleSheet.create({
  titulo: {fontWeight: 'bold', marginBottom: 10},
  formulario: {gap: 10},
});
