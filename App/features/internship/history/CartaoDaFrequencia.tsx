/*
 * Draws one attendance entry as a card: its day, its hours, and those of situation, preceptor and
 * activity that are present. The situation from situacaoDe also gives the border colour.
 */
import type {FrequenciaEstagio} from '@/api/gateway/frequenciaTypes';
import {SharedContainerListagemComponent} from '@/shared/lists/SharedContainerListagemComponent';
import {SharedTextoCaptionComponent} from '@/shared/texts/SharedTextoCaptionComponent';
import {SharedTextoSpanComponent} from '@/shared/texts/SharedTextoSpanComponent';
import {situacaoDe} from './filtros';

interface Props {
  frequencia: FrequenciaEstagio;
  onPress: () => void;
}

/**
 * Keeps the day of a text shaped "dd/mm/yyyy hh:mm". The pattern covers the whole text, so a day
 * without a time, like null, gives "--".
 */
const diaDe = (dtFrequencia?: string | null) =>
  /^(\d\d\/\d\d\/\d{4}) \d\d:\d\d$/.exec(dtFrequencia ?? '')?.[1] ?? '--';

/**
 * An entry that already has a history of changes gets no onPress, so a tap on it does nothing.
 * Empty hours count as missing and show "--".
 */
export function CartaoDaFrequencia({frequencia, onPress}: Props) {
  const {dtFrequencia, hrInicio, hrFim, nmPreceptor, dsAtividade, flTemHistoricoAlteracoes} = frequencia;
  const situacao = situacaoDe(frequencia);
  return (
    <SharedContainerListagemComponent
      borderColor={situacao?.cor}
      onPress={flTemHistoricoAlteracoes ? undefined : onPress}>
      <SharedTextoSpanComponent>{diaDe(dtFrequencia)}</SharedTextoSpanComponent>
      <SharedTextoSpanComponent>{`${hrInicio || '--'} até ${hrFim || '--'}`}</SharedTextoSpanComponent>
      {[situacao?.dsChip, nmPreceptor, dsAtividade].filter(Boolean).map((texto, posicao) => (
        <SharedTextoCaptionComponent key={posicao}>{texto}</SharedTextoCaptionComponent>
      ))}
    </SharedContainerListagemComponent>
  );
}
