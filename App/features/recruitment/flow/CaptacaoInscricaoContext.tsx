import {createContext, type ReactNode, useContext, useMemo, useState, useSyncExternalStore} from 'react';

import {useGatewayApi} from '../../../api/gateway/GatewayApi';
import {useFirebaseService} from '../../../core/firebase/useFirebaseService';
import {useOnTop} from '../../../core/hooks/useOnTop';
import {criarFluxo, type DadosPessoais} from './criarFluxo';
import {modalidades} from './modalidades';

interface Fluxo extends ReturnType<typeof criarFluxo> {
  /** Whether the candidate is in this application still, at whichever step. */
  isNoTopo: () => boolean;
}

const Contexto = createContext<Fluxo | null>(null);

/** Holds one application for the screens below it; a new one begins empty. */
export function CaptacaoInscricaoContextProvider({children}: {children: ReactNode}) {
  const api = useGatewayApi();
  const firebase = useFirebaseService();
  const isNoTopo = useOnTop();
  const [fluxo] = useState(() => ({...criarFluxo(api, firebase), isNoTopo}));
  return <Contexto value={fluxo}>{children}</Contexto>;
}

function useFluxo(): Fluxo {
  const fluxo = useContext(Contexto);
  if (fluxo) return fluxo;
  throw new Error(
    'useCaptacaoInscricaoContextService must be used within a CaptacaoInscricaoContextProvider',
  );
}

/** The choices of the application, and what can be done with them. `definir` changes several at once. */
export function useCaptacaoInscricaoContextService() {
  const fluxo = useFluxo();
  const escolhas = useSyncExternalStore(fluxo.escolhas.listen, fluxo.escolhas.get);
  return useMemo(
    () => ({
      ...escolhas,
      modalidades,
      definir: fluxo.escolhas.change,
      informarInteresseCurso: fluxo.informarInteresseCurso,
      confirmarInteresse: fluxo.confirmarInteresse,
      isNoTopo: fluxo.isNoTopo,
      /** As typed so far. They redraw nothing: a field listens by `useDadosPessoais`. */
      lerDadosPessoais: fluxo.dadosPessoais.get,
    }),
    [escolhas, fluxo],
  );
}

/** What `ler` makes of the personal data typed so far. Only another result draws the component anew. */
export function useDadosPessoais<T extends string | boolean>(ler: (dados: DadosPessoais) => T) {
  const {dadosPessoais} = useFluxo();
  const valor = useSyncExternalStore(dadosPessoais.listen, () => ler(dadosPessoais.get()));
  return [valor, dadosPessoais.change] as const;
}
