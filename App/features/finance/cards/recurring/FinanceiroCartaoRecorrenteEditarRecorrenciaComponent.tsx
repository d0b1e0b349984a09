import {useState} from 'react';
import {StyleSheet, View} from 'react-native';

import type {DadosCartaoRecorrente} from '../../../../api/kestraboni/financeiroTypes';
import {useQuestion} from '../../../../core/hooks/useQuestion';
import {useSend} from '../../../../core/hooks/useSend';
import {dataOf} from '../../../../core/http/dataOf';
import {dialog} from '../../../../core/platform/dialog';
import {useGlobalContextService} from '../../../../core/session/GlobalContextProvider';
import {SharedButtonComponent} from '../../../../shared/buttons/SharedButtonComponent';
import {SharedCheckboxComponent} from '../../../../shared/buttons/SharedCheckboxComponent';
import {SharedSeparatorComponent} from '../../../../shared/texts/SharedSeparatorComponent';
import {SharedTituloTelaComponent} from '../../../../shared/texts/SharedTituloTelaComponent';
import {Colors} from '../../../../theme/Colors';
import {Metrics} from '../../../../theme/Metrics';
import {useKestraboniService} from '../../public/useKestraboniService';
import {tiposDoCartao} from './cartaoRecorrente';
import {cartaoRecorrenteLog} from './cartaoRecorrenteLog';

interface Props {
  cartao: DadosCartaoRecorrente;
  faculdadeAluno: string;
  /** The vault has changed: the sheet may close. */
  onFechar: (cartao: DadosCartaoRecorrente) => void;
  /** Refused, or accepted without an answer: the vault's own list tells. */
  onFalhar: () => void;
  /** Whether the cards' screen is still there to tell the student something. */
  isOnTop: () => boolean;
}

/** What a recurring card pays, and its removal. */
export function FinanceiroCartaoRecorrenteEditarRecorrenciaComponent({
  cartao,
  faculdadeAluno,
  onFechar,
  onFalhar,
  isOnTop,
}: Props) {
  const {cdUsuario: student = ''} = useGlobalContextService();
  const {editarCartoesRecorrentes, removerCartoesRecorrentes} = useKestraboniService();
  const [paymentTypes, setPaymentTypes] = useState(() => tiposDoCartao(cartao));
  const [flAceito, setFlAceito] = useState(false);
  const perguntar = useQuestion();
  const cardCode = cartao.carc_sequ ?? '';
  const final = cartao.last_four_digits ?? '';

  const avisar = (titulo: string, mensagem: string) => {
    if (isOnTop()) dialog.alert(titulo, mensagem);
  };
  const avisarFalha = () => {
    avisar('Ocorreu um erro', 'Por favor, tente novamente.');
    onFalhar();
  };

  const {send: salvar, flEnviando: flSalvando} = useSend(async () => {
    const {updated, saved} = dataOf(await editarCartoesRecorrentes({student, cardCode, paymentTypes})) ?? {};
    if (updated !== true && saved !== true) return avisarFalha();
    cartaoRecorrenteLog.editouCartao(cardCode);
    avisar('Sucesso', 'Tipos de recorrência foram atualizadas para o cartão.');
    onFechar(cartao);
  });
  const {send: remover, flEnviando: flRemovendo} = useSend(async () => {
    const answer = await removerCartoesRecorrentes(cardCode, student, {headquarter: faculdadeAluno});
    const {updated, saved, deleted} = dataOf(answer) ?? {};
    if (![updated, saved, deleted].includes(true)) return avisarFalha();
    cartaoRecorrenteLog.removeuCartao(cardCode);
    avisar('Cartão removido', 'O cartão foi removido com sucesso da recorrência.');
    onFechar(cartao);
  });

  return (
    <View style={styles.folha}>
      <SharedTituloTelaComponent
        dsTitulo={`Editar cartão final ${final}`}
        dsSubtitulo="Edite os tipos de recorrência para o cartão"
      />
      {paymentTypes.map(({type, label, status}) => (
        <SharedCheckboxComponent
          key={type}
          flUsarContainer
          dsCheckbox={label}
          status={status}
          onPress={() =>
            setPaymentTypes(tipos =>
              tipos.map(tipo => (tipo.type === type ? {...tipo, status: !tipo.status} : tipo)),
            )
          }
        />
      ))}
      <SharedSeparatorComponent />
      <SharedCheckboxComponent
        flUsarContainer
        dsCheckbox={`Aceito em alterar/cadastrar os tipos de cobranças para o cartão final ${final}.`}
        status={flAceito}
        onPress={() => setFlAceito(aceito => !aceito)}
      />
      <SharedButtonComponent
        loading={flSalvando}
        disabled={!flAceito || flRemovendo}
        style={styles.botao}
        onPress={() => void salvar()}>
        Alterar cartão
      </SharedButtonComponent>
      <SharedButtonComponent
        mode="text"
        cor={Colors.redRibbon}
        loading={flRemovendo}
        onPress={() =>
          perguntar('Deseja realmente remover o cartão?', '', [
            {text: 'Não', style: 'cancel'},
            {text: 'Sim', onPress: () => void remover()},
          ])
        }>
        Remover
      </SharedButtonComponent>
    </View>
  );
}

const styles = StyleSheet.create({
  folha: {padding: Metrics.marginMaxima, paddingTop: 0},
  botao: {marginVertical: 12},
});
