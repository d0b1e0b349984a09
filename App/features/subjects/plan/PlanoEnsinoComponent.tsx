/*
 * Lists the teaching plans of a subject and opens the one that is pressed. The list comes from the
 * API, with the file type added to each plan. A press takes one of two paths: a plan with an
 * address is opened as a link, any other is downloaded by its stored file name and handed to
 * baixar. Both paths are logged under the same screen item.
 */
import type {PlanoEnsinoArquivo} from '@/api/main/ensino/aulasTypes';
import {mainApi} from '@/api/main/MainApi';
import type {LoadAnswer} from '@/core/basics/settle';
import {useLoad} from '@/core/hooks/useLoad';
import {screenEvents} from '@/core/log/screenEvents';
import {openAddress} from '@/shared/files/openAddress';
import type {SecondaryViewProps} from '@/shared/sheets/SharedOpcoesBottomSheetComponent';
import {toast} from '@/shared/toasts/toast';
import {ToastUtil} from '@/shared/toasts/ToastUtil';
import {CabecalhoVoltar} from '../material/CabecalhoVoltar';
import {ListagemMateriais} from '../material/ListagemMateriais';
import {useAbrirMaterial, useBaixarMaterial} from '../material/useAbrirMaterial';
import {nomeDoPlano, tipoDoPlano} from './arquivoDoPlano';

const {logEvent, useLogOpening} = screenEvents('DisciplinaScreen');
type Plano = PlanoEnsinoArquivo & {tipo: string};

const itemTela = 'PLANO DE ENSINO';
const FALHA = {
  dsTitulo: 'Falha ao baixar o arquivo.',
  dsSubtitulo:
    'Por favor, confira na pasta Downloads se o arquivo foi baixado corretamente, ou tente novamente.',
};

/**
 * The props are partial, so a missing subject becomes an empty name and toastRef may be absent.
 */
export default function PlanoEnsinoComponent({
  cdShortName: shortname = '',
  onVoltarClick,
  toastRef,
}: Partial<SecondaryViewProps>) {
  const {getPlanoEnsino, downloadPlanoEnsino} = mainApi();
  const baixar = useBaixarMaterial(toastRef);
  useLogOpening({itemTela, shortname});

  const carga = useLoad(
    async (): Promise<LoadAnswer<Plano[]>> => {
      const answer = await getPlanoEnsino(shortname);
      // A failed answer is passed on unchanged, so that the list can report it. A successful one
      // without data becomes an empty list below.
      if (!answer.ok) return answer;
      return {ok: true, data: (answer.data ?? []).map(plano => ({...plano, tipo: tipoDoPlano(plano)}))};
    },
    {key: shortname},
  );

  const {ocupados, onItemPress} = useAbrirMaterial(toastRef, async (plano: Plano) => {
    const {idPlano, dsUrl, nomeArquivoHash} = plano;
    // The address takes precedence: if a plan also has a file, the file isn't downloaded.
    if (dsUrl) {
      void logEvent('ACESSO LINK EXTERNO', {itemTela, shortname, conteudo: dsUrl});
      await openAddress(dsUrl);
      return;
    }
    // Shared by both events, so that an error carries the same data as the download it belongs to.
    const evento = {itemTela, shortname, conteudo: idPlano, tipoConteudo: 'DOWNLOAD'};
    void logEvent('DOWNLOAD', evento);
    const {ok, data} = await downloadPlanoEnsino(nomeArquivoHash ?? '');
    // A failed download still goes to baixar, as undefined, along with the callback that reports
    // and logs the failure. The message appears in the toast behind toastRef if there is one,
    // otherwise in the common toast.
    await baixar(ok ? data : undefined, nomeDoPlano(plano, shortname), () => {
      ToastUtil.mostrar({...FALHA, config: ToastUtil.getErrorConfig, ref: toastRef?.current ?? toast});
      void logEvent('ERRO', evento);
    });
  });

  return (
    <ListagemMateriais
      carga={carga}
      flCabecalhoSempre
      cabecalho={<CabecalhoVoltar titulo="Plano de ensino" onPress={onVoltarClick} />}
      dsVazio="Não há plano de ensino no momento para esta disciplina"
      textoFalha="Ocorreu um erro ao carregar o plano de ensino, por favor, tente novamente."
      textos={({descricao, semestre, ano}) => ({
        titulo: descricao,
        detalhe: `Período: ${semestre ?? ''}/${ano ?? ''}`,
      })}
      ocupados={ocupados}
      onItemPress={item => void onItemPress(item)}
    />
  );
}
