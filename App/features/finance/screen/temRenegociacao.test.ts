/*
 * Checks from a table of debt data when the negotiation tab should open by itself.
 */
import type {DadosRenegociacao} from '@/api/ead/acordoOnlineTypes';
import {temRenegociacao} from './temRenegociacao';

/**
 * Action 3 lacks the mark, so action 2 is the last one offered; an offer under action 1 alone
 * therefore gives false.
 */
const acoes = [{id: 1, has_aparece_norvel: true}, {id: 2, has_aparece_norvel: true}, {id: 3}];
const contemplacoes = {2: {2: {P: {}}}, 3: {2: {P: {}}}};

// `JSON.parse` returns `any`, which lets the null action past the type checker.
test.each<[string, DadosRenegociacao, boolean]>([
  ['the last action that is offered counts', {acoes, contemplacoes}, true],
  ['another action has the offer', {acoes, contemplacoes: {1: {2: {P: {}}}}}, false],
  ['an empty offer', {acoes, contemplacoes: {2: {2: {}}}}, false],
  ['a slip to pay first', {acoes, contemplacoes, atendimento_boleto_a_pagar: {has: true}}, false],
  ['open debts', {acoes, contemplacoes, boletos: [{}]}, false],
  ['nothing at all', {}, false],
  ['no record among the actions', JSON.parse('{"acoes": [null]}'), false],
])('%s', (_, dados, expected) => expect(temRenegociacao(dados)).toBe(expected));
