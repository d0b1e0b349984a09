/*
 * Checks how the rule that brought the student to the form decides its mode. A code may end in a
 * year, and an unknown code can still count as a contract through its URL.
 */
import type {Regra} from '@/api/main/acessoTypes';
import {modoDoCadastro} from './modoDoCadastro';

it.each<[Partial<Regra>, string]>([
  [{cdRegra: 'ATUALIZAR_CADASTRO_2026'}, 'regra'],
  [{cdRegra: 'PRIMEIRO_ACESSO_ASSINATURA_CONTRATO_2026'}, 'contrato'],
  [{cdRegra: 'X', dsUrl: '/access.rules.assinatura-contrato'}, 'contrato'],
])('the rule %j opens the form for: %s', (regra, esperado) => {
  const regraAcessoAtiva = {regra: regra as Regra};
  expect(modoDoCadastro({flOrigemRegraAcesso: true, regraAcessoAtiva})).toBe(esperado);
});

it('opens by the wish of the student without a rule', () => expect(modoDoCadastro(undefined)).toBe('normal'));
