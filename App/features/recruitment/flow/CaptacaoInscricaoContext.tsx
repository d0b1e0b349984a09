import {createContext, type ReactNode, useContext, useMemo, useState, useSyncExternalStore} from 'react';

import {gatewayApi} from '@/api/gateway/GatewayApi';
import {useFirebaseService} from '@/core/firebase/useFirebaseService';
import {criarFluxo, type DadosPessoais} from './criarFluxo';
import {modalidades} from './modalidades';

const Contexto = createContext<ReturnType<typeof criarFluxo> | null>(null);

/** Holds the state of one application for all its screens. Each new application starts with an empty state. */
export function CaptacaoInscricaoContextProvider({children}: {children: ReactNode}) {
  const api = gatewayApi();
  const firebase = useFirebaseService();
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

/**
 * The applicant's choices, and the functions that change and send them. `definir` can change several choices at once.
 */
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
      /**
       * Gives the personal data typed so far. A component that has to render each change uses `useDadosPessoais`
       * instead.
       */
      lerDadosPessoais: fluxo.dadosPessoais.get,
    }),
    [escolhas, fluxo],
  );
}

/**
 * Reads a value from the personal data with `ler`. The component renders again only when that value changes. The
 * second result changes the data.
 */
export function useDadosPessoais<T extends string | boolean>(ler: (dados: DadosPessoais) => T) {
  const {dadosPessoais} = useFluxo();
  const valor = useSyncExternalStore(dadosPessoais.listen, () => ler(dadosPessoais.get()));
  return [valor, dadosPessoais.change] as const;
}
