import {useState} from 'react';
import {StyleSheet, View} from 'react-native';

import {eventosDaTela} from '../../../core/log/eventosDaTela';
import {SharedToggleComponent} from '../../../shared/buttons/SharedToggleComponent';
import {SharedListagemPlaceHolderComponent} from '../../../shared/lists/SharedListagemPlaceHolderComponent';
import {Conteudo} from '../../../shared/screens/Conteudo';
import {Tela} from '../../../shared/screens/Tela';
import {SharedTituloTelaComponent} from '../../../shared/texts/SharedTituloTelaComponent';
import {useAbrirDisciplina} from '../../subjects/public/useAbrirDisciplina';
import {ItemAtividadeComponent} from './ItemAtividadeComponent';
import {ItemNotificacaoComponent} from './ItemNotificacaoComponent';
import {useNotificacoesScreenState} from './useNotificacoesScreenState';

const {useAcessoTela} = eventosDaTela('NotificacoesEAtividadesScreen');

const carregando = <SharedListagemPlaceHolderComponent qtItens={4} height={100} />;

/** What happens in the student's subjects, and what is to do there; a row opens its subject. */
export default function NotificacoesScreen() {
  useAcessoTela();
  const {notificacoes, atividades} = useNotificacoesScreenState();
  const {abrirPorShortname, cdShortnameBuscando} = useAbrirDisciplina();
  const [indexAbaAtiva, setIndexAbaAtiva] = useState(0);

  const linha = (cdShortname: string | null | undefined) => ({
    flBuscando: Boolean(cdShortname) && cdShortname === cdShortnameBuscando,
    onPress: () => void abrirPorShortname(cdShortname),
  });
  return (
    <Tela>
      <SharedTituloTelaComponent dsTitulo="Notificações e Atividades" />
      <SharedToggleComponent
        dsLabelPrimario="Notificações"
        dsLabelSecundario="Atividades"
        onChange={setIndexAbaAtiva}
      />
      <View style={styles.aba}>
        {indexAbaAtiva === 0 ? (
          <Conteudo
            carga={notificacoes}
            carregando={carregando}
            textoFalha="Não foi possível carregar suas notificações."
            vazio="Sem notificações no momento.">
            {eventos =>
              eventos.map((evento, posicao) => (
                <ItemNotificacaoComponent key={posicao} evento={evento} {...linha(evento.cdShortname)} />
              ))
            }
          </Conteudo>
        ) : (
          <Conteudo
            carga={atividades}
            carregando={carregando}
            textoFalha="Não foi possível carregar as atividades."
            vazio="Sem atividades disponíveis no momento.">
            {lista =>
              lista.map((atividade, posicao) => (
                <ItemAtividadeComponent
                  key={posicao}
                  atividade={atividade}
                  {...linha(atividade.cdShortname)}
                />
              ))
            }
          </Conteudo>
        )}
      </View>
    </Tela>
  );
}

const styles = StyleSheet.create({aba: {marginTop: 20}});
