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
  /**
   * Loads the debt data again. `divida.fetch` does so, too, but only this function tells the server that the request
   * comes from the app, if the university has switched on `acordoOnline`.
   */
  atualizar: () => Promise<unknown>;
  abaAtiva: FormaDoAcordo;
  /** Changes the tab and clears the first payment and the number of instalments that the student has chosen. */
  mudarAba: (aba: FormaDoAcordo) => void;
  escolha: Escolha;
  escolher: Dispatch<SetStateAction<Escolha>>;
  /**
   * The agreement that the university offers on the tab `forma`, with the student's choices. Undefined if it offers
   * none.
   */
  acordoDe: (forma: FormaDoAcordo) => Acordo | undefined;
}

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

/**
 * The online agreement is a series of screens on which students negotiate their debts. This component holds the state
 * that these screens share. The state is lost when the student leaves them.
 */
export function AcordoOnlineContextProvider({children}: {children: ReactNode}) {
  const {isActive} = useServicos();
  const flApp = isActive(ControleServicoFlags.acordoOnline);
  const service = useMemo(() => createRenegociacaoService(flApp), [flApp]);
  const {divida, carregar, reler} = useDivida();
  useEffect(() => void carregar(), [carregar]);

  const [abaAtiva, setAbaAtiva] = useState<FormaDoAcordo>(A_VISTA);
  const [escolha, escolher] = useState<Escolha>({});

  const flAPagar = Boolean(divida.data?.atendimento_boleto_a_pagar?.has);
  const {data: aPagar} = useLoad<AcordoGerado[]>(
    async () => (flAPagar ? service.buscarDadosAtendimento() : {ok: true, data: []}),
    {key: String(flAPagar)},
  );
  const atualizar = () => carregar(flApp);
  useReloadAfterSave({fetch: atualizar, refresh: () => reler(flApp)});
  const proposta = useGerarProposta({service, divida: divida.data, codInscrito: aPagar?.[0]?.cod_inscrito});

  const acordoOnline: AcordoOnline = {
    ...proposta,
    divida,
    atualizar,
    abaAtiva,
    mudarAba: aba => {
      if (aba === abaAtiva) return;
      setAbaAtiva(aba);
      escolher({});
    },
    escolha,
    escolher,
    acordoDe: forma => divida.data && prepararAcordo(divida.data, forma, forma === PARCELADO ? escolha : {}),
  };
  return <Contexto value={acordoOnline}>{children}</Contexto>;
}
