import {useRef, useState} from 'react';
import {StyleSheet, View} from 'react-native';

import {useMainApi} from '../../../api/main/MainApi';
import type {FrequenciaPresencialDisciplina} from '../../../api/main/lyceum/notasTypes';
import {useLoad} from '../../../core/hooks/useLoad';
import {useGlobalContextService} from '../../../core/session/GlobalContextProvider';
import {Conteudo} from '../../../shared/screens/Conteudo';
import {Tela} from '../../../shared/screens/Tela';
import {
  type BottomSheetRef,
  SharedBottomSheetComponent,
} from '../../../shared/sheets/SharedBottomSheetComponent';
import {SharedTituloTelaComponent} from '../../../shared/texts/SharedTituloTelaComponent';
import {CartaoFrequenciaPresencial} from './CartaoFrequenciaPresencial';
import {Carregando} from './Carregando';
import {registrarDetalhe} from './eventosFrequencia';
import {ResumoFrequenciaPresencialComponent} from './ResumoFrequenciaPresencialComponent';

/** Shows for each subject how many classes a student on campus has missed, and how many they may miss. */
export function FrequenciaPresencialComponent() {
  const {cdCurso} = useGlobalContextService();
  const {frequenciaPresencial} = useMainApi();
  const carga = useLoad<FrequenciaPresencialDisciplina[]>(
    async () => (cdCurso ? frequenciaPresencial(cdCurso) : {ok: true, data: []}),
    {key: cdCurso},
  );
  const folhaRef = useRef<BottomSheetRef>(null);
  const [aulaSelecionada, setAulaSelecionada] = useState<FrequenciaPresencialDisciplina>();

  const abrir = (disciplina: FrequenciaPresencialDisciplina) => {
    registrarDetalhe(disciplina.DISCIPLINA);
    setAulaSelecionada(disciplina);
    folhaRef.current?.open();
  };

  return (
    <>
      <Tela cargas={[carga]}>
        <SharedTituloTelaComponent dsTitulo="Frequência" />
        <Conteudo carga={carga} carregando={<Carregando />} vazio="Nenhuma frequência encontrada">
          {disciplinas => (
            <View style={styles.cartoes}>
              {disciplinas.map((disciplina, posicao) => (
                <CartaoFrequenciaPresencial
                  key={posicao}
                  disciplina={disciplina}
                  onPress={() => abrir(disciplina)}
                />
              ))}
            </View>
          )}
        </Conteudo>
      </Tela>
      <SharedBottomSheetComponent
        ref={folhaRef}
        component={ResumoFrequenciaPresencialComponent}
        componentProps={aulaSelecionada && {aulaSelecionada}}
        bottomSheetProps={{flBorderRadius: true, animationType: 'fade', closeOnDragDown: true, padding: 10}}
      />
    </>
  );
}

const styles = StyleSheet.create({cartoes: {flexDirection: 'row', flexWrap: 'wrap', columnGap: 10}});
