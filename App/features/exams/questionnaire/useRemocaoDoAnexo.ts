import {useEffect, useEffectEvent, useRef, useState} from 'react';

import {useMainApi} from '../../../api/main/MainApi';
import type {AnexoRespostaQuestao, RespostaQuestao} from '../../../api/main/ensino/questionariosTypes';
import type {Codigo} from '../../../api/types';
import {useSend} from '../../../core/hooks/useSend';
import type {OpcoesConfirmacao} from '../../../shared/screens/estadoDaTela';

const ESPERA = 2000;

interface Options {
  perguntar: (opcoes: OpcoesConfirmacao) => void;
  /** The student has prepared an answer, which reading the questions again would drop. */
  isPreparando: () => boolean;
  recarregar: () => Promise<unknown>;
}

/**
 * Removes the stored file of an answer. The questions are read again a little later, or at once when the student goes
 * on: the page below would still count the file.
 */
export function useRemocaoDoAnexo({perguntar, isPreparando, recarregar}: Options) {
  const api = useMainApi();
  /** By their stored names: the next file of the same question has another one. */
  const [removidos, setRemovidos] = useState<readonly string[]>([]);
  const [flRemovendo, setRemovendo] = useState(false);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  const flAntiga = useRef(false);
  const flSaiu = useRef(false);

  /** The questions have been read again, or are about to be. */
  const esquecer = () => {
    clearTimeout(timer.current);
    setRemovendo(false);
    const flDevida = flAntiga.current;
    flAntiga.current = false;
    return flDevida;
  };
  const recarregarSeDevido = () => {
    if (esquecer()) void recarregar();
  };

  const {send} = useSend(async (idResposta: Codigo, nomeArquivoHash: string) => {
    setRemovendo(true);
    const {ok} = await api.deletarRespostaQuestaoAnexo({idResposta});
    if (!ok) return setRemovendo(false);
    setRemovidos(antes => [...antes, nomeArquivoHash]);
    flAntiga.current = true;
    if (flSaiu.current) return recarregarSeDevido();
    timer.current = setTimeout(() => {
      setRemovendo(false);
      if (!isPreparando()) recarregarSeDevido();
    }, ESPERA);
  });

  const aoSair = useEffectEvent(recarregarSeDevido);
  useEffect(() => {
    flSaiu.current = false;
    return () => {
      flSaiu.current = true;
      aoSair();
    };
  }, []);

  return {
    flRemovendo,
    isRemovido: ({nomeArquivoHash}: AnexoRespostaQuestao) => removidos.includes(nomeArquivoHash),
    onRemoverPress: ({idQuestao, anexo}: RespostaQuestao) =>
      perguntar({
        titulo: 'ATENÇÃO!',
        msg: 'Tem certeza que deseja remover o anexo?',
        btnCancelText: 'Não',
        btnConfirmText: 'Sim',
        onPressConfirm: () => anexo && void send(idQuestao, anexo.nomeArquivoHash),
      }),
    esquecer,
  };
}
