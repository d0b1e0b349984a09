import {createContext, type ReactNode, useContext, useMemo, useState, useSyncExternalStore} from 'react';

import {useGatewayApi} from '../../../api/gateway/GatewayApi';
import {useFirebaseService} from '../../../core/firebase/useFirebaseService';
import {criarFluxo, type DadosPessoais, type Fluxo} from './criarFluxo';
import {modalidades} from './modalidades';

const Contexto = createContext<Fluxo | null>(null);

/** Holds one application for the screens below it; a new one begins empty. */
export function CaptacaoInscricaoContextProvider({children}: {children: ReactNode}) {
  const api = useGatewayApi();
  const firebase = useFirebaseService();
  const [fluxo] = useState(() => criarFluxo(api, firebase));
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
