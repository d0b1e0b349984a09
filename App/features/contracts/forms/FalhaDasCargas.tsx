/*
 * Shows one error message for any number of loads and, on refresh, repeats only those that failed;
 * with no failure it draws nothing.
 */
import {SemConteudoComponentRefresh} from '@/shared/lists/SemConteudoComponentRefresh';
import type {LoadState} from '@/shared/screens/LoadState';

export const FalhaDasCargas = ({cargas}: {cargas: readonly LoadState<unknown>[]}) => {
  const falhas = cargas.filter(({hasFailed}) => hasFailed);
  return falhas.length ? (
    <SemConteudoComponentRefresh
      texto="Ocorreu um erro na busca de dados"
      onRefresh={() => falhas.forEach(carga => void carga.fetch())}
    />
  ) : null;
};
