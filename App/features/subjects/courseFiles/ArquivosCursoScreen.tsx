/*
 * Lists the files of the student's first course under category headings and opens or downloads the
 * one tapped. The load orders the rows by category, which lets a row decide from its predecessor
 * alone whether it starts a new one. A file with a dsUrl opens as a link; the others first need a
 * download link from the server, and their id in idsItensClicado keeps the button busy meanwhile.
 */
import {StyleSheet} from 'react-native';

import type {ArquivoCurso} from '@/api/main/ambiente/disciplinasTypes';
import {mainApi} from '@/api/main/MainApi';
import type {LoadAnswer} from '@/core/basics/settle';
import {useLoad} from '@/core/hooks/useLoad';
import {useOnTop} from '@/core/hooks/useOnTop';
import {screenEvents} from '@/core/log/screenEvents';
import {useGlobalContextService} from '@/core/session/GlobalContextProvider';
import {getFirstCdCurso} from '@/core/texts/cursos';
import {SemConteudoComponentRefresh} from '@/shared/lists/SemConteudoComponentRefresh';
import {SharedActivityIndicatorComponent} from '@/shared/lists/SharedActivityIndicatorComponent';
import {SharedList} from '@/shared/lists/SharedList';
import {useBaseComponent} from '@/shared/screens/useBaseComponent';
import {porCodigoDeLetra} from '../material/porCodigoDeLetra';
import {LinhaArquivoCurso} from './LinhaArquivoCurso';

const {logEvent, useLogOpening} = screenEvents('ArquivosCursoScreen');

export default function ArquivosCursoScreen() {
  const {userDetail} = useGlobalContextService();
  const {listarArquivosDoCurso, getArquivoDownloadLink} = mainApi();
  const {appAlert, adicionarItemClicado, download, openLink, idsItensClicado, dialogs} = useBaseComponent();
  const isOnTop = useOnTop();
  useLogOpening();

  const carga = useLoad(async (): Promise<LoadAnswer<ArquivoCurso[]>> => {
    const answer = await listarArquivosDoCurso({cdCurso: getFirstCdCurso(userDetail?.cursoList)});
    // An answer without data counts as an empty list, not as a failure. The headings rely on the
    // rows of one category being adjacent, hence the ordering by nomeCategoria.
    if (answer.ok)
      return {ok: true, data: porCodigoDeLetra(answer.data ?? [], ({nomeCategoria}) => nomeCategoria)};
    // The answer may arrive when another screen is already on top; the alert is then skipped, but
    // the load still ends as failed.
    if (isOnTop()) appAlert('Não foi possível carregar a listagem de arquivos.');
    return {ok: false};
  });
  // Kept for comparing a row with the one before. At posicao 0 the lookup arquivos[-1] gives
  // undefined, so the first row gets a heading unless its own nomeCategoria is undefined.
  const arquivos = carga.data ?? [];

  const abrir = async ({dsUrl, idArquivoGeral, nomeArquivoHash, tipo}: ArquivoCurso) => {
    if (dsUrl) {
      void logEvent('ACESSO LINK EXTERNO', {itemTela: 'BOTÃO LINK EXTERNO'});
      openLink(dsUrl.trim());
      return;
    }
    void logEvent('DOWNLOAD', {itemTela: 'BOTÃO DOWNLOAD', conteudo: idArquivoGeral});
    // Marked before the request, so that the button is already disabled while the link is fetched.
    adicionarItemClicado(idArquivoGeral);
    const answer = await getArquivoDownloadLink({hash: nomeArquivoHash ?? '', tipo: tipo ?? ''});
    if (!answer.ok && isOnTop()) appAlert('Não foi possível carregar o link para download do arquivo.');
    // Runs after a failed answer too, with undefined in place of the link and the same id that was
    // marked above.
    await download(answer.ok ? answer.data : undefined, tipo ?? '', true, false, idArquivoGeral);
  };

  return (
    <>
      <SharedList
        load={carga}
        renderRow={(arquivo, posicao) => (
          <LinhaArquivoCurso
            arquivo={arquivo}
            flNovaCategoria={arquivo.nomeCategoria !== arquivos[posicao - 1]?.nomeCategoria}
            flOcupado={idsItensClicado.includes(arquivo.idArquivoGeral)}
            onPress={() => void abrir(arquivo)}
          />
        )}
        placeholder={<SharedActivityIndicatorComponent style={styles.carregando} />}
        empty={<SemConteudoComponentRefresh onRefresh={() => void carga.fetch()} />}
      />
      {dialogs}
    </>
  );
}

const styles = StyleSheet.create({carregando: {padding: 20}});
