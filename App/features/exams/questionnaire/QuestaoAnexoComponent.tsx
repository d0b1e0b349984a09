import {View} from 'react-native';

import {AnexoComponent} from '../../../shared/attachments/AnexoComponent';
import {SemConteudoComponent} from '../../../shared/lists/SemConteudoComponent';
import {SharedTextoBody1Component} from '../../../shared/texts/SharedTextoBody1Component';
import type {AnexoProps} from './Alteracao';
import {ArquivoGuardado} from './ArquivoGuardado';
import {BotaoResponder} from './BotaoResponder';
import {CampoResposta} from './CampoResposta';
import {TituloResposta} from './TituloResposta';
import {useArquivoDaResposta} from './useArquivoDaResposta';

/** One file. It is uploaded when it is picked, and counts as the answer once that is sent. */
export function QuestaoAnexoComponent({
  questao,
  disabled,
  flEnviando,
  onAlterar,
  onResponder,
  remocao,
  avisar,
  onBaixarAnexo,
  isBaixando,
}: AnexoProps) {
  const {resposta} = questao;
  const guardado = resposta?.anexo && !remocao.isRemovido(resposta.anexo) ? resposta.anexo : undefined;
  const flSubstitui = Boolean(guardado);
  const {arquivos, ...selecao} = useArquivoDaResposta({flSubstitui, onAlterar, avisar});
  const [arquivo] = arquivos;
  return (
    <>
      <TituloResposta>SUA RESPOSTA</TituloResposta>
      {disabled && !guardado && <SemConteudoComponent texto="Sem respostas para esta questão" />}
      {!disabled && (
        // What is sent or removed right now must not change under it.
        <View pointerEvents={flEnviando || remocao.flRemovendo ? 'none' : 'auto'}>
          <AnexoComponent arquivos={arquivos} {...selecao} />
        </View>
      )}
      {remocao.flRemovendo && (
        <SharedTextoBody1Component accessibilityLiveRegion="polite">
          Removendo arquivo, por favor, aguarde antes de sair.
        </SharedTextoBody1Component>
      )}
      {guardado && (
        <CampoResposta rotulo="Anexo">
          <ArquivoGuardado
            nome={guardado.nome}
            flBaixando={isBaixando(guardado)}
            onPress={() => void onBaixarAnexo(guardado)}
            onRemover={disabled || !resposta ? undefined : () => remocao.onRemoverPress(resposta)}
          />
        </CampoResposta>
      )}
      {!disabled && (
        <BotaoResponder disabled={!arquivo} onPress={() => arquivo && onResponder({arquivo, flSubstitui})} />
      )}
    </>
  );
}
