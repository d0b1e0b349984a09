/*
 * Lists the mock exams of the chosen tab and opens an answer key in a sheet of its own.
 * useSimuladoEnadeComponentState supplies the list and decides what each exam allows, and
 * useGabarito prepares the page that the sheet shows. Both meet in the cards, which get a handler
 * just for what is possible at the moment.
 */
import {StyleSheet, View} from 'react-native';

import {SharedToggleComponent} from '@/shared/buttons/SharedToggleComponent';
import {LoadedContent} from '@/shared/screens/LoadedContent';
import {type BottomSheetRef, SharedBottomSheetComponent} from '@/shared/sheets/SharedBottomSheetComponent';
import {SharedWebviewFormData} from '@/shared/web/SharedWebviewFormData';
import {CartaoSimulado} from './CartaoSimulado';
import {useGabarito} from './useGabarito';
import {useSimuladoEnadeComponentState} from './useSimuladoEnadeComponentState';

/**
 * parentBottomSheet is the sheet that is closed when an exam is started. It is a different one
 * from the answer key's sheet, which this component renders itself.
 */
export default function SimuladoEnadeComponent({parentBottomSheet}: {parentBottomSheet: BottomSheetRef}) {
  const {agendamentos, dsAba, onToogleChange, podeIniciar, temGabarito, iniciar} =
    useSimuladoEnadeComponentState(parentBottomSheet);
  const {sheet, cdHtml, onVisualizarGabarito} = useGabarito();
  return (
    <View style={styles.conteudo}>
      <SharedToggleComponent
        dsLabelPrimario={'Simulados\nativos'}
        dsLabelSecundario={'Simulados\nencerrados'}
        onChange={onToogleChange}
      />
      <View>
        <LoadedContent load={agendamentos} empty={`No momento, não há simulados ${dsAba}.`}>
          {lista =>
            lista.map(simulado => {
              // An exam without idQuestionarioAluno gets no answer key button, whatever
              // temGabarito says, because the page can't be requested without that id.
              const {id, idQuestionarioAluno} = simulado;
              return (
                <CartaoSimulado
                  key={id}
                  simulado={simulado}
                  onIniciar={podeIniciar(simulado) ? () => iniciar(simulado) : undefined}
                  onGabarito={
                    idQuestionarioAluno && temGabarito(simulado)
                      ? () => onVisualizarGabarito(idQuestionarioAluno)
                      : undefined
                  }
                />
              );
            })
          }
        </LoadedContent>
      </View>
      <SharedBottomSheetComponent
        ref={sheet}
        component={SharedWebviewFormData}
        canScroll={false}
        componentProps={{cdHtml, byPassEncode: true}}
      />
    </View>
  );
}

const styles = StyleSheet.create({conteudo: {padding: 10, gap: 15}});
