/*
 * Loads the on-campus subjects of the student's current course and shows them as wrapping cards. A
 * press on a card logs the subject, stores it and opens a bottom sheet that receives it as a prop.
 * The sheet stands beside the screen frame, not inside it, and serves all cards.
 */
import {useRef, useState} from 'react';
import {StyleSheet, View} from 'react-native';

import type {FrequenciaPresencialDisciplina} from '@/api/main/lyceum/notasTypes';
import {mainApi} from '@/api/main/MainApi';
import {useLoad} from '@/core/hooks/useLoad';
import {useGlobalContextService} from '@/core/session/GlobalContextProvider';
import {LoadedContent} from '@/shared/screens/LoadedContent';
import {ScreenFrame} from '@/shared/screens/ScreenFrame';
import {type BottomSheetRef, SharedBottomSheetComponent} from '@/shared/sheets/SharedBottomSheetComponent';
import {SharedTituloTelaComponent} from '@/shared/texts/SharedTituloTelaComponent';
import {Carregando} from './Carregando';
import {CartaoFrequenciaPresencial} from './CartaoFrequenciaPresencial';
import {registrarDetalhe} from './eventosFrequencia';
import {ResumoFrequenciaPresencialComponent} from './ResumoFrequenciaPresencialComponent';

export function FrequenciaPresencialComponent() {
  const {cdCurso} = useGlobalContextService();
  const {frequenciaPresencial} = mainApi();
  // Without a course code no request is sent; the load gets a successful empty result instead, so
  // the student sees the empty text and not a failure. The code is also given as the load's key,
  // because the request depends on it and the code can change while the component is mounted.
  const carga = useLoad<FrequenciaPresencialDisciplina[]>(
    async () => (cdCurso ? frequenciaPresencial(cdCurso) : {ok: true, data: []}),
    {key: cdCurso},
  );
  const folhaRef = useRef<BottomSheetRef>(null);
  // Undefined until the first press, which is why componentProps is guarded: the detail component
  // destructures the subject and would throw without one.
  const [aulaSelecionada, setAulaSelecionada] = useState<FrequenciaPresencialDisciplina>();

  // Opening goes through the ref, so the sheet has to be mounted by then; it is rendered
  // unconditionally for that reason.
  const abrir = (disciplina: FrequenciaPresencialDisciplina) => {
    registrarDetalhe(disciplina.DISCIPLINA);
    setAulaSelecionada(disciplina);
    folhaRef.current?.open();
  };

  return (
    <>
      <ScreenFrame loads={[carga]}>
        <SharedTituloTelaComponent dsTitulo="Frequência" />
        <LoadedContent load={carga} placeholder={<Carregando />} empty="Nenhuma frequência encontrada">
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
        </LoadedContent>
      </ScreenFrame>
      <SharedBottomSheetComponent
        ref={folhaRef}
        component={ResumoFrequenciaPresencialComponent}
        componentProps={aulaSelecionada && {aulaSelecionada}}
        bottomSheetProps={{flBorderRadius: true, animationType: 'fade', closeOnDragDown: true, padding: 10}}
      />
    </>
  );
}

/**
 * Only columns get a gap here; on a phone each card has a full-width basis and so takes its own
 * line.
 */
const styles = StyleSheet.create({cartoes: {flexDirection: 'row', flexWrap: 'wrap', columnGap: 10}});
