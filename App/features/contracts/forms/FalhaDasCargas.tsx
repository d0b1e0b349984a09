import {SemConteudoComponentRefresh} from '../../../shared/lists/SemConteudoComponentRefresh';
import type {Carga} from '../../../shared/screens/Carga';

/** Says that something of a form could not be loaded, and loads that alone again. */
export const FalhaDasCargas = ({cargas}: {cargas: readonly Carga<unknown>[]}) => {
  const falhas = cargas.filter(({flFalhou}) => flFalhou);
  return falhas.length ? (
    <SemConteudoComponentRefresh
      texto="Ocorreu um erro na busca de dados"
      onRefresh={() => falhas.forEach(carga => void carga.fetch())}
    />
  ) : null;
};
