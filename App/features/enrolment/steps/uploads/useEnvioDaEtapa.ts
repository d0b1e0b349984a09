import {NavigationContext} from '@react-navigation/native';
import {useContext} from 'react';

import {envioUnico} from '../../../../core/http/envioUnico';
import {failedCall} from '../../../../core/http/failedCall';
import type {ApiResponse} from '../../../../core/http/types';
import {useHoldScreen} from '../../../../core/hooks/useHoldScreen';
import {useQuestion} from '../../../../core/hooks/useQuestion';
import {announceSave} from '../../../../core/hooks/useReloadAfterSave';
import {dialog} from '../../../../core/platform/dialog';
import {naSessao} from '../../../../core/session/naSessao';
import {useCaptacaoService} from '../../public/useCaptacaoService';
import type {PropsDaEtapa} from '../../timeline/EtapaTimelineCaptacao';
import {useOperacaoDaInscricao} from '../../useOperacaoDaInscricao';
import {isRecebido, mensagemDoEnvio} from './mensagemDoEnvio';
import {procurarEnvio, type TipoDeEnvio} from './procurarEnvio';

const respostaDe = (erro: unknown): ApiResponse =>
  ((erro as Error).cause as ApiResponse | undefined) ?? failedCall(erro);

/** Sends what a step has collected, after a question. The university's answer is shown, and everything read again. */
export function useEnvioDaEtapa(
  tipo: TipoDeEnvio,
  etapa: Pick<PropsDaEtapa, 'inscricao' | 'rowData' | 'onEnviado'>,
) {
  const {enviarDocumentos} = useCaptacaoService();
  const {isRunning: flEnviando, once} = useOperacaoDaInscricao(tipo, etapa.inscricao);
  const perguntar = useQuestion();
  // The step may have been drawn anew by the end: its screen counts.
  const navigation = useContext(NavigationContext);
  useHoldScreen(flEnviando);

  const enviar = (montar: () => Promise<FormData>) =>
    once(async () => {
      const isCurrent = naSessao();
      const {fim, answer} = await envioUnico({
        chave: `${tipo} ${etapa.inscricao.cdCandidato}`,
        enviar: async () => montar().then(enviarDocumentos).catch(respostaDe),
        procurar: () => procurarEnvio(tipo, etapa),
      });
      if (fim === 'incerto' || !isCurrent()) return;
      const mensagem = mensagemDoEnvio(answer?.data);
      // The step itself shows what nobody has answered; whoever has left it reads it here.
      const avisar = (flRespondido: boolean, semPalavras: string) => {
        const flNaTela = navigation?.isFocused();
        if (flRespondido || !flNaTela)
          dialog.alert('Atenção', mensagem ?? (flNaTela ? undefined : semPalavras));
      };
      if (fim === 'falhou') return avisar(Boolean(mensagem), 'Não foi possível enviar os documentos.');
      // A refusal, too, may come as an accepted upload. Without an answer the university's record has told of it.
      if (!answer || isRecebido(mensagem)) etapa.onEnviado(tipo);
      avisar(Boolean(answer), 'Documentos enviados com sucesso!');
      announceSave();
    });

  return {
    flEnviando,
    perguntarEEnviar: (pergunta: string, montar: () => Promise<FormData>) =>
      perguntar('Atenção!', pergunta, [
        {text: 'Cancelar', style: 'cancel'},
        {text: 'OK', onPress: () => void enviar(montar)},
      ]),
  };
}
