import {useRef, useState} from 'react';

import {useMainApi} from '../../../api/main/MainApi';
import type {ConsultaFrequenciaEad, FrequenciaEad} from '../../../api/main/lyceum/notasTypes';
import {useLoad} from '../../../core/hooks/useLoad';
import {SharedAccordionComponent} from '../../../shared/accordions/SharedAccordionComponent';
import {Conteudo} from '../../../shared/screens/Conteudo';
import {Tela} from '../../../shared/screens/Tela';
import {
  type BottomSheetRef,
  SharedBottomSheetComponent,
} from '../../../shared/sheets/SharedBottomSheetComponent';
import {SharedTituloTelaComponent} from '../../../shared/texts/SharedTituloTelaComponent';
import {ConteudoAccordionFrequenciaComponent} from './ConteudoAccordionFrequenciaComponent';
import {registrarDetalhe} from './eventosFrequencia';
import {ResumoFrequenciaEadComponent} from './ResumoFrequenciaEadComponent';

const useFrequencia = (cdTela: ConsultaFrequenciaEad['cdTela']) => {
  const {getFrequenciaEad} = useMainApi();
  return useLoad(() => getFrequenciaEad<FrequenciaEad>({cdTela, nmAcao: 'ACESSO_TELA', cdShortname: null}));
};

/** Shows for each subject the online classes that the student has watched. */
export function FrequenciaEadComponent() {
  const sobDemandas = useFrequencia('AO_VIVO');
  const conceituais = useFrequencia('CONCEITUAL');
  const folhaRef = useRef<BottomSheetRef>(null);
  const [aulaSelecionada, setAulaSelecionada] = useState<FrequenciaEad>();

  const abrir = (aula: FrequenciaEad) => {
    registrarDetalhe(aula.CD_SHORTNAME);
    setAulaSelecionada(aula);
    folhaRef.current?.open();
  };
  const secao = (dsTitulo: string, carga: typeof conceituais) => (
    <SharedAccordionComponent dsTitulo={dsTitulo}>
      <Conteudo carga={carga} vazio={<></>}>
        {linhas => <ConteudoAccordionFrequenciaComponent linhas={linhas} onPress={abrir} />}
      </Conteudo>
    </SharedAccordionComponent>
  );

  return (
    <>
      <Tela cargas={[sobDemandas, conceituais]}>
        <SharedTituloTelaComponent dsTitulo="Frequência" />
        {secao('AO VIVO E SOB DEMANDA', sobDemandas)}
        {secao('CONCEITUAL', conceituais)}
      </Tela>
      <SharedBottomSheetComponent
        ref={folhaRef}
        component={ResumoFrequenciaEadComponent}
        componentProps={aulaSelecionada && {aulaSelecionada}}
        bottomSheetProps={{flBorderRadius: true, animationType: 'fade', closeOnDragDown: true, padding: 10}}
      />
    </>
  );
}
