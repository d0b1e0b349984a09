/*
 * Loads two attendance lists side by side and shows each in its own accordion, with one bottom
 * sheet shared by both. A press in either list runs through the same handler, which logs it,
 * stores the row and opens the sheet. The stored row then reaches the sheet's content as a prop.
 */
import {useRef, useState} from 'react';

import type {ConsultaFrequenciaEad, FrequenciaEad} from '@/api/main/lyceum/notasTypes';
import {mainApi} from '@/api/main/MainApi';
import {useLoad} from '@/core/hooks/useLoad';
import {SharedAccordionComponent} from '@/shared/accordions/SharedAccordionComponent';
import {LoadedContent} from '@/shared/screens/LoadedContent';
import {ScreenFrame} from '@/shared/screens/ScreenFrame';
import {type BottomSheetRef, SharedBottomSheetComponent} from '@/shared/sheets/SharedBottomSheetComponent';
import {SharedTituloTelaComponent} from '@/shared/texts/SharedTituloTelaComponent';
import {ConteudoAccordionFrequenciaComponent} from './ConteudoAccordionFrequenciaComponent';
import {registrarDetalhe} from './eventosFrequencia';
import {ResumoFrequenciaEadComponent} from './ResumoFrequenciaEadComponent';

/**
 * Each call makes a load of its own, so one list can still be waiting while the other is shown. A
 * null cdShortname asks for the list and not for one subject's detail.
 */
const useFrequencia = (cdTela: ConsultaFrequenciaEad['cdTela']) => {
  const {getFrequenciaEad} = mainApi();
  return useLoad(() => getFrequenciaEad<FrequenciaEad>({cdTela, nmAcao: 'ACESSO_TELA', cdShortname: null}));
};

export function FrequenciaEadComponent() {
  const sobDemandas = useFrequencia('AO_VIVO');
  const conceituais = useFrequencia('CONCEITUAL');
  const folhaRef = useRef<BottomSheetRef>(null);
  const [aulaSelecionada, setAulaSelecionada] = useState<FrequenciaEad>();

  // The row is stored in the same handler that opens the sheet, so the content gets the row just
  // pressed. Until the first press there is no row, and componentProps stays undefined.
  const abrir = (aula: FrequenciaEad) => {
    registrarDetalhe(aula.CD_SHORTNAME);
    setAulaSelecionada(aula);
    folhaRef.current?.open();
  };
  // A plain function called during render, not a component: defined as a component here, it would
  // be a new type on each render and its accordion would lose its state. An empty list leaves the
  // accordion in place with nothing inside.
  const secao = (dsTitulo: string, carga: typeof conceituais) => (
    <SharedAccordionComponent dsTitulo={dsTitulo}>
      <LoadedContent load={carga} empty={<></>}>
        {linhas => <ConteudoAccordionFrequenciaComponent linhas={linhas} onPress={abrir} />}
      </LoadedContent>
    </SharedAccordionComponent>
  );

  return (
    <>
      <ScreenFrame loads={[sobDemandas, conceituais]}>
        <SharedTituloTelaComponent dsTitulo="Frequência" />
        {secao('AO VIVO E SOB DEMANDA', sobDemandas)}
        {secao('CONCEITUAL', conceituais)}
      </ScreenFrame>
      <SharedBottomSheetComponent
        ref={folhaRef}
        component={ResumoFrequenciaEadComponent}
        componentProps={aulaSelecionada && {aulaSelecionada}}
        bottomSheetProps={{flBorderRadius: true, animationType: 'fade', closeOnDragDown: true, padding: 10}}
      />
    </>
  );
}
