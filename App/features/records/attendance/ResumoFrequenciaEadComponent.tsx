/*
 * Fetches the access records of the selected online subject and lists them as cards in the order
 * received. The subject's code is what ties this request to the pressed row. While waiting it
 * shows the shared loading block, and an empty answer gets the common attendance text.
 */
import type {FrequenciaEad, ResumoFrequenciaEad} from '@/api/main/lyceum/notasTypes';
import {mainApi} from '@/api/main/MainApi';
import {dateUtil} from '@/core/dates/dateUtil';
import {useLoad} from '@/core/hooks/useLoad';
import {SharedContainerListagemComponent} from '@/shared/lists/SharedContainerListagemComponent';
import {LoadedContent} from '@/shared/screens/LoadedContent';
import {SharedTextoBody1Component} from '@/shared/texts/SharedTextoBody1Component';
import {Carregando} from './Carregando';
import {SEM_FREQUENCIAS} from './textos';

export function ResumoFrequenciaEadComponent({aulaSelecionada}: {aulaSelecionada: FrequenciaEad}) {
  const {getFrequenciaEad} = mainApi();
  // The action DETALHES, together with the code, asks for one subject's records. A missing code is
  // sent as an explicit null, because the nullish fallback turns undefined into null. In the
  // cards, a missing access date is formatted from an empty string.
  const carga = useLoad(() =>
    getFrequenciaEad<ResumoFrequenciaEad>({
      cdTela: 'CONCEITUAL',
      nmAcao: 'DETALHES',
      cdShortname: aulaSelecionada.CD_SHORTNAME ?? null,
    }),
  );
  return (
    <LoadedContent load={carga} placeholder={<Carregando />} empty={SEM_FREQUENCIAS}>
      {acessos =>
        acessos.map(({DESCRICAO, ORDEM, TIPO, DATA_ACESSO}, posicao) => (
          <SharedContainerListagemComponent key={posicao}>
            <SharedTextoBody1Component>{`${DESCRICAO ?? ''} - ${ORDEM ?? ''}`}</SharedTextoBody1Component>
            <SharedTextoBody1Component>{TIPO}</SharedTextoBody1Component>
            <SharedTextoBody1Component>
              {`Data acesso: ${dateUtil().ddmmyyhhmmss(DATA_ACESSO ?? '')}`}
            </SharedTextoBody1Component>
          </SharedContainerListagemComponent>
        ))
      }
    </LoadedContent>
  );
}
