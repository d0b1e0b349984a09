/*
 * Gathers what is needed to sign an opened document and tells its screen whether that is ready,
 * loading or failed. On opening, `carregar` waits for a signature in progress, then loads the
 * preparation, and opens a form if the signatory is missing. On return from another screen the
 * data are loaded again, but the form stays closed until the student presses the button. A
 * document that can't be signed loads nothing and reports neither loading nor failure.
 */
import {useEffect, useEffectEvent, useState} from 'react';

import {mainApi} from '@/api/main/MainApi';
import {useLoad} from '@/core/hooks/useLoad';
import {useOnReopen} from '@/core/hooks/useOnReopen';
import {useOnTop} from '@/core/hooks/useOnTop';
import {navigate, replace} from '@/core/navigation/navigate';
import {assinaturaEmCurso} from './assinaturaEmCurso';
import type {DocumentoAberto} from './DocumentoAberto';
import type {Contrato} from './lerContrato';
import {podeAssinarDocumento} from './podeAssinarDocumento';
import {prepararAssinatura, type Preparo} from './prepararAssinatura';

/** Whoever comes back without completing the signatory's data gets a button that opens the form again. */
export function usePreparo(
  params: DocumentoAberto,
  buscarContrato: () => Promise<Contrato | undefined>,
): {preparo: Preparo | undefined; flErro: boolean; flCarregando: boolean; onTentarNovamente: () => void} {
  const {documento, ...origem} = params;
  const flPodeAssinar = podeAssinarDocumento(documento.status);
  const api = mainApi();
  const isOnTop = useOnTop();
  const [flVoltou, setFlVoltou] = useState(false);
  const {
    data: preparo,
    flFetching,
    hasFailed,
    fetch,
    refresh,
  } = useLoad(
    async () => {
      // The contract is fetched once a signatory is known. Without one the answer passes through
      // as it is, because the form has to come first.
      const resposta = await prepararAssinatura(api);
      // The student must be able to read the contract before signing it.
      return resposta.ok && resposta.data?.signatario && !(await buscarContrato()) ? {ok: false} : resposta;
    },
    {manual: true},
  );

  // The form receives the parameters without `documento`. `flMenor` sends the student to the form
  // for the guardian's data instead of the student's own.
  const abrirFormulario = ({flMenor}: Preparo) =>
    navigate(flMenor ? 'DocumentosAssinaturaCadastroResponsavelScreen' : 'AtualizarDadosScreen', origem);
  async function carregar() {
    // Waits first, because a signature that has just ended may lead to another screen and make the
    // preparation pointless.
    const tela = await assinaturaEmCurso.fim();
    if (tela && isOnTop()) return replace(tela, params);
    const carregado = await fetch();
    if (carregado && !carregado.signatario && isOnTop()) abrirFormulario(carregado);
  }

  // An effect event reads the current values, so the effect below can keep its empty dependency
  // list and run on mounting alone.
  const aoAbrir = useEffectEvent(() => {
    if (flPodeAssinar) void carregar();
  });
  useEffect(() => aoAbrir(), []);
  useOnReopen(() => {
    if (!flPodeAssinar) return;
    // The student may have corrected the signatory's data on another screen.
    if (preparo?.signatario) return void refresh();
    // Set before `fetch`, so that a signatory still missing afterwards shows the button instead of
    // endless loading. Calling `carregar` here would push the student straight back into the form.
    setFlVoltou(true);
    void fetch();
  });

  const flSemSignatario = flPodeAssinar && !preparo?.signatario;
  // On the first opening both `hasFailed` and `flVoltou` are false, so a missing signatory counts
  // as loading. After a return from the form it counts as loading while `flFetching` is true, and
  // as an error once the fetch ends without a signatory.
  const flErro = flSemSignatario && !flFetching && (hasFailed || flVoltou);
  return {
    preparo,
    flErro,
    flCarregando: flSemSignatario && !flErro,
    // A preparation that loaded lacks at most the signatory, so the form opens. After a failure
    // everything is loaded again.
    onTentarNovamente: () => (preparo && !hasFailed ? abrirFormulario(preparo) : void carregar()),
  };
}
