/*
 * Turns the server's card entries into what the screens need: the card itself, a line of type
 * names, and the tick list for editing.
 */
import type {
  CartaoRecorrente,
  DadosCartaoRecorrente,
  EdicaoCartaoRecorrente,
} from '@/api/kestraboni/financeiroTypes';
import {recordsOf} from '@/core/basics/recordsOf';
import {TIPOS_DE_TITULO} from '../../automaticPix/contaPixAutomatico';

/** Some entries contain the card under `card`, others are the card itself. */
export const dadosDoCartao = (entrada: CartaoRecorrente): DadosCartaoRecorrente => entrada.card ?? entrada;

export function textoDosTipos({auto_billing}: DadosCartaoRecorrente): string {
  if (!Array.isArray(auto_billing)) return 'Sem recorrência ativa';
  // `|| []` makes `flatMap` drop an entry whose description is empty or missing.
  const tipos = recordsOf(auto_billing).flatMap(({ccob_tipo_desc}) => ccob_tipo_desc || []);
  return tipos.join(', ') || 'Sem tipos cadastrados';
}

/**
 * Gives one row per known type, in the order of `TIPOS_DE_TITULO`, even when the card has no
 * `auto_billing`.
 */
export const tiposDoCartao = ({
  auto_billing,
}: DadosCartaoRecorrente): EdicaoCartaoRecorrente['paymentTypes'] =>
  TIPOS_DE_TITULO.map(([type, label]) => ({
    type,
    label,
    status: recordsOf(auto_billing).some(
      ({ccob_tipo, ccob_stat_desc}) => ccob_tipo === type && ccob_stat_desc === 'Ativo',
    ),
  }));
