import type {ContratoNew} from '../../App/api/ava/servicosTypes.ts';
import type {DadosCadastrais} from '../../App/api/main/lyceum/cadastroTypes.ts';
import {answer, type Answers, type Handler} from '../call.ts';
import {pdf} from '../documents.ts';
import {dadosCadastrais} from '../main/account/registration.ts';
import {assinar, assinaturaExterna} from '../main/contracts/contract.ts';
import {state} from '../state.ts';

/** Where the contract comes from: the contract system, whose PDF lies in the answer, or else the legacy page. */
export const contratoAssinatura = state<ContratoNew>('contratoAssinatura', ({world}) => ({
  marelva: true,
  id_contrato: world.nextId(),
}));

/** Each of the two systems signs its own contracts. */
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
  // The fields that were to be filled in again have been.
  postDadosCadastrais: ({set, body}) =>
    set(dadosCadastrais, {...body<DadosCadastrais>(), campo_para_atualizar: null}),
} satisfies Answers<'AvaApi'>;
