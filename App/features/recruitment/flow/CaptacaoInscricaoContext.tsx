/*
 * Shares one registration flow with the screens below the provider. The choices and the typed
 * personal data are separate stores, so typing does not render the components that read only the
 * choices.
 */
import {createContext, type ReactNode, useContext, useMemo, useState, useSyncExternalStore} from 'react';

import {gatewayApi} from '@/api/gateway/GatewayApi';
import {useFirebaseService} from '@/core/firebase/useFirebaseService';
import {criarFluxo, type DadosPessoais} from './criarFluxo';
import {modalidades} from './modalidades';

const Contexto = createContext<ReturnType<typeof criarFluxo> | null>(null);

export function CaptacaoInscricaoContextProvider({children}: {children: ReactNode}) {
  const api = gatewayApi();
  const firebase = useFirebaseService();
  // The initialiser runs on the first render only, so the flow and its choices last as long as the
  // provider is mounted.
  const [fluxo] = useState(() => criarFluxo(api, firebase));
  return <Contexto value={fluxo}>{children}</Contexto>;
}

function useFluxo() {
  const fluxo = useContext(Contexto);
  if (fluxo) return fluxo;
  throw new Error(
    'useCaptacaoInscricaoContextService must be used within a CaptacaoInscricaoContextProvider',
  );
}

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
      /** A component that has to render each change uses `useDadosPessoais` instead. */
      lerDadosPessoais: fluxo.dadosPessoais.get,
    }),
    [escolhas, fluxo],
  );
}

/** A change renders the component again only if it changes the result of `ler`. */
export function useDadosPessoais<T extends string | boolean>(ler: (dados: DadosPessoais) => T) {
  const {dadosPessoais} = useFluxo();
  // React compares the results of `ler` with Object.is. A fresh object on each call would look
  // like a constant change, which is why `T` allows only strings and booleans.
  const valor = useSyncExternalStore(dadosPessoais.listen, () => ler(dadosPessoais.get()));
  return [valor, dadosPessoais.change] as const;
}
