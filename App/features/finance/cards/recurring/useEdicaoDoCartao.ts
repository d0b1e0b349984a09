/*
 * Changes the billing types of a recurring card or removes the card. `salvar` and `remover` each
 * describe their change as a `Mudanca`, and one shared `send` submits it, with `isFeito` as the
 * test of whether the server's card list already shows the change. A success is logged and handed
 * to `onFechar`; other outcomes go to `onFalhar`.
 */
import {useState} from 'react';

import type {DadosCartaoRecorrente, RespostaDoCofre} from '@/api/kestraboni/financeiroTypes';
import {isSame} from '@/core/basics/isSame';
import {type Message, useSendAndTell} from '@/core/hooks/useSendAndTell';
import {dataOf} from '@/core/http/dataOf';
import {isDecided} from '@/core/http/isDecided';
import {sendOnce, type Submission} from '@/core/http/sendOnce';
import {useGlobalContextService} from '@/core/session/GlobalContextProvider';
import {isSameId} from '@/core/texts/isSameId';
import {useKestraboniService} from '../../public/useKestraboniService';
import {dadosDoCartao, tiposDoCartao} from './cartaoRecorrente';
import {cartaoRecorrenteLog} from './cartaoRecorrenteLog';

export interface ParametrosDaEdicao {
  cartao: DadosCartaoRecorrente;
  faculdadeAluno: string;
  onFechar: (cartao: DadosCartaoRecorrente) => void;
  /** Also called if the outcome is unknown. */
  onFalhar: () => void;
}

interface Mudanca extends Pick<Submission<RespostaDoCofre>, 'key' | 'send'> {
  /**
   * Receives the card as the server lists it now, or undefined if it isn't in the list.
   */
  isFeito: (noCofre?: DadosCartaoRecorrente) => boolean;
  registrar: () => void;
  message: Message;
}

export function useEdicaoDoCartao({cartao, faculdadeAluno, onFechar, onFalhar}: ParametrosDaEdicao) {
  const {cdUsuario: student = ''} = useGlobalContextService();
  const service = useKestraboniService();
  // The ticks are taken from the card once per mount, so a new `cartao` prop alone doesn't replace
  // what the student has chosen.
  const [paymentTypes, setPaymentTypes] = useState(() => tiposDoCartao(cartao));
  const cardCode = cartao.carc_sequ ?? '';
  const headers = {headquarter: faculdadeAluno};

  const {send, flEnviando} = useSendAndTell({
    async send({isFeito, ...mudanca}: Mudanca) {
      const desfecho = await sendOnce<RespostaDoCofre>({
        key: mudanca.key,
        send: mudanca.send,
        recordsBefore: [],
        // Without a list `isFeito` isn't asked. For a removal, a card that is missing because the
        // list is missing would otherwise read as removed.
        findRecords: async () => {
          const cartoes = dataOf(await service.buscarCartoesRecorrentes(student, headers));
          return cartoes && isFeito(cartoes.map(dadosDoCartao).find(um => isSameId(um.carc_sequ, cardCode)));
        },
        // Serves both operations: one of the three flags being exactly `true` is enough, and an
        // answer without data isn't accepted.
        isAccepted: answer => {
          const {updated, saved, deleted} = dataOf(answer) ?? {};
          return [updated, saved, deleted].includes(true);
        },
        isRefused: isDecided,
      });
      if (desfecho.end !== 'enviado') onFalhar();
      return desfecho;
    },
    ifSent(_, {registrar, message}) {
      registrar();
      // Hands back the same object that came in, because the parent compares it by identity to see
      // whether its sheet still shows this opening.
      onFechar(cartao);
      return {message, isShown: true};
    },
    ifFailed: {message: ['Ocorreu um erro', 'Por favor, tente novamente.']},
  });

  return {
    paymentTypes,
    setPaymentTypes,
    flEnviando,
    salvar: () =>
      send({
        key: `cartão recorrente ${cardCode} ${JSON.stringify(paymentTypes)}`,
        send: () => service.editarCartoesRecorrentes({student, cardCode, paymentTypes}),
        // With M and S ticked, the listed card must have M and S active and R not. A card missing
        // from the list can't confirm an edit.
        isFeito: noCofre => noCofre !== undefined && isSame(tiposDoCartao(noCofre), paymentTypes),
        registrar: () => cartaoRecorrenteLog.editouCartao(cardCode),
        message: ['Sucesso', 'Tipos de recorrência foram atualizadas para o cartão.'],
      }),
    remover: () =>
      send({
        key: `remover cartão recorrente ${cardCode}`,
        send: () => service.removerCartoesRecorrentes(cardCode, student, headers),
        // Here absence from the list is the proof, the opposite of `salvar`.
        isFeito: noCofre => !noCofre,
        registrar: () => cartaoRecorrenteLog.removeuCartao(cardCode),
        message: ['Cartão removido', 'O cartão foi removido com sucesso da recorrência.'],
      }),
  };
}
