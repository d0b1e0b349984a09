import type {FormaDePagamento, Linhas} from '../../../../api/candidato/candidatoCentralTypes';
import {isNotNullOrEmpty} from '../../../../core/texts/values';
import {registros} from '../../../../core/http/registros';

const parcelasDe = ({nrParcelas}: FormaDePagamento) =>
  isNotNullOrEmpty(nrParcelas) && !Number.isNaN(Number(nrParcelas)) ? Number(nrParcelas) : Infinity;

/** Of the ways to pay the first fee the one with the fewest instalments; the row count is none of them. */
export const escolherForma = (linhas: Linhas<FormaDePagamento>): FormaDePagamento | undefined =>
  registros(Object.values(linhas as Record<string, FormaDePagamento>)).sort(
    (uma, outra) => parcelasDe(uma) - parcelasDe(outra),
  )[0];
