/*
 * Shows the answer area for a question that is answered with a file. A picked file and a stored
 * one are kept apart: the first comes from `useArquivoDaResposta` and waits to be sent, the second
 * comes from `remocao` and can be downloaded or removed. Sending and removing lock each other out
 * through their flags.
 */
import {View} from 'react-native';

import {AnexoComponent} from '@/shared/attachments/AnexoComponent';
import {SemConteudoComponent} from '@/shared/lists/SemConteudoComponent';
import {SharedTextoBody1Component} from '@/shared/texts/SharedTextoBody1Component';
import type {AnexoProps} from './Alteracao';
import {ArquivoGuardado} from './ArquivoGuardado';
import {BotaoResponder} from './BotaoResponder';
import {CampoResposta} from './CampoResposta';
import {TituloResposta} from './TituloResposta';
import {useArquivoDaResposta} from './useArquivoDaResposta';

/** The picked file is uploaded at once, but becomes the answer only with "Responder". */
export function QuestaoAnexoComponent({
  questao,
  disabled,
  flEnviando,
  lerAlteracao,
  onAlterar,
  onResponder,
  remocao,
  avisar,
  onBaixarAnexo,
  isBaixando,
}: AnexoProps) {
  // Without a stored file the "Anexo" box is left out, and a disabled question shows the empty
  // notice instead.
  const guardado = remocao.guardadoDe(questao);
  const {arquivos, ...selecao} = useArquivoDaResposta({lerAlteracao, onAlterar, avisar});
  // Only the first file counts as the answer. With an empty list `arquivo` is undefined, which
  // keeps the button disabled.
  const [arquivo] = arquivos;
  // A removal that reaches the server after a new file would delete the new one.
  const flOcupada = flEnviando || remocao.flRemovendo;
  // While busy, the picker stays mounted and visible but receives no touches, and the bin
  // disappears because `onRemover` is undefined.
  return (
    <>
      <TituloResposta>SUA RESPOSTA</TituloResposta>
      {disabled && !guardado && <SemConteudoComponent texto="Sem respostas para esta questão" />}
      {!disabled && (
        <View pointerEvents={flOcupada ? 'none' : 'auto'}>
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
            onRemover={disabled || flOcupada ? undefined : () => remocao.onRemoverPress(questao, guardado)}
          />
        </CampoResposta>
      )}
      {!disabled && (
        <BotaoResponder
          disabled={!arquivo || remocao.flRemovendo}
          flEnviando={flEnviando}
          onPress={() => arquivo && onResponder({arquivo})}
        />
      )}
    </>
  );
}
