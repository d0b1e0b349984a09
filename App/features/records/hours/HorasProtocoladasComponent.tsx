/*
 * Shows the student's registered activities as cards, with a note above them. The load comes from
 * the parent, so this component only displays its state: placeholder, failure text or cards.
 */
import {StyleSheet} from 'react-native';

import type {AtividadeComplementar} from '@/api/main/lyceum/notasTypes';
import {roundToTwoDecimals} from '@/core/texts/percentage';
import {SharedContainerListagemComponent} from '@/shared/lists/SharedContainerListagemComponent';
import {LoadedContent} from '@/shared/screens/LoadedContent';
import type {LoadState} from '@/shared/screens/LoadState';
import {SharedTextoBody1Component} from '@/shared/texts/SharedTextoBody1Component';
import {SharedTextoCaptionComponent} from '@/shared/texts/SharedTextoCaptionComponent';
import {BlocosCarregando} from '../BlocosCarregando';

/**
 * The note appears once data has arrived, even for an empty list, because an empty array is
 * truthy. That is why the empty state below is an empty fragment: the note then stands alone.
 * Dates are printed as they are received, and the hours go through roundToTwoDecimals. The
 * position is the key, since the fields used here include no id.
 */
export const HorasProtocoladasComponent = ({horas}: {horas: LoadState<AtividadeComplementar[]>}) => (
  <>
    {horas.data && (
      <SharedTextoCaptionComponent style={styles.observacao}>
        OBS: O envio dessas atividades apenas podem ser realizadas no Norvel WEB
      </SharedTextoCaptionComponent>
    )}
    <LoadedContent
      load={horas}
      placeholder={<BlocosCarregando />}
      defaultFailureText="Não foi possível carregar as informações de horas protocoladas."
      empty={<></>}>
      {atividades =>
        atividades.map(({descricao, data_inicio, data_final, ch, obs}, posicao) => (
          <SharedContainerListagemComponent key={posicao}>
            <SharedTextoBody1Component style={styles.descricao}>{descricao}</SharedTextoBody1Component>
            <SharedTextoBody1Component>{`Início: ${data_inicio ?? ''}`}</SharedTextoBody1Component>
            <SharedTextoBody1Component>{`Fim: ${data_final ?? ''}`}</SharedTextoBody1Component>
            <SharedTextoBody1Component>{`Horas: ${roundToTwoDecimals(ch ?? '')} h`}</SharedTextoBody1Component>
            <SharedTextoBody1Component>{`Obs: ${obs ?? ''}`}</SharedTextoBody1Component>
          </SharedContainerListagemComponent>
        ))
      }
    </LoadedContent>
  </>
);

const styles = StyleSheet.create({
  observacao: {marginBottom: 10},
  descricao: {fontWeight: 'bold'},
});
