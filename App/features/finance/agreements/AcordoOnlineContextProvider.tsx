/*
 * Holds the state that the agreement screens share: the debt, the active tab, the instalment
 * choices and the sending of the proposal. Agreements aren't stored but worked out from the debt
 * and the choices whenever a tab asks, so they follow each reload and each choice.
 */
import {
  createContext,
  type Dispatch,
  type ReactNode,
  type SetStateAction,
  useContext,
  useEffect,
  useMemo,
  useState,
} from 'react';

import type {AcordoGerado} from '@/api/ava/servicosTypes';
import type {DadosRenegociacao} from '@/api/ead/acordoOnlineTypes';
import {useLoad} from '@/core/hooks/useLoad';
import {useReloadAfterSave} from '@/core/hooks/useReloadAfterSave';
import {ControleServicoFlags} from '@/shared/access/ControleServicoFlags';
import {useServicos} from '@/shared/access/useServicos';
import type {LoadState} from '@/shared/screens/LoadState';
import {createRenegociacaoService} from '../renegotiation/createRenegociacaoService';
import {A_VISTA, type FormaDoAcordo, PARCELADO} from './ofertaDoAcordo';
import {type Acordo, type Escolha, prepararAcordo} from './prepararAcordo';
import {useDivida} from './useDivida';
import {useGerarProposta} from './useGerarProposta';

interface AcordoOnline extends ReturnType<typeof useGerarProposta> {
  divida: LoadState<DadosRenegociacao>;
  /** Unlike `divida.fetch`, names the app as the origin of the request if `acordoOnline` is on. */
  atualizar: () => Promise<unknown>;
  abaAtiva: FormaDoAcordo;
  mudarAba: (aba: FormaDoAcordo) => void;
  escolha: Escolha;
  escolher: Dispatch<SetStateAction<Escolha>>;
  acordoDe: (forma: FormaDoAcordo) => Acordo | undefined;
}

/**
 * Used only outside the provider: no data, and actions that do nothing.
 */
const Contexto = createContext<AcordoOnline>({
  divida: {data: undefined, flFetching: false, hasFailed: false, fetch: async () => undefined},
  atualizar: async () => undefined,
  abaAtiva: A_VISTA,
  mudarAba: () => undefined,
  escolha: {},
  escolher: () => undefined,
  acordoDe: () => undefined,
  gerarProposta: async () => undefined,
  flGerando: false,
});

export const useAcordoOnlineContextService = (): AcordoOnline => useContext(Contexto);

export function AcordoOnlineContextProvider({children}: {children: ReactNode}) {
  const {isActive} = useServicos();
  const flApp = isActive(ControleServicoFlags.acordoOnline);
  // Recreated only if the service flag changes, not on every render.
  const service = useMemo(() => createRenegociacaoService(flApp), [flApp]);
  const {divida, carregar, reler} = useDivida();
  useEffect(() => void carregar(), [carregar]);

  const [abaAtiva, setAbaAtiva] = useState<FormaDoAcordo>(A_VISTA);
  const [escolha, escolher] = useState<Escolha>({});

  const flAPagar = Boolean(divida.data?.atendimento_boleto_a_pagar?.has);
  // The student's open agreements are requested only if the debt reports a boleto to pay;
  // otherwise the result is an empty list without a request. The key changes with the flag, so the
  // list is loaded again when a reload of the debt changes it.
  const {data: aPagar} = useLoad<AcordoGerado[]>(
    async () => (flAPagar ? service.buscarDadosAtendimento() : {ok: true, data: []}),
    {key: String(flAPagar)},
  );
  const atualizar = () => carregar(flApp);
  useReloadAfterSave({fetch: atualizar, refresh: () => reler(flApp)});
  // Taken from the first open agreement, so it is undefined while there is none or the list is
  // still loading.
  const proposta = useGerarProposta({service, divida: divida.data, codInscrito: aPagar?.[0]?.cod_inscrito});

  const acordoOnline: AcordoOnline = {
    ...proposta,
    divida,
    atualizar,
    abaAtiva,
    // Pressing the active tab again returns early, since going on would discard the down payment
    // and instalments already chosen. A real change of tab clears them.
    mudarAba: aba => {
      if (aba === abaAtiva) return;
      setAbaAtiva(aba);
      escolher({});
    },
    escolha,
    escolher,
    // Only the instalment form uses the choices; paying at once gets an empty choice. Undefined
    // until the debt has loaded.
    acordoDe: forma => divida.data && prepararAcordo(divida.data, forma, forma === PARCELADO ? escolha : {}),
  };
  return <Contexto value={acordoOnline}>{children}</Contexto>;
}
