import {useRef} from 'react';

import {useAvaApi} from '../../../../api/ava/AvaApi';
import type {AreaSae, NovaSolicitacaoSae} from '../../../../api/ava/saeTypes';
import type {Codigo} from '../../../../api/types';
import {useLoad} from '../../../../core/hooks/useLoad';
import {registros} from '../../../../core/http/registros';

/**
 * Files a ticket and gives its protocol number, or nothing. When the answer got lost the student's tickets tell, so
 * that none is filed twice.
 */
export function useRegistroDeAtendimento(area: AreaSae | undefined) {
  const {salvaSae, listaSaeAluno} = useAvaApi();
  /**
   * The tickets from before: one that isn't among them is the one that was sent. They load with each choice of an area,
   * so that a form which was opened without a connection has them too.
   */
  const {data: anteriores} = useLoad(async () => (area ? listaSaeAluno() : {ok: true}), {key: area?.idArea});
  const registrados = useRef<Codigo[]>([]);
  /** A ticket that didn't arrive, or not yet: a slow server may still file it after it was looked for. */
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
    incerta.current = protocolo ? undefined : texto;
    if (protocolo) registrados.current.push(protocolo);
    return protocolo;
  };
}
