/*
 * Lists the student's recurring cards and opens the forms to add or edit one. The cards come from
 * `useCartoesRecorrentesState`, while the card form and the edit sheet are mounted beside the list
 * and opened through refs. Both report back here: a registered card or a change in the sheet loads
 * the list again, and a new card may also go straight to the sheet.
 */
import {useRef} from 'react';
import {StyleSheet, View} from 'react-native';

import type {DadosCartaoRecorrente} from '@/api/kestraboni/financeiroTypes';
import {useOnTop} from '@/core/hooks/useOnTop';
import {SharedFabComponent, type SharedFabHandle} from '@/shared/buttons/SharedFabComponent';
import {SemConteudoComponentRefresh} from '@/shared/lists/SemConteudoComponentRefresh';
import {SharedList} from '@/shared/lists/SharedList';
import {SharedListagemPlaceHolderComponent} from '@/shared/lists/SharedListagemPlaceHolderComponent';
import {CabecalhoComExplicacao} from '../../CabecalhoComExplicacao';
import {CartaoDaRecorrencia} from './CartaoDaRecorrencia';
import {dadosDoCartao} from './cartaoRecorrente';
import {cartaoRecorrenteLog} from './cartaoRecorrenteLog';
import {
  type CheckoutRecorrenteRef,
  FinanceiroCartaoRecorrenteCheckoutAdyenComponent,
} from './FinanceiroCartaoRecorrenteCheckoutAdyenComponent';
import {FinanceiroCartaoRecorrenteMensagemSobreComponent} from './FinanceiroCartaoRecorrenteMensagemSobreComponent';
import {FolhaDoCartao, type FolhaDoCartaoRef} from './FolhaDoCartao';
import {IniciarCheckout} from './IniciarCheckout';
import {useCartoesRecorrentesState} from './useCartoesRecorrentesState';

export default function FinanceiroGerenciamentoCartaoRecorrenteScreen() {
  cartaoRecorrenteLog.useAcessoTela();
  const fabRef = useRef<SharedFabHandle>(null);
  const checkoutRef = useRef<CheckoutRecorrenteRef>(null);
  // Opened from two places: a tap on a row passes the data already loaded, a registration passes
  // the card loaded anew.
  const folhaRef = useRef<FolhaDoCartaoRef>(null);
  const isOnTop = useOnTop();
  const estado = useCartoesRecorrentesState();
  // After a failure the list gets no data and `hasFailed: false`, so that it shows the `empty`
  // part of this screen, with the error text and a new try. Cards are withheld during loading too.
  const {headquarter, flFetching, hasFailed, recarregar} = estado;

  // Serves both the floating button, which needs a known `headquarter`, and the button of the
  // empty list.
  const cadastrar = () => {
    cartaoRecorrenteLog.abrirCheckout();
    void checkoutRef.current?.abrirCheckout();
  };
  const abrirNovo = async (cadastrado: DadosCartaoRecorrente) => {
    const cartao = await estado.recarregarCartao(cadastrado);
    // The student may have gone to another screen while the card was loading, and the sheet must
    // not open then.
    if (cartao && isOnTop()) folhaRef.current?.abrir(cartao);
  };

  return (
    <View style={styles.tela}>
      <SharedList
        load={{
          data: flFetching || hasFailed ? undefined : estado.cartoes,
          flFetching,
          hasFailed: false,
          fetch: recarregar,
        }}
        renderRow={cartao => (
          <CartaoDaRecorrencia
            cartao={cartao}
            onPress={() => folhaRef.current?.abrir(dadosDoCartao(cartao))}
          />
        )}
        header={
          <CabecalhoComExplicacao
            dsTitulo="Gerenciar Cartão Recorrente"
            dsSubtitulo="Efetue o pagamento das suas cobranças sem se preocupar com a emissão e impressão de boletos."
            explicacao={FinanceiroCartaoRecorrenteMensagemSobreComponent}
          />
        }
        placeholder={<SharedListagemPlaceHolderComponent />}
        empty={
          hasFailed ? (
            <SemConteudoComponentRefresh
              texto="Ocorreu um erro ao buscar os dados"
              onRefresh={() => void recarregar()}
            />
          ) : (
            <SemConteudoComponentRefresh
              texto="Sem cartões cadastrados"
              textButton="+ Cadastrar um novo cartão"
              onRefresh={cadastrar}
            />
          )
        }
        footer={<View style={styles.espacoDoBotao} />}
        onScroll={event => fabRef.current?.onScroll(event)}
      />
      <FinanceiroCartaoRecorrenteCheckoutAdyenComponent
        ref={checkoutRef}
        componenteFilho={IniciarCheckout}
        startSchema="scheme"
        faculdadeAluno={headquarter}
        flBuscandoDadosAluno={estado.flBuscandoDadosAluno}
        abrirModalEditarCartaoAposCadastro={cartao => void abrirNovo(cartao)}
        onCadastrado={() => void recarregar()}
      />
      {headquarter && <SharedFabComponent ref={fabRef} onPress={cadastrar} />}
      <FolhaDoCartao ref={folhaRef} faculdadeAluno={headquarter ?? ''} onAlterado={() => void recarregar()} />
    </View>
  );
}

/**
 * The 72 of empty space below the last row lets it scroll clear of the floating button.
 */
const styles = StyleSheet.create({tela: {flex: 1}, espacoDoBotao: {height: 72}});
