import {NavigationContext, NavigationRouteContext} from '@react-navigation/native';
import {useContext, useMemo, useState} from 'react';

import {useOnTop} from '../../core/hooks/useOnTop';
import {AlertaDaTela, PerguntaDaTela} from './AvisosDaTela';
import {type Alerta, estadoInicial} from './estadoDaTela';
import {OperacoesDaTela} from './OperacoesDaTela';

/**
 * What `BaseComponent` gives to class screens, for functions. The screen draws `avisos`: its alert, which the route's
 * parameters may bring along, and its question.
 */
export function useBaseComponent() {
  const navigation = useContext(NavigationContext);
  const params = useContext(NavigationRouteContext)?.params as {modal?: Partial<Alerta> | null} | undefined;
  const naTela = useOnTop();
  const [{modal, confirmation, idsItensClicado}, setState] = useState(estadoInicial);

  const operacoes = useMemo(
    () =>
      new OperacoesDaTela({
        mudar: change =>
          setState(state => ({...state, ...(typeof change === 'function' ? change(state) : change)})),
        naTela,
        esquecerParametro: () => navigation?.setParams({modal: null} as object),
      }),
    [naTela, navigation],
  );

  const avisos = (
    <>
      <AlertaDaTela {...modal} {...params?.modal} onOk={operacoes.fecharModal} />
      <PerguntaDaTela {...confirmation} onResposta={operacoes.responder} />
    </>
  );
  return {...operacoes, idsItensClicado, avisos};
}
