/*
 * Keeps the instalment plan that the student is trying out. Only the choice is stored: each render
 * works it out again from the current debt, so a reload also reaches an open simulation, and
 * without debt data it reads as closed.
 */
import {useState} from 'react';

import type {DadosRenegociacao} from '@/api/ead/acordoOnlineTypes';
import {dialog} from '@/core/platform/dialog';
import {renegociacaoLog} from './renegociacaoLog';
import {
  abrirSimulacao,
  mudarEntrada,
  PARCELAMENTO_NAO_PERMITIDO,
  permiteParcelar,
  refazerSimulacao,
  type SimulacaoParcelamento,
} from './simulacao';

export function useSimulacao(dados: DadosRenegociacao | undefined) {
  const [simulacao, setSimulacao] = useState<SimulacaoParcelamento>();
  return {
    simulacao: simulacao && dados && refazerSimulacao(simulacao, dados),
    abrir: () => {
      const nova = dados && abrirSimulacao(dados);
      if (!nova) return;
      // Logged even if the plan is then refused with an alert.
      renegociacaoLog.abriuSimulacaoParcelas();
      if (permiteParcelar(dados)) setSimulacao(nova);
      else dialog.alert('Atenção', PARCELAMENTO_NAO_PERMITIDO);
    },
    // A text of `1.234,50` becomes 123450, and an emptied field becomes 0.
    onEntradaChange: (texto: string) => {
      // The field's mask always writes two decimals, so the digits alone are centavos.
      const entrada = Number(texto.replace(/\D/g, ''));
      if (dados) setSimulacao(atual => atual && mudarEntrada(atual, entrada, dados));
    },
    onParcelaChange: (parcelas: number) => {
      renegociacaoLog.selecionouParcela(parcelas);
      setSimulacao(atual => atual && {...atual, parcelas});
    },
    fechar: () => setSimulacao(undefined),
  };
}
