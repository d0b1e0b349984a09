import {useState} from 'react';
import {StyleSheet, View} from 'react-native';

import {eventosDaTela} from '../../../core/log/eventosDaTela';
import {SharedToggleComponent} from '../../../shared/buttons/SharedToggleComponent';
import {SharedLista} from '../../../shared/lists/SharedLista';
import {SharedListagemPlaceHolderComponent} from '../../../shared/lists/SharedListagemPlaceHolderComponent';
import {SharedTituloTelaComponent} from '../../../shared/texts/SharedTituloTelaComponent';
import {useAbrirDisciplina} from '../../subjects/public/useAbrirDisciplina';
import {ItemAtividadeComponent} from './ItemAtividadeComponent';
import {ItemNotificacaoComponent} from './ItemNotificacaoComponent';
import {useNotificacoesScreenState} from './useNotificacoesScreenState';

const {useAcessoTela} = eventosDaTela('NotificacoesEAtividadesScreen');

const carregando = <SharedListagemPlaceHolderComponent qtItens={4} height={100} />;

/**
 * Lists the events of the student's subjects and the activities that are still to do. A tap on a row opens its
 * subject.
 */
export default function NotificacoesScreen() {
  useAcessoTela();
  const {notificacoes, atividades} = useNotificacoesScreenState();
  const {abrirPorShortname, cdShortnameBuscando} = useAbrirDisciplina();
  const [indexAbaAtiva, setIndexAbaAtiva] = useState(0);

  const linha = (cdShortname: string | null | undefined) => ({
    flBuscando: Boolean(cdShortname) && cdShortname === cdShortnameBuscando,
    onPress: () => void abrirPorShortname(cdShortname),
  });
  const cabecalho = (
    <View style={styles.cabecalho}>
      <SharedTituloTelaComponent dsTitulo="Notificações e Atividades" />
      <SharedToggleComponent
        dsLabelPrimario="Notificações"
        dsLabelSecundario="Atividades"
        onChange={setIndexAbaAtiva}
      />
    </View>
  );
  return indexAbaAtiva === 0 ? (
    <SharedLista
      carga={notificacoes}
      cabecalho={cabecalho}
      linha={evento => <ItemNotificacaoComponent evento={evento} {...linha(evento.cdShortname)} />}
      carregando={carregando}
      textoFalha="Não foi possível carregar suas notificações."
      vazio="Sem notificações no momento."
    />
  ) : (
    <SharedLista
      carga={atividades}
      cabecalho={cabecalho}
      linha={atividade => <ItemAtividadeComponent atividade={atividade} {...linha(atividade.cdShortname)} />}
      carregando={carregando}
      textoFalha="Não foi possível carregar as atividades."
      vazio="Sem atividades disponíveis no momento."
    />
  );
}

const styles = StyleSheet.create({cabecalho: {marginBottom: 20}});
