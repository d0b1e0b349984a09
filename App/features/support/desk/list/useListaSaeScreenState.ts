/*
 * Holds the state of the ticket list: the search fields, the last search, the visible page, the
 * open ticket and three loads. Typing changes only the fields; a search turns them into a filter,
 * stores it in a ref and reloads the list, which picks its endpoint by whether a filter is set.
 */
import {useRef, useState} from 'react';
import {Keyboard} from 'react-native';

import {avaApi} from '@/api/ava/AvaApi';
import type {FiltroSolicitacaoSae, SolicitacaoSae} from '@/api/ava/saeTypes';
import {recordsOf} from '@/core/basics/recordsOf';
import {useLoad} from '@/core/hooks/useLoad';
import {useReloadAfterSave} from '@/core/hooks/useReloadAfterSave';
import {screenEvents} from '@/core/log/screenEvents';
import {navigate} from '@/core/navigation/navigate';
import type {ScreenProps} from '@/core/navigation/routeTypes';
import {useGlobalContextService} from '@/core/session/GlobalContextProvider';
import {isSameId} from '@/core/texts/isSameId';
import {type CamposDaBusca, isDiaRecusado, isDiaValido, montarFiltro} from './filtroDaBusca';

const {logEvent, useLogOpening} = screenEvents('ListaSaeScreen');

const clicou = (itemTela: string, conteudo?: SolicitacaoSae['idSolicitacao']) =>
  void logEvent('CLICOU', {tipoConteudo: 'BOTÃO', itemTela, conteudo});

export function useListaSaeScreenState({route: {params}}: ScreenProps<'ListaSaeScreen'>) {
  useLogOpening();
  const {userDetail} = useGlobalContextService();
  const {listaStatusSae, listaAssuntoFiltroSae, listaSaeAluno, listSaeAlunoFiltrado} = avaApi();
  const status = useLoad(listaStatusSae);
  const assuntos = useLoad(listaAssuntoFiltroSae);

  const filtrosSemLista = [status, assuntos].filter(({hasFailed}) => hasFailed);

  const [campos, setCampos] = useState<CamposDaBusca>({});
  // The fields as they were at the last search, needed to mark an unfinished day only once it was
  // searched for.
  const [buscados, setBuscados] = useState<CamposDaBusca>({});
  const [pagina, setPagina] = useState(1);
  const [expandida, setExpandida] = useState<SolicitacaoSae['idSolicitacao']>();

  // A ref changes at once, so the fetch started right after the assignment already sees the new
  // filter; a state would change only with the next render.
  const filtro = useRef<FiltroSolicitacaoSae>(undefined);
  const lista = useLoad(async () => {
    const resposta = await (filtro.current ? listSaeAlunoFiltrado(filtro.current) : listaSaeAluno());
    return resposta.ok ? {ok: true, data: recordsOf(resposta.data?.listaSolicitacao)} : resposta;
  });
  useReloadAfterSave(lista);
  // Called without a filter, it goes back to the full list. The page returns to 1, or a new result
  // would open with as many rows as the previous one had.
  const pedir = (novo?: FiltroSolicitacaoSae) => {
    filtro.current = novo;
    setPagina(1);
    return lista.fetch();
  };

  return {
    status,
    assuntos,
    falhaDosFiltros: {
      data: undefined,
      flFetching: false,
      hasFailed: filtrosSemLista.length > 0,
      // Repeats just the loads that failed, leaving a filter that did arrive untouched.
      fetch: () => Promise.all(filtrosSemLista.map(({fetch}) => fetch())),
    },
    campos,
    mudar: (mudanca: CamposDaBusca) => setCampos(atuais => ({...atuais, ...mudanca})),
    flDeInvalida: isDiaRecusado(campos.de, buscados.de),
    flAteInvalida: isDiaRecusado(campos.ate, buscados.ate),
    buscar() {
      clicou('BOTÃO BUSCAR');
      // The keyboard would cover the result.
      Keyboard.dismiss();
      // Stored before the validity check, because a refused day such as "31/0" needs this to show
      // its error.
      setBuscados(campos);
      if (!isDiaValido(campos.de) || !isDiaValido(campos.ate)) return;
      void pedir(montarFiltro(userDetail?.cdUsuario ?? '', campos));
    },
    // Empties the form but sends nothing, so the tickets on display stay until the next search or
    // reload.
    limpar() {
      clicou('BOTÃO LIMPAR');
      setCampos({});
    },
    lista,
    /** Loads all tickets, even if the search form is filled in. */
    atualizar: async () => {
      if (!lista.flFetching) await pedir();
    },
    pagina,
    verMais: () => setPagina(atual => atual + 1),
    isExpandida: ({idSolicitacao}: SolicitacaoSae) => isSameId(idSolicitacao, expandida),
    // One id is kept, so opening ticket 15 closes ticket 12, and tapping 15 again leaves none
    // open.
    alternar: ({idSolicitacao}: SolicitacaoSae) =>
      setExpandida(atual => (isSameId(atual, idSolicitacao) ? undefined : idSolicitacao)),
    abrirDetalhes(sae: SolicitacaoSae) {
      clicou('BOTÃO DETALHES', sae.idSolicitacao);
      navigate('DetalhesSaeScreen', {sae, flOrigemRegraAcesso: params?.flOrigemRegraAcesso});
    },
  };
}

export type ListaSaeState = ReturnType<typeof useListaSaeScreenState>;
