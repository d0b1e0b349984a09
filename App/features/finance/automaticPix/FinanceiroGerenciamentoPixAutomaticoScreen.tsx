import {useFocusEffect} from '@react-navigation/native';
import {useCallback, useRef} from 'react';
import {StyleSheet, View} from 'react-native';

import type {CofrePixAutomatico} from '../../../api/kestraboni/financeiroTypes';
import {useTokenKestraboniService} from '../../../api/kestraboni/useTokenKestraboniService';
import {useLoad} from '../../../core/hooks/useLoad';
import {useReloadAfterSave} from '../../../core/hooks/useReloadAfterSave';
import {eventosDaTela} from '../../../core/log/eventosDaTela';
import {navigate} from '../../../core/navigation/navigate';
import {useGlobalContextService} from '../../../core/session/GlobalContextProvider';
import {SharedFabComponent, type SharedFabHandle} from '../../../shared/buttons/SharedFabComponent';
import {SemConteudoComponentRefresh} from '../../../shared/lists/SemConteudoComponentRefresh';
import {SharedLista} from '../../../shared/lists/SharedLista';
import {SharedListagemPlaceHolderComponent} from '../../../shared/lists/SharedListagemPlaceHolderComponent';
import {useKestraboniService} from '../public/useKestraboniService';
import {CabecalhoPixAutomatico} from './CabecalhoPixAutomatico';
import {CartaoPixAutomatico} from './CartaoPixAutomatico';
import {bancoDaConta, paraAtualizar} from './contaPixAutomatico';

const {registrar, useAcessoTela} = eventosDaTela('FinanceiroGerenciamentoPixAutomaticoScreen');

const cadastrar = () => {
  void registrar('CLIQUE', {conteudo: 'CADASTRAR COFRE'});
  navigate('FinanceiroCadastroCofrePixAutomaticoScreen');
};
const editar = (cofre: CofrePixAutomatico) => {
  void registrar('ATUALIZOU DADOS', {
    conteudo: 'EDITOU COFRE',
    itemTela: String(bancoDaConta(cofre) ?? ''),
  });
  navigate('FinanceiroCadastroCofrePixAutomaticoScreen', {itemParaAtualizar: paraAtualizar(cofre)});
};

/** Lists the bank accounts that pay the student's charges automatically by Pix. */
export default function FinanceiroGerenciamentoPixAutomaticoScreen() {
  useAcessoTela();
  const fabRef = useRef<SharedFabHandle>(null);
  const {cdUsuario} = useGlobalContextService();
  const {gerarTokenKestraboniComDadosCadastrais} = useTokenKestraboniService();
  const {buscarCofresPixAutomatico} = useKestraboniService();
  const {data, flFetching, flFalhou, fetch, refresh} = useLoad(
    async (flRenovarToken: boolean) => {
      // If no new token can be had, the list is requested with the stored one. The server refuses the request if that
      // token has expired.
      if (flRenovarToken) await gerarTokenKestraboniComDadosCadastrais().catch(() => undefined);
      return buscarCofresPixAutomatico(cdUsuario ?? '');
    },
    {manual: true},
  );
  const atualizar = useCallback(async () => {
    if (cdUsuario) await fetch(true);
  }, [cdUsuario, fetch]);
  useFocusEffect(useCallback(() => void atualizar(), [atualizar]));
  // Reloads the list once the server has accepted a change, since the student may return to this screen before that.
  useReloadAfterSave({fetch: atualizar, refresh});

  return (
    <View style={styles.tela}>
      <SharedLista
        // Hides the accounts read earlier while the list loads or after a failure, because some of them may have been
        // removed since.
        carga={{
          data: flFetching || flFalhou ? undefined : data,
          flFetching,
          flFalhou: false,
          fetch: atualizar,
        }}
        linha={cofre => <CartaoPixAutomatico cofre={cofre} onPress={() => editar(cofre)} />}
        cabecalho={
          <CabecalhoPixAutomatico
            dsTitulo="Gerenciar Pix Automático"
            dsSubtitulo="Com o Pix Automático, suas mensalidades, serviços e renegociações são pagas de forma prática. Clique aqui e saiba mais."
          />
        }
        carregando={<SharedListagemPlaceHolderComponent />}
        vazio={
          flFalhou ? (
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
        rodape={<View style={styles.espacoDoBotao} />}
        onScroll={event => fabRef.current?.onScroll(event)}
      />
      <SharedFabComponent ref={fabRef} onPress={cadastrar} />
    </View>
  );
}

const styles = StyleSheet.create({tela: {flex: 1}, espacoDoBotao: {height: 72}});
