import {useState} from 'react';

import type {DadosCartaoRecorrente, RespostaDoCofre} from '../../../../api/kestraboni/financeiroTypes';
import {useHoldScreen} from '../../../../core/hooks/useHoldScreen';
import {useSend} from '../../../../core/hooks/useSend';
import {dataOf} from '../../../../core/http/dataOf';
import {type Desfecho, type Envio, envioUnico} from '../../../../core/http/envioUnico';
import {isDecidido} from '../../../../core/http/isDecidido';
import {isSame} from '../../../../core/http/isSame';
import {dialog} from '../../../../core/platform/dialog';
import {useGlobalContextService} from '../../../../core/session/GlobalContextProvider';
import {mesmoCodigo} from '../../../../core/texts/mesmoCodigo';
import {useKestraboniService} from '../../public/useKestraboniService';
import {dadosDoCartao, tiposDoCartao} from './cartaoRecorrente';
import {cartaoRecorrenteLog} from './cartaoRecorrenteLog';

export interface ParametrosDaEdicao {
  cartao: DadosCartaoRecorrente;
  faculdadeAluno: string;
  /** Called after the change was saved, so that the sheet can close. */
  onFechar: (cartao: DadosCartaoRecorrente) => void;
  /**
   * Called if the change was refused or its outcome is unknown. The list of cards, read again, then shows what the
   * card pays.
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
      envio: Pick<Envio<RespostaDoCofre>, 'chave' | 'enviar'>,
      isFeito: (noCofre?: DadosCartaoRecorrente) => boolean,
    ) => {
      const {fim} = await envioUnico<RespostaDoCofre>({
        ...envio,
        antes: [],
        procurar: async () => {
          const cartoes = dataOf(await service.buscarCartoesRecorrentes(student, headers));
          return (
            cartoes && isFeito(cartoes.map(dadosDoCartao).find(um => mesmoCodigo(um.carc_sequ, cardCode)))
          );
        },
        isAceito: answer => {
          const {updated, saved, deleted} = dataOf(answer) ?? {};
          return [updated, saved, deleted].includes(true);
        },
        isRecusado: isDecidido,
      });
      return fim;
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
    fim: Desfecho['fim'] | undefined,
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
          chave: `cartão recorrente ${cardCode} ${JSON.stringify(paymentTypes)}`,
          enviar: () => service.editarCartoesRecorrentes({student, cardCode, paymentTypes}),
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
          chave: `remover cartão recorrente ${cardCode}`,
          enviar: () => service.removerCartoesRecorrentes(cardCode, student, headers),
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
