/*
 * Draws label and value pairs, keyed by label, so labels must differ within one list.
 */
import {RotuloValor} from '@/shared/texts/RotuloValor';
import type {Linha} from './linhasDaIndicacao';

export const RotulosComValores = ({linhas}: {linhas: readonly Linha[]}) =>
  linhas.map(([rotulo, valor]) => <RotuloValor key={rotulo} rotulo={rotulo} valor={valor} />);
