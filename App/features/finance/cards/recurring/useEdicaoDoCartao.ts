import {useState} from 'react';

import type {DadosCartaoRecorrente, RespostaDoCofre} from '@/api/kestraboni/financeiroTypes';
import {isSame} from '@/core/basics/isSame';
import {useHoldScreen} from '@/core/hooks/useHoldScreen';
import {useSend} from '@/core/hooks/useSend';
import {dataOf} from '@/core/http/dataOf';
import {isDecided} from '@/core/http/isDecided';
import {type Outcome, sendOnce, type Submission} from '@/core/http/sendOnce';
import {dialog} from '@/core/platform/dialog';
import {useGlobalContextService} from '@/core/session/GlobalContextProvider';
import {isSameId} from '@/core/texts/isSameId';
import {useKestraboniService} from '../../public/useKestraboniService';
import {dadosDoCartao, tiposDoCartao} from './cartaoRecorrente';
import {cartaoRecorrenteLog} from './cartaoRecorrenteLog';

export interface ParametrosDaEdicao {
  cartao: DadosCartaoRecorrente;
  faculdadeAluno: string;
  /** Called after the change was saved, so that the sheet can close. */
  onFechar: (cartao: DadosCartaoRecorrente) => void;
  /**
   * Called if the change was refused or its outcome is unknown. The caller reloads the list of cards, which then
   * shows what the card really pays.
   */
  onFalhar: () => void;
}

/** Changes which kinds of charge a card pays automatically, or removes the card. */
export function useEdicaoDoCartao({cartao, faculdadeAluno, onFechar, onFalhar}: ParametrosDaEdicao) {
  const {cdUsuario: student = ''} = useGlobalContextService();
  const service = useKestraboniService();
  const [paymentTypes, setPaymentTypes] = useState(() => tiposDoCartao(cartao));
  const cardCode = cartao.carc_sequ ?? '';
  const headers = {headquarter: faculdadeAluno};

  const {send, flEnviando} = useSend(
    async (
      envio: Pick<Submission<RespostaDoCofre>, 'key' | 'send'>,
      isFeito: (noCofre?: DadosCartaoRecorrente) => boolean,
    ) => {
      const {end} = await sendOnce<RespostaDoCofre>({
        ...envio,
        recordsBefore: [],
        findRecords: async () => {
          const cartoes = dataOf(await service.buscarCartoesRecorrentes(student, headers));
          return cartoes && isFeito(cartoes.map(dadosDoCartao).find(um => isSameId(um.carc_sequ, cardCode)));
        },
        isAccepted: answer => {
          const {updated, saved, deleted} = dataOf(answer) ?? {};
          return [updated, saved, deleted].includes(true);
        },
        isRefused: isDecided,
      });
      return end;
    },
  );
  const tellIfAway = useHoldScreen(flEnviando);
  const avisar = (titulo: string, mensagem: string) => {
    if (!tellIfAway(titulo, mensagem)) dialog.alert(titulo, mensagem);
  };

  /**
   * Tells the student the outcome of a change. After a success it also writes the usage event and closes the sheet.
   */
  const concluir = (
    fim: Outcome['end'] | undefined,
    registrar: () => void,
    titulo: string,
    mensagem: string,
  ) => {
    if (fim === 'falhou') avisar('Ocorreu um erro', 'Por favor, tente novamente.');
    if (fim !== 'enviado') return onFalhar();
    registrar();
    avisar(titulo, mensagem);
    onFechar(cartao);
  };

  return {
    paymentTypes,
    setPaymentTypes,
    flEnviando,
    salvar: async () => {
      const fim = await send(
        {
          key: `cartão recorrente ${cardCode} ${JSON.stringify(paymentTypes)}`,
          send: () => service.editarCartoesRecorrentes({student, cardCode, paymentTypes}),
        },
        noCofre => noCofre !== undefined && isSame(tiposDoCartao(noCofre), paymentTypes),
      );
      concluir(
        fim,
        () => cartaoRecorrenteLog.editouCartao(cardCode),
        'Sucesso',
        'Tipos de recorrência foram atualizadas para o cartão.',
      );
    },
    remover: async () => {
      const fim = await send(
        {
          key: `remover cartão recorrente ${cardCode}`,
          send: () => service.removerCartoesRecorrentes(cardCode, student, headers),
        },
        noCofre => !noCofre,
      );
      concluir(
        fim,
        () => cartaoRecorrenteLog.removeuCartao(cardCode),
        'Cartão removido',
        'O cartão foi removido com sucesso da recorrência.',
      );
    },
  };
}
