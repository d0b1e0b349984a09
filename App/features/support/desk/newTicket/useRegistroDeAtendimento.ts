import {useRef} from 'react';

import {useAvaApi} from '../../../../api/ava/AvaApi';
import type {NovaSolicitacaoSae} from '../../../../api/ava/saeTypes';
import type {Codigo} from '../../../../api/types';
import {useLoad} from '../../../../core/hooks/useLoad';
import {registros} from '../../../../core/http/registros';

/**
 * Files a ticket and gives its protocol number, or nothing. When the answer got lost the student's tickets tell, so
 * that none is filed twice.
 */
export function useRegistroDeAtendimento() {
  const {salvaSae, listaSaeAluno} = useAvaApi();
  /** The tickets from before: one that isn't among them is the one that was sent. */
  const {data: anteriores} = useLoad(listaSaeAluno);
  const registrados = useRef<Codigo[]>([]);
  /** A ticket of which nobody knows whether it arrived. */
  const incerta = useRef<string>(undefined);

  /** Null where there is none, nothing while the server doesn't tell. */
  async function procurar({assunto}: NovaSolicitacaoSae): Promise<Codigo | null | undefined> {
    const lista = anteriores && (await listaSaeAluno());
    if (!lista?.ok) return undefined;
    const antigos = [
      ...registros(anteriores?.listaSolicitacao).map(({idSolicitacao}) => idSolicitacao),
      ...registrados.current,
    ].map(String);
    const nova = registros(lista.data?.listaSolicitacao).find(
      ({descricao, idSolicitacao}) => descricao === assunto && !antigos.includes(String(idSolicitacao)),
    );
    return nova?.idSolicitacao ?? null;
  }

  async function enviar(nova: NovaSolicitacaoSae): Promise<Codigo | null | undefined> {
    const resposta = await salvaSae(nova);
    return (resposta.ok && resposta.data?.solicitacao) || procurar(nova);
  }

  return async (nova: NovaSolicitacaoSae): Promise<Codigo | null | undefined> => {
    const texto = JSON.stringify(nova);
    const flIncerta = anteriores && incerta.current === texto;
    const antes = flIncerta ? await procurar(nova) : null;
    const protocolo = antes === null ? await enviar(nova) : antes;
    incerta.current = protocolo === undefined ? texto : undefined;
    if (protocolo) registrados.current.push(protocolo);
    return protocolo;
  };
}
