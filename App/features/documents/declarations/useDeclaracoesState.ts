/*
 * Holds the state behind the documents screen and issues the documents. Profile, course and the
 * loaded certificates feed catalogoDe, whose list the screen shows; the student's choices are kept
 * apart from it, by documentoId. When a document is issued, emitir checks the choice, marks the
 * document as busy, and then either posts a form to download a file or opens the link.
 */
import {useMemo, useState} from 'react';

import {mainApi} from '@/api/main/MainApi';
import {useBusyItems} from '@/core/hooks/useBusyItems';
import {useLoad} from '@/core/hooks/useLoad';
import {useWhenOnTop} from '@/core/hooks/useWhenOnTop';
import {useGlobalContextService} from '@/core/session/GlobalContextProvider';
import {getFirstCdCurso} from '@/core/texts/cursos';
import {getValidToken} from '@/shared/access/getValidToken';
import {downloadNotices} from '@/shared/files/downloadNotices';
import {openAddress} from '@/shared/files/openAddress';
import {useDownloadState} from '@/shared/files/useDownloadState';
import {useSharedMensagemModalProvider} from '@/shared/messages/useSharedMensagemModalProvider';
import type {LoadState} from '@/shared/screens/LoadState';
import {catalogoDe, type Declaracao} from './catalogo';
import {camposDe, nomeDoArquivo} from './formulario';
import type {Opcao} from './opcoes';

const anoAtual = () => new Date().getFullYear();

export function useDeclaracoesState() {
  const {userDetail, cursoList} = useGlobalContextService();
  const api = mainApi();
  const {downloadPost} = useDownloadState();
  const {notify} = useSharedMensagemModalProvider();
  const [selecionadas, setSelecionadas] = useState<Record<number, Opcao>>({});
  const {busyKeys, claim, release} = useBusyItems<number>();

  const cdUsuario = userDetail?.cdUsuario ?? '';
  const cpf = userDetail?.cpf ?? '';
  // The catalogue compares lower-case names. Without a profile the empty string leads to its
  // fallback.
  const perfil = userDetail?.nmPerfil?.toLowerCase() ?? '';
  const cdUnidadeEnsino = userDetail?.unidadeAssociada?.cdUnidadeEnsino ?? '';
  const cdCurso = getFirstCdCurso(cursoList);

  // The answer isn't used, but the university requires this request whenever the screen opens.
  useLoad(api.getBolsaFies);
  // Supplies curriculoAluno for the current course. The list waits for this load, but its failure
  // isn't reported below; the form then goes out without that field.
  const curriculo = useLoad(() => api.buscaCurriculoCurso({cdCurso}), {key: cdCurso});
  const parciais = useLoad(api.getDadosCertificadoParcial);
  const anteriores = useLoad(() => api.getDadosCertificadoParcialAnterior({cdCurso}), {key: cdCurso});

  // Missing certificates count as none, so the other documents are listed even if those requests
  // fail.
  const lista = useMemo(
    () =>
      catalogoDe({
        perfil,
        cdUsuario,
        cpf,
        cdUnidadeEnsino,
        cdCurso,
        ano: anoAtual(),
        parciais: parciais.data ?? [],
        parciaisAnteriores: anteriores.data ?? [],
      }),
    [perfil, cdUsuario, cpf, cdUnidadeEnsino, cdCurso, parciais.data, anteriores.data],
  );

  // Kept apart from the general failure notice: it is the answer to a download that brings HTML
  // instead of a file.
  const avisarRecusa = useWhenOnTop(() =>
    notify('ATENÇÃO!', 'Não foi possível baixar o arquivo, verifique se possui um período letivo vigente.'),
  );

  async function emitir(declaracao: Declaracao) {
    const {documentoId, opcoes, campos, link} = declaracao;
    const opcao = selecionadas[documentoId];
    // Checked before claim, so this early return leaves nothing to release.
    if (opcoes.length && !opcao) return notify('ATENÇÃO!', 'Selecione uma das opções.');
    // Stops a second press while the same document is being issued. Other documents have their own
    // keys.
    if (!claim(documentoId)) return;
    if (campos) {
      // One set of values serves all forms, and camposDe picks what the document asks for. The
      // option comes last so that, for instance, an earlier course replaces cdCurso.
      const valores = {
        vAluno: cdUsuario,
        vAno: anoAtual(),
        vToken: await getValidToken(),
        vUnidade: cdUnidadeEnsino,
        cpf,
        cursoAluno: cdCurso,
        curriculoAluno: curriculo.data?.CURRICULUM,
        ...opcao?.campos,
      };
      await downloadPost({
        dsUrl: link,
        fields: camposDe(declaracao, valores),
        fileName: nomeDoArquivo(declaracao, opcao),
        onHtml: avisarRecusa,
        onFailure: downloadNotices().failure,
      });
    } else {
      await openAddress(link);
    }
    release(documentoId);
  }

  // Only these two loads can report a failure and be repeated.
  const cargas = [parciais, anteriores];
  // Joins several loads into the single one that the screen understands. It has no data of its
  // own, as the content is in lista.
  const certificados: LoadState<unknown> = {
    data: undefined,
    flFetching: [curriculo, ...cargas].some(({flFetching}) => flFetching),
    hasFailed: cargas.some(({hasFailed}) => hasFailed),
    // Repeats just the loads that failed and leaves the successful one alone.
    fetch: () => Promise.all(cargas.filter(({hasFailed}) => hasFailed).map(({fetch}) => fetch())),
  };

  return {
    lista,
    certificados,
    selecionadas,
    // Builds on the previous state, so choices made for other documents remain.
    escolher: (documentoId: number, opcao: Opcao) =>
      setSelecionadas(antes => ({...antes, [documentoId]: opcao})),
    ocupados: busyKeys,
    emitir,
  };
}
