import type {FrequenciaEstagio} from '../../../api/gateway/frequenciaTypes';
import {SharedContainerListagemComponent} from '../../../shared/lists/SharedContainerListagemComponent';
import {SharedTextoDetalheComponent} from '../../../shared/texts/SharedTextoDetalheComponent';
import {SharedTextoSpanComponent} from '../../../shared/texts/SharedTextoSpanComponent';
import {corDaSituacao} from './filtros';

interface Props {
  frequencia: FrequenciaEstagio;
  onPress: () => void;
}

const diaDe = (dtFrequencia?: string | null) =>
  /^(\d\d\/\d\d\/\d{4}) \d\d:\d\d$/.exec(dtFrequencia ?? '')?.[1] ?? '--';

/** One day; it can be corrected once. */
export function CartaoDaFrequencia({frequencia, onPress}: Props) {
  const {dtFrequencia, hrInicio, hrFim, nmPreceptor, dsAtividade, flTemHistoricoAlteracoes} = frequencia;
  return (
    <SharedContainerListagemComponent
      borderColor={corDaSituacao(frequencia)}
      onPress={flTemHistoricoAlteracoes ? undefined : onPress}>
      <SharedTextoSpanComponent>{diaDe(dtFrequencia)}</SharedTextoSpanComponent>
      <SharedTextoSpanComponent>{`${hrInicio || '--'} até ${hrFim || '--'}`}</SharedTextoSpanComponent>
      {[nmPreceptor, dsAtividade].filter(Boolean).map((texto, posicao) => (
        <SharedTextoDetalheComponent key={posicao}>{texto}</SharedTextoDetalheComponent>
      ))}
    </SharedContainerListagemComponent>
  );
}
