/*
 * Picks the way to pay with the fewest instalments.
 */
import type {FormaDePagamento, Linhas} from '@/api/candidato/candidatoCentralTypes';
import {recordsOf} from '@/core/basics/recordsOf';
import {isNotNullOrEmpty} from '@/core/texts/values';

/**
 * Compares as numbers, so "2" comes before "10". Infinity puts rows without a usable number last;
 * two of them compare as NaN, which `sort` treats as equal.
 */
const parcelasDe = ({nrParcelas}: FormaDePagamento) =>
  isNotNullOrEmpty(nrParcelas) && !Number.isNaN(Number(nrParcelas)) ? Number(nrParcelas) : Infinity;

/** The answer also contains the number of rows, which `recordsOf` leaves out. */
export const escolherForma = (linhas: Linhas<FormaDePagamento>): FormaDePagamento | undefined =>
  recordsOf(Object.values(linhas as Record<string, FormaDePagamento>)).sort(
    (uma, outra) => parcelasDe(uma) - parcelasDe(outra),
  )[0];
