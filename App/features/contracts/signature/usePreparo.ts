import {useEffect, useEffectEvent, useState} from 'react';

import {useMainApi} from '../../../api/main/MainApi';
import {useOnReopen} from '../../../core/hooks/useOnReopen';
import {useLoad} from '../../../core/hooks/useLoad';
import {useOnTop} from '../../../core/hooks/useOnTop';
import {navigate, replace} from '../../../core/navigation/navigate';
import {assinaturaEmCurso} from './assinaturaEmCurso';
import type {DocumentoAberto} from './DocumentoAberto';
import type {Contrato} from './lerContrato';
import {podeAssinarDocumento} from './podeAssinarDocumento';
import {prepararAssinatura, type Preparo} from './prepararAssinatura';

/**
 * Loads who signs, for a document that is still to be signed. Where that record is missing, the student is led to its
 * form; one who comes back without it finds a way there.
 */
export function usePreparo(
  params: DocumentoAberto,
  buscarContrato: () => Promise<Contrato | undefined>,
): {preparo: Preparo | undefined; flErro: boolean; flCarregando: boolean; onTentarNovamente: () => void} {
  const {documento, ...origem} = params;
  const flPodeAssinar = podeAssinarDocumento(documento.status);
  const api = useMainApi();
  const isOnTop = useOnTop();
  const [flVoltou, setFlVoltou] = useState(false);
  const {
    data: preparo,
    flFetching,
    flFalhou,
    fetch,
    refresh,
  } = useLoad(
    async () => {
      const resposta = await prepararAssinatura(api);
      // Without a signer the contract isn't needed yet.
      return resposta.ok && resposta.data?.signatario && !(await buscarContrato()) ? {ok: false} : resposta;
    },
    {manual: true},
  );

  const abrirFormulario = ({flMenor}: Preparo) =>
    navigate(flMenor ? 'DocumentosAssinaturaCadastroResponsavelScreen' : 'AtualizarDadosScreen', origem);
  async function carregar() {
    const tela = await assinaturaEmCurso.fim();
    if (tela && isOnTop()) return replace(tela, params);
    const carregado = await fetch();
    if (carregado && !carregado.signatario && isOnTop()) abrirFormulario(carregado);
  }

  const aoAbrir = useEffectEvent(() => {
    if (flPodeAssinar) void carregar();
  });
  useEffect(() => aoAbrir(), []);
  useOnReopen(() => {
    if (!flPodeAssinar) return;
    // The data may have been corrected meanwhile.
    if (preparo?.signatario) return void refresh();
    setFlVoltou(true);
    void fetch();
  });

  const flSemSignatario = flPodeAssinar && !preparo?.signatario;
  const flErro = flSemSignatario && !flFetching && (flFalhou || flVoltou);
  return {
    preparo,
    flErro,
    flCarregando: flSemSignatario && !flErro,
    onTentarNovamente: () => (preparo && !flFalhou ? abrirFormulario(preparo) : void carregar()),
  };
}
