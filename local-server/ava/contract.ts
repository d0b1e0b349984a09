import type {ContratoNew} from '../../App/api/ava/servicosTypes.ts';
import type {DadosCadastrais} from '../../App/api/main/lyceum/cadastroTypes.ts';
import {answer, type Answers, type Handler} from '../call.ts';
import {pdf} from '../documents.ts';
import {dadosCadastrais} from '../main/account/registration.ts';
import {assinar, assinaturaExterna} from '../main/contracts/contract.ts';
import {state} from '../state.ts';

/**
 * Tells in which of the university's two systems the student's contract is. `marelva` is true for the new contract
 * system, which sends the contract as a PDF. It is false for the legacy system, which shows the contract on a web
 * page.
 */
export const contratoAssinatura = state<ContratoNew>('contratoAssinatura', ({world}) => ({
  marelva: true,
  id_contrato: world.nextId(),
}));

/**
 * Makes the handler that signs a contract in one of the two systems: the new one if `marelva` is true, otherwise the
 * legacy one. It refuses a contract that is in the other system.
 */
const assinarEm =
  (marelva: boolean): Handler<string> =>
  call =>
    Boolean(call.of(contratoAssinatura).marelva) === marelva
      ? assinar(call)
      : answer(400, {message: 'O contrato é de outro sistema'});

export default {
  getContratoNew: ({of, aluno: {pessoa}}) => {
    const contrato = of(contratoAssinatura);
    if (!contrato.marelva) return contrato;
    const documento = pdf('Contrato de prestação de serviços', pessoa.nome).toString('base64');
    return {base64: ` data:application/pdf;base64,${documento}\n`, ...contrato};
  },
  postContratoBry: assinarEm(false),
  postContratoBryNew: assinarEm(true),
  consultaContratoAssinado: assinaturaExterna,
  // Clears the list of fields that the student had to fill in again, because the student has now sent them.
  postDadosCadastrais: ({set, body}) =>
    set(dadosCadastrais, {...body<DadosCadastrais>(), campo_para_atualizar: null}),
} satisfies Answers<'AvaApi'>;
