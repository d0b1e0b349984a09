/*
 * Renders one row of the subject list: the name, coloured marks beside it and an optional line
 * with the period. The entry is first unwrapped according to its category, since the name, the
 * period and the press all work on the inner subject, whereas the marks need the entry itself
 * because some of their data may lie outside that subject. Rows of pending subjects lack the touch
 * icon but still react to a press.
 */
import {memo} from 'react';
import {StyleSheet, View} from 'react-native';

import type {Disciplina} from '@/api/main/ambiente/disciplinasTypes';
import {wallClock} from '@/core/dates/saoPaulo';
import {capitalizeFirst} from '@/core/texts/names';
import {isNotNullOrEmpty} from '@/core/texts/values';
import {SharedContainerListagemComponent} from '@/shared/lists/SharedContainerListagemComponent';
import {SharedTextoBody1Component} from '@/shared/texts/SharedTextoBody1Component';
import {SharedTextoCaptionComponent} from '@/shared/texts/SharedTextoCaptionComponent';
import {smallTextColor} from '@/theme/smallTextColor';
import {useTemaService} from '@/theme/useTemaService';
import type {CategoriaDisciplinas} from './categorias';
import {
  disciplinaDaEntrada,
  type EntradaDisciplina,
  etiquetasDaEntrada,
  nomeDaDisciplina,
} from './entradaDisciplina';

interface Props {
  entrada: EntradaDisciplina;
  tipo: CategoriaDisciplinas;
  /**
   * True while this row's subject is being looked up; the container then shows it as fetching.
   */
  flBuscando: boolean;
  /**
   * Receives the unwrapped subject, not the entry, and any of its fields may be missing.
   */
  onPress: (disciplina: Partial<Disciplina>) => void;
}

/**
 * `onPress` has to be stable for the memo to spare the other rows a render.
 */
export const DisciplinaDaListaComponent = memo(function DisciplinaDaListaComponent({
  entrada,
  tipo,
  flBuscando,
  onPress,
}: Props) {
  const {colors} = useTemaService();
  const disciplina = disciplinaDaEntrada(entrada, tipo.cdItem);
  // An empty string means that there is nothing to tell, and the line is then left out altogether.
  const periodo = periodoDaDisciplina(disciplina);
  return (
    <SharedContainerListagemComponent
      borderColor={tipo.cdBackgroundColor}
      flExibirIconeTouch={tipo.cdItem !== 'PENDENTES'}
      isFetching={flBuscando}
      onPress={() => onPress(disciplina)}>
      <View style={styles.linha}>
        <SharedTextoBody1Component style={styles.nome}>
          {capitalizeFirst(nomeDaDisciplina(disciplina).toLowerCase())}
        </SharedTextoBody1Component>
        {etiquetasDaEntrada(entrada, tipo.cdItem).map(({texto, cor}) => (
          <SharedTextoCaptionComponent
            key={texto}
            style={[styles.etiqueta, {color: smallTextColor(cor, colors)}]}>
            {texto}
          </SharedTextoCaptionComponent>
        ))}
      </View>
      {periodo !== '' && <SharedTextoCaptionComponent>{periodo}</SharedTextoCaptionComponent>}
    </SharedContainerListagemComponent>
  );
});

/**
 * Each part becomes `false` when its data is missing, and the filter drops it before joining, so
 * no stray gaps remain. With only `ano` 2024 and `semestre` 1, the result is "Ano/Módulo: 2024/1";
 * with just one of the two, that part is omitted.
 */
function periodoDaDisciplina({serie_ideal, dhLiberar, ano, semestre}: Partial<Disciplina>): string {
  // A missing or unreadable date has to come out as invalid here, which the check below turns into
  // an omitted part.
  const inicio = wallClock(dhLiberar);
  return [
    isNotNullOrEmpty(serie_ideal) && `Série ideal: ${serie_ideal}`,
    inicio.isValid() && `Início: ${inicio.format('DD/MMM/YYYY')}`,
    isNotNullOrEmpty(ano) && isNotNullOrEmpty(semestre) && `Ano/Módulo: ${ano}/${semestre}`,
  ]
    .filter(Boolean)
    .join('      ');
}

const styles = StyleSheet.create({
  linha: {flexDirection: 'row', alignItems: 'center'},
  nome: {flex: 1},
  etiqueta: {marginLeft: 4, fontWeight: 'bold'},
});
