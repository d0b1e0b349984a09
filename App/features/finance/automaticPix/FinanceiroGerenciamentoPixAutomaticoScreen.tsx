/*
 * Lists the student's accounts for automatic Pix and leads to the form that adds or changes one.
 * Nothing loads on mount: gaining focus calls atualizar, which first asks for a new token and then
 * fetches the accounts. The list, the failure notice and the invitation to register all follow
 * from that one load.
 */
import {useFocusEffect} from '@react-navigation/native';
import {useCallback, useRef} from 'react';
import {StyleSheet, View} from 'react-native';

import type {CofrePixAutomatico} from '@/api/kestraboni/financeiroTypes';
import {useTokenKestraboniService} from '@/api/kestraboni/useTokenKestraboniService';
import {useLoad} from '@/core/hooks/useLoad';
import {useReloadAfterSave} from '@/core/hooks/useReloadAfterSave';
import {screenEvents} from '@/core/log/screenEvents';
import {navigate} from '@/core/navigation/navigate';
import {useGlobalContextService} from '@/core/session/GlobalContextProvider';
import {SharedFabComponent, type SharedFabHandle} from '@/shared/buttons/SharedFabComponent';
import {SemConteudoComponentRefresh} from '@/shared/lists/SemConteudoComponentRefresh';
import {SharedList} from '@/shared/lists/SharedList';
import {SharedListagemPlaceHolderComponent} from '@/shared/lists/SharedListagemPlaceHolderComponent';
import {useKestraboniService} from '../public/useKestraboniService';
import {CabecalhoPixAutomatico} from './CabecalhoPixAutomatico';
import {CartaoPixAutomatico} from './CartaoPixAutomatico';
import {bancoDaConta, paraAtualizar} from './contaPixAutomatico';

/**
 * Created outside the component, so cadastrar and editar can log without being hooks.
 */
const {logEvent, useLogOpening} = screenEvents('FinanceiroGerenciamentoPixAutomaticoScreen');

/**
 * Serves both the floating button and the empty list. Navigation doesn't wait for the log entry.
 */
const cadastrar = () => {
  void logEvent('CLIQUE', {conteudo: 'CADASTRAR COFRE'});
  navigate('FinanceiroCadastroCofrePixAutomaticoScreen');
};
/**
 * The form expects the single shape that paraAtualizar builds, whichever language the answer used
 * for its field names.
 */
const editar = (cofre: CofrePixAutomatico) => {
  // Logged when the card is pressed, before the student has changed anything in the form.
  void logEvent('ATUALIZOU DADOS', {
    conteudo: 'EDITOU COFRE',
    itemTela: String(bancoDaConta(cofre) ?? ''),
  });
  navigate('FinanceiroCadastroCofrePixAutomaticoScreen', {itemParaAtualizar: paraAtualizar(cofre)});
};

export default function FinanceiroGerenciamentoPixAutomaticoScreen() {
  useLogOpening();
  // Lets the list pass its scroll events straight to the button without a render of this screen
  // for each one.
  const fabRef = useRef<SharedFabHandle>(null);
  const {cdUsuario} = useGlobalContextService();
  const {gerarTokenKestraboniComDadosCadastrais} = useTokenKestraboniService();
  const {buscarCofresPixAutomatico} = useKestraboniService();
  const {data, flFetching, hasFailed, fetch, refresh} = useLoad(
    async (flRenovarToken: boolean) => {
      // If no new token comes, the stored one may still be valid.
      if (flRenovarToken) await gerarTokenKestraboniComDadosCadastrais().catch(() => undefined);
      return buscarCofresPixAutomatico(cdUsuario ?? '');
    },
    {manual: true},
  );
  // Does nothing until the user code is known. It has to keep its identity between renders,
  // because the focus effect below runs again whenever this function changes.
  const atualizar = useCallback(async () => {
    if (cdUsuario) await fetch(true);
  }, [cdUsuario, fetch]);
  // The void matters: a focus effect may return a cleanup function or nothing, but not a promise.
  useFocusEffect(useCallback(() => void atualizar(), [atualizar]));
  // The student may have returned to this screen before the server accepted a change.
  useReloadAfterSave({fetch: atualizar, refresh});

  // A failure is hidden from SharedList and shown through `empty` instead, with its own text and
  // retry. That retry calls fetch(false), which loads the accounts without asking for a token
  // again.
  return (
    <View style={styles.tela}>
      <SharedList
        // Earlier accounts are hidden during a reload and after a failure: some may have been removed.
        load={{
          data: flFetching || hasFailed ? undefined : data,
          flFetching,
          hasFailed: false,
          fetch: atualizar,
        }}
        renderRow={cofre => <CartaoPixAutomatico cofre={cofre} onPress={() => editar(cofre)} />}
        header={
          <CabecalhoPixAutomatico
            dsTitulo="Gerenciar Pix Automático"
            dsSubtitulo="Com o Pix Automático, suas mensalidades, serviços e renegociações são pagas de forma prática. Clique aqui e saiba mais."
          />
        }
        placeholder={<SharedListagemPlaceHolderComponent />}
        empty={
          hasFailed ? (
            <SemConteudoComponentRefresh
              texto="Ocorreu um erro ao buscar os dados"
              onRefresh={() => void fetch(false)}
            />
          ) : (
            <SemConteudoComponentRefresh
              texto="Sem contas cadastradas"
              textButton="+ Cadastrar uma nova conta"
              onRefresh={cadastrar}
            />
          )
        }
        footer={<View style={styles.espacoDoBotao} />}
        onScroll={event => fabRef.current?.onScroll(event)}
      />
      <SharedFabComponent ref={fabRef} onPress={cadastrar} />
    </View>
  );
}

/**
 * The empty footer lets the last card scroll clear of the floating button.
 */
const styles = StyleSheet.create({tela: {flex: 1}, espacoDoBotao: {height: 72}});
