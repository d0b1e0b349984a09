/*
 * Shows notifications and activities as two tabs, each a list with its own load, texts and row
 * component. Both lists share the header with the toggle, the placeholder and the way a row opens
 * its subject: a press looks the subject up by its cdShortname, and the matching rows show the
 * indicator meanwhile.
 */
import {useState} from 'react';
import {StyleSheet, View} from 'react-native';

import {screenEvents} from '@/core/log/screenEvents';
import {useAbrirDisciplina} from '@/features/subjects/public/useAbrirDisciplina';
import {SharedToggleComponent} from '@/shared/buttons/SharedToggleComponent';
import {SharedList} from '@/shared/lists/SharedList';
import {SharedListagemPlaceHolderComponent} from '@/shared/lists/SharedListagemPlaceHolderComponent';
import {SharedTituloTelaComponent} from '@/shared/texts/SharedTituloTelaComponent';
import {ItemAtividadeComponent} from './ItemAtividadeComponent';
import {ItemNotificacaoComponent} from './ItemNotificacaoComponent';
import {useNotificacoesScreenState} from './useNotificacoesScreenState';

const {useLogOpening} = screenEvents('NotificacoesEAtividadesScreen');

/**
 * One element outside the component serves both lists and isn't made again on each render.
 */
const carregando = <SharedListagemPlaceHolderComponent qtItens={4} height={100} />;

export default function NotificacoesScreen() {
  useLogOpening();
  const {notificacoes, atividades} = useNotificacoesScreenState();
  const {abrirPorShortname, cdShortnameBuscando} = useAbrirDisciplina();
  const [indexAbaAtiva, setIndexAbaAtiva] = useState(0);

  // The Boolean test is for rows without a cdShortname: when no lookup is running, undefined could
  // equal undefined, and such rows would show the indicator. Several rows of the same subject show
  // it together.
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
  // Both branches give a SharedList in the same place, so React updates one instance on a change
  // of tab instead of mounting another.
  return indexAbaAtiva === 0 ? (
    <SharedList
      load={notificacoes}
      header={cabecalho}
      renderRow={evento => <ItemNotificacaoComponent evento={evento} {...linha(evento.cdShortname)} />}
      placeholder={carregando}
      defaultFailureText="Não foi possível carregar suas notificações."
      empty="Sem notificações no momento."
    />
  ) : (
    <SharedList
      load={atividades}
      header={cabecalho}
      renderRow={atividade => (
        <ItemAtividadeComponent atividade={atividade} {...linha(atividade.cdShortname)} />
      )}
      placeholder={carregando}
      defaultFailureText="Não foi possível carregar as atividades."
      empty="Sem atividades disponíveis no momento."
    />
  );
}

const styles = StyleSheet.create({cabecalho: {marginBottom: 20}});
