import {SemConteudoComponentRefresh} from '@/shared/lists/SemConteudoComponentRefresh';
import type {LoadState} from '@/shared/screens/LoadState';

/** Tells the student that data for a form failed to load. The button loads only the failed parts again. */
export const FalhaDasCargas = ({cargas}: {cargas: readonly LoadState<unknown>[]}) => {
  const falhas = cargas.filter(({hasFailed}) => hasFailed);
  return falhas.length ? (
    <SemConteudoComponentRefresh
      texto="Ocorreu um erro na busca de dados"
      onRefresh={() => falhas.forEach(carga => void carga.fetch())}
    />
  ) : null;
};
