/*
 * Lists a subject's graded activities as cards, or its "Praxa" activities when asked for those.
 * The state hook loads the list and handles the press; this component passes the load to
 * LoadedContent, which gets a placeholder, a failure text, an empty view and the function that
 * draws the cards. Refreshing the empty view fetches through the same load.
 */
import {StyleSheet, View} from 'react-native';

import {SemConteudoComponentRefresh} from '@/shared/lists/SemConteudoComponentRefresh';
import {SharedListagemPlaceHolderComponent} from '@/shared/lists/SharedListagemPlaceHolderComponent';
import {LoadedContent} from '@/shared/screens/LoadedContent';
import {SharedEspacoVerticalComponent} from '@/shared/texts/SharedEspacoVerticalComponent';
import {SharedTextoH6Component} from '@/shared/texts/SharedTextoH6Component';
import type {ConteudoAtividadeProps} from '../menu/ItemMenuAtividades';
import {CartaoAtividade} from './CartaoAtividade';
import {useAtividadesAvaliativasComponentState} from './useAtividadesAvaliativasComponentState';

interface Props extends Pick<ConteudoAtividadeProps, 'parentBottomSheet'> {
  /** "Praxa" activities are practical tasks for hybrid students. */
  isBuscarComoPraxa?: boolean;
  /** Without it all weeks are listed. */
  cdSemana?: string;
  /** Leaves out the kind of activity, as for in-person subjects. */
  isAep?: boolean;
}

/**
 * The optional properties default to the ordinary activities of all weeks, with their kind shown.
 */
export default function AtividadesAvaliativasComponent({
  parentBottomSheet,
  isBuscarComoPraxa = false,
  cdSemana,
  isAep = false,
}: Props) {
  // The parent sheet goes to the hook because a press closes it after opening the questionnaire.
  // The flag for the kind of activity stays here, as it changes the cards' text and not the
  // request.
  const {carga, onAtividadePress} = useAtividadesAvaliativasComponentState(
    parentBottomSheet,
    isBuscarComoPraxa,
    cdSemana,
  );
  return (
    <View style={styles.conteudo}>
      <LoadedContent
        load={carga}
        placeholder={<SharedListagemPlaceHolderComponent qtItens={5} />}
        defaultFailureText="Ocorreu um erro ao carregar as atividades, por favor, tente novamente."
        empty={
          <SemConteudoComponentRefresh
            texto="Não há atividades avaliativas no momento."
            onRefresh={() => void carga.fetch()}
          />
        }>
        {atividades => (
          <>
            <SharedTextoH6Component accessibilityRole="header">
              {isBuscarComoPraxa ? 'P.R.A.X.A' : 'Atividades avaliativas'}
            </SharedTextoH6Component>
            <SharedEspacoVerticalComponent />
            {atividades.map(atividade => (
              <CartaoAtividade
                key={atividade.idQuestionario}
                atividade={atividade}
                isAep={isAep}
                onPress={() => onAtividadePress(atividade)}
              />
            ))}
          </>
        )}
      </LoadedContent>
    </View>
  );
}

const styles = StyleSheet.create({conteudo: {padding: 10}});
