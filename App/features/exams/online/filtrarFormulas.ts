/*
 * Filters the formulas by name, without regard to case or accents.
 */
import type {FormulaAvaliacao} from '@/api/main/avaliacaoTypes';
import {removerCaracteresEspeciaisEAcentos} from '@/core/texts/accents';

const chaveDe = (texto: string) => removerCaracteresEspeciaisEAcentos(String(texto).toLowerCase());

/**
 * An empty search gives back the same array; any other drops formulas without a name.
 */
export const filtrarFormulas = (formulas: readonly FormulaAvaliacao[], busca: string) =>
  busca
    ? formulas.filter(({dsFormula}) => dsFormula && chaveDe(dsFormula).includes(chaveDe(busca.trim())))
    : formulas;
