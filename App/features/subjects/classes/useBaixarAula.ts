import {useRef, useState} from 'react';

import {useBusyItems} from '@/core/hooks/useBusyItems';
import {screenEvents} from '@/core/log/screenEvents';
import {useAulasSobDemandaService} from '@/features/player/public/useAulasSobDemandaService';
import {useDownloadState} from '@/shared/files/useDownloadState';
import type {BottomSheetRef} from '@/shared/sheets/SharedBottomSheetComponent';
import {toast, type ToastRef} from '@/shared/toasts/toast';
import {ToastUtil} from '@/shared/toasts/ToastUtil';
import type {ArquivoDaLinha, LinhaAula} from './LinhaAula';
import type {ListaDeAulas} from './listas';

interface Escolhido {
  linha: LinhaAula;
  arquivo: ArquivoDaLinha;
}

const {getErrorConfig, getInfoConfig, getSuccessConfig, getWarningConfig} = ToastUtil;

export function useBaixarAula(lista: ListaDeAulas, cdShortname = '', toastRef?: ToastRef) {
  const {abrirLink, downloadSimples} = useDownloadState();
  const {gravarLogAulaSobdemandaPortal} = useAulasSobDemandaService();
  const {busyKeys, claim, release} = useBusyItems<string>();
  const escolhaRef = useRef<BottomSheetRef>(null);
  const [escolhido, setEscolhido] = useState<Escolhido>();

  const avisar = (config: typeof getInfoConfig, aviso: ListaDeAulas['avisoFalha']) =>
    ToastUtil.mostrar({...aviso, config, ref: toastRef?.current ?? toast});

  const registrar = ({linha, arquivo}: Escolhido, link: 'PRINCIPAL' | 'ALTERNATIVO') => {
    void screenEvents(lista.cdTela).logEvent('CLICOU', {
      tipoConteudo: 'AULA',
      conteudo: linha.cdAula,
      itemTela: `BOTÃO - ${arquivo.dsTipo} - LINK ${link}`,
      retorno: arquivo.nmArquivo,
      shortname: cdShortname,
    });
    if (!arquivo.audio) return;
    const {idAgenda, idAudioAgenda} = arquivo.audio;
    const sender = link === 'PRINCIPAL' ? 'GoogleDrive' : 'RepositorioDrovenalia';
    void gravarLogAulaSobdemandaPortal({idAgenda, idAudioAgenda, idAudio: linha.cdAula, sender});
  };

  const baixar = (item: Escolhido) => {
    const {linkSecundario, nmArquivo} = item.arquivo;
    escolhaRef.current?.close();
    if (!linkSecundario) return avisar(getErrorConfig, lista.avisoFalha);
    if (!claim(linkSecundario)) return;
    registrar(item, 'ALTERNATIVO');
    const avisarInicio = () => avisar(getInfoConfig, lista.avisoInicio);
    if (!lista.flInicioSoDoServidor) avisarInicio();
    const fim = (falha?: string) => {
      release(linkSecundario);
      if (falha) avisar(getErrorConfig, lista.avisoFalha);
      else avisar(getSuccessConfig, lista.avisoSucesso);
    };
    void downloadSimples(
      linkSecundario,
      nmArquivo,
      undefined,
      fim,
      lista.flInicioSoDoServidor ? avisarInicio : undefined,
    );
  };

  const abrirNaNuvem = (item: Escolhido) => {
    escolhaRef.current?.close();
    registrar(item, 'PRINCIPAL');
    avisar(getWarningConfig, {
      dsTitulo: 'Você será redirecionado para uma página externa',
      dsSubtitulo: 'O arquivo poderá ser transferido normalmente',
    });
    void abrirLink(item.arquivo.linkPrincipal);
  };

  const onArquivoPress = (linha: LinhaAula, arquivo: ArquivoDaLinha) => {
    if (!arquivo.linkPrincipal) return baixar({linha, arquivo});
    setEscolhido({linha, arquivo});
    escolhaRef.current?.open();
  };

  const abrirEscolhido = (abrir: (item: Escolhido) => void) => {
    if (escolhido?.arquivo.linkSecundario) abrir(escolhido);
    else avisar(getErrorConfig, lista.avisoFalha);
  };

  return {
    ocupados: busyKeys,
    onArquivoPress,
    escolhaRef,
    opcoes: [
      {
        id: 1,
        cdIcone: 'download-circle',
        dsLabel: 'Link principal',
        onPress: () => abrirEscolhido(abrirNaNuvem),
      },
      {
        id: 2,
        cdIcone: 'download-outline',
        dsLabel: 'Link alternativo',
        onPress: () => abrirEscolhido(baixar),
      },
    ],
  };
}
