import type {ContratoNew} from '../../App/api/ava/servicosTypes.ts';
import type {DadosCadastrais} from '../../App/api/main/lyceum/cadastroTypes.ts';
import {answer, type Answers, type Handler} from '../call.ts';
import {pdf} from '../documents.ts';
import {dadosCadastrais} from '../main/account/registration.ts';
import {assinar, assinaturaExterna} from '../main/contracts/contract.ts';
import {state} from '../state.ts';

/**
 * Tells which system has the student's contract. If `marelva` is true, it is the contract system, whose answer
 * contains the PDF. Otherwise it is the legacy system, which shows the contract on a page.
 */
export const contratoAssinatura = state<ContratoNew>('contratoAssinatura', ({world}) => ({
  marelva: true,
  id_contrato: world.nextId(),
}));

/**
 * Signs the contract if it belongs to this system (`marelva` as in `contratoAssinatura`), and refuses it otherwise.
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
