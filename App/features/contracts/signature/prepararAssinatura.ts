/*
 * Finds out who has to sign the contract and whether the student is a minor. The age comes first,
 * because it decides whether the signer's data is read from the guardian's record or from the
 * student's own. A failed request makes the whole answer fail, while incomplete data only leaves
 * the signer out.
 */
import type {MainApiClient} from '@/api/main/MainApi';
import type {Codigo} from '@/api/types';
import type {LoadAnswer} from '@/core/basics/settle';
import {buscarMenorIdade} from '../buscarMenorIdade';
import {cpfCompleto, texto} from '../forms/valores';
import {cadastroDoAluno, responsavelDoAluno} from '../registrosDoAluno';
import type {Signatario} from './montarAssinatura';

export interface Preparo {
  flMenor: boolean;
  /** Missing if the person's data is incomplete. */
  signatario?: Signatario;
}

type Campo = Codigo | null | undefined;

/**
 * One blank field is enough to give no signer at all. The CPF may come as a number that has lost
 * its leading zero: 1234567890 becomes "01234567890".
 */
function completo(nome: Campo, cpf: Campo, email: Campo): Signatario | undefined {
  const [umNome, umCpf, umEmail] = [nome, cpfCompleto(cpf), email].map(campo => texto(campo).trim());
  return umNome && umCpf && umEmail ? {nome: umNome, cpf: umCpf, email: umEmail} : undefined;
}

async function buscarSignatario(api: MainApiClient, flMenor: boolean): Promise<LoadAnswer<Signatario>> {
  if (flMenor) {
    const resposta = await responsavelDoAluno.ler(api);
    if (!resposta.ok) return {ok: false};
    const {nmComplResp, nrCpf, dsEmail} = resposta.data ?? {};
    return {ok: true, data: completo(nmComplResp, nrCpf, dsEmail)};
  }
  const resposta = await cadastroDoAluno.ler(api);
  if (!resposta.ok) return {ok: false};
  const {nome_compl, cpf, e_mail} = resposta.data ?? {};
  return {ok: true, data: completo(nome_compl, cpf, e_mail)};
}

export async function prepararAssinatura(api: MainApiClient): Promise<LoadAnswer<Preparo>> {
  const flMenor = await buscarMenorIdade(api);
  if (flMenor === undefined) return {ok: false};
  const signatario = await buscarSignatario(api, flMenor);
  return signatario.ok ? {ok: true, data: {flMenor, signatario: signatario.data}} : {ok: false};
}
