/*
 * Shows how far a student has come with the hours of an internship. The situation and the contract
 * dates come from the estagio passed in, the hours from useEvolucaoDisciplinaComponentState. Both
 * are drawn inside LoadedContent, so even the known contract data wait for the load and give way
 * to its placeholder or failure text.
 */
import {StyleSheet, View} from 'react-native';

import type {Codigo} from '@/api/types';
import {joinPresent} from '@/core/texts/joinPresent';
import {roundToTwoDecimals} from '@/core/texts/percentage';
import {SharedTextoLinhaUnicaPlaceHolderComponent} from '@/shared/lists/SharedTextoLinhaUnicaPlaceHolderComponent';
import {LoadedContent} from '@/shared/screens/LoadedContent';
import {SharedTextoBody1Component} from '@/shared/texts/SharedTextoBody1Component';
import {SharedTextoSpanComponent} from '@/shared/texts/SharedTextoSpanComponent';
import {SharedTituloTelaComponent} from '@/shared/texts/SharedTituloTelaComponent';
import {Metrics} from '@/theme/Metrics';
import {dataDoContrato} from '../dataDoContrato';
import type {PropsDaFolha} from '../sheet/propsDaFolha';
import {useEvolucaoDisciplinaComponentState} from './useEvolucaoDisciplinaComponentState';

/**
 * A missing number goes to the rounding as an empty text, so that it isn't turned into 0 here.
 */
const horas = (quantas: Codigo | null | undefined) => `${roundToTwoDecimals(quantas ?? '')} horas`;

/**
 * The hook replaces an answer without a body by an empty object, so each of the three hour fields
 * can be undefined. The total then counts as 0, while the hours done and left stay missing values
 * for horas to handle. The row with the contract's period depends on the start date alone: without
 * it the row is left out, even if an end date is there.
 */
export function EvolucaoDisciplinaComponent({estagio}: PropsDaFolha) {
  const {nmSituacaoEstagio, dtInicioContrato, dtFimContrato} = estagio;
  const evolucao = useEvolucaoDisciplinaComponentState(estagio);
  return (
    <View style={styles.pagina}>
      <SharedTituloTelaComponent
        dsTitulo="Evolução da Disciplina"
        dsSubtitulo="Acompanhe os detalhes sobre o estágio"
      />
      <LoadedContent
        load={evolucao}
        placeholder={<SharedTextoLinhaUnicaPlaceHolderComponent qtItens={10} width="100%" />}
        defaultFailureText="Ocorreu um erro ao carregar os dados">
        {({nrTotalHoras, nrHorasCumpridas, nrTotalRestante}) => (
          <>
            <Dado rotulo="Situação" valor={nmSituacaoEstagio} />
            {dtInicioContrato ? (
              <Dado
                rotulo="Início / Fim do contrato"
                valor={joinPresent(' até ', dataDoContrato(dtInicioContrato), dataDoContrato(dtFimContrato))}
              />
            ) : null}
            <Dado rotulo="Horas totais a cumprir" valor={horas(nrTotalHoras ?? 0)} />
            <Dado rotulo="Horas cumpridas" valor={horas(nrHorasCumpridas)} />
            <Dado rotulo="Horas restantes" valor={horas(nrTotalRestante)} />
          </>
        )}
      </LoadedContent>
    </View>
  );
}

/**
 * The label stays even when valor is missing, so a row doesn't vanish for lack of data; a caller
 * that wants it gone must leave out the whole Dado, as the contract's period does.
 */
const Dado = ({rotulo, valor}: {rotulo: string; valor?: string | null}) => (
  <View>
    <SharedTextoSpanComponent style={styles.rotulo}>{rotulo}</SharedTextoSpanComponent>
    <SharedTextoBody1Component>{valor}</SharedTextoBody1Component>
  </View>
);

const styles = StyleSheet.create({
  pagina: {padding: Metrics.doubleBaseMargin, paddingBottom: Metrics.marginMaxima, gap: 12},
  rotulo: {fontWeight: 'bold'},
});
