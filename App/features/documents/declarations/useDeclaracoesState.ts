import {useMemo, useState} from 'react';

import {useMainApi} from '../../../api/main/MainApi';
import {useWhenOnTop} from '../../../core/hooks/useWhenOnTop';
import {useLoad} from '../../../core/hooks/useLoad';
import {useBusyItems} from '../../../core/hooks/useBusyItems';
import {useGlobalContextService} from '../../../core/session/GlobalContextProvider';
import {getFirstCdCurso} from '../../../core/texts/cursos';
import {abrirEndereco} from '../../../shared/files/abrirEndereco';
import {tokenVigente} from '../../../shared/access/tokenVigente';
import {avisosDe} from '../../../shared/files/avisos';
import {useDownloadState} from '../../../shared/files/useDownloadState';
import {useSharedMensagemModalProvider} from '../../../shared/messages/useSharedMensagemModalProvider';
import type {Carga} from '../../../shared/screens/Carga';
import {catalogoDe, type Declaracao} from './catalogo';
import {camposDe, nomeDoArquivo} from './formulario';
import type {Opcao} from './opcoes';

const anoAtual = () => new Date().getFullYear();

/**
 * The documents that the student can request, the option chosen for each, and the documents that are being issued at
 * the moment.
 */
export function useDeclaracoesState() {
  const {userDetail, cursoList} = useGlobalContextService();
  const api = useMainApi();
  const {downloadPost} = useDownloadState();
  const {avisar} = useSharedMensagemModalProvider();
  const [selecionadas, setSelecionadas] = useState<Record<number, Opcao>>({});
  const {ocupados, ocupar, liberar} = useBusyItems<number>();

  const cdUsuario = userDetail?.cdUsuario ?? '';
  const cpf = userDetail?.cpf ?? '';
  const perfil = userDetail?.nmPerfil?.toLowerCase() ?? '';
  const cdUnidadeEnsino = userDetail?.unidadeAssociada?.cdUnidadeEnsino ?? '';
  const cdCurso = getFirstCdCurso(cursoList);

  // Asks whether the student has a FIES scholarship. The answer isn't used, because these students get the same
  // documents as all others.
  useLoad(api.getBolsaFies);
  const curriculo = useLoad(() => api.buscaCurriculoCurso({cdCurso}), {key: cdCurso});
  const parciais = useLoad(api.getDadosCertificadoParcial);
  const anteriores = useLoad(() => api.getDadosCertificadoParcialAnterior({cdCurso}), {key: cdCurso});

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

  const avisarRecusa = useWhenOnTop(() =>
    avisar('ATENÇÃO!', 'Não foi possível baixar o arquivo, verifique se possui um período letivo vigente.'),
  );

  async function emitir(declaracao: Declaracao) {
    const {documentoId, opcoes, campos, link} = declaracao;
    const opcao = selecionadas[documentoId];
    if (opcoes.length && !opcao) return avisar('ATENÇÃO!', 'Selecione uma das opções.');
    if (!ocupar(documentoId)) return;
    if (campos) {
      const valores = {
        vAluno: cdUsuario,
        vAno: anoAtual(),
        vToken: await tokenVigente(),
        vUnidade: cdUnidadeEnsino,
        cpf,
        cursoAluno: cdCurso,
        curriculoAluno: curriculo.data?.CURRICULUM,
        ...opcao?.campos,
      };
      await downloadPost({
        dsUrl: link,
        campos: camposDe(declaracao, valores),
        nmArquivo: nomeDoArquivo(declaracao, opcao),
        onHtml: avisarRecusa,
        onFalha: avisosDe().falha,
      });
    } else {
      await abrirEndereco(link);
    }
    liberar(documentoId);
  }

  const cargas = [parciais, anteriores];
  const certificados: Carga<unknown> = {
    data: undefined,
    flFetching: [curriculo, ...cargas].some(({flFetching}) => flFetching),
    flFalhou: cargas.some(({flFalhou}) => flFalhou),
    fetch: () => Promise.all(cargas.filter(({flFalhou}) => flFalhou).map(({fetch}) => fetch())),
  };

  return {
    lista,
    certificados,
    selecionadas,
    escolher: (documentoId: number, opcao: Opcao) =>
      setSelecionadas(antes => ({...antes, [documentoId]: opcao})),
    ocupados,
    emitir,
  };
}
