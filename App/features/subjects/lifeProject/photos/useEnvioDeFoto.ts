import {useRef, useState} from 'react';

import {useAvaApi} from '../../../../api/ava/AvaApi';
import type {ArquivoEnviado} from '../../../../api/main/anexosTypes';
import {useMainApi} from '../../../../api/main/MainApi';
import {useOnTop} from '../../../../core/hooks/useOnTop';
import {useTellIfAway} from '../../../../core/hooks/useTellIfAway';
import type {CallConfig} from '../../../../core/http/types';
import {naSessao} from '../../../../core/session/naSessao';
import type {ArquivoAnexo} from '../../../../shared/attachments/ArquivoAnexo';
import {useSharedMensagemModalProvider} from '../../../../shared/messages/useSharedMensagemModalProvider';
import type {BottomSheetRef} from '../../../../shared/sheets/SharedBottomSheetComponent';
import type {Foto} from './buscarFotos';

/** The place that a photo is picked for, with the record that it has already. */
export interface LugarDaFoto {
  foto?: Foto;
  tipo: string;
}

const FALHA = 'Ops! Tivemos um problema ao fazer o upload do arquivo.';

type ArquivoFoto = ArquivoAnexo<ArquivoEnviado>;

/** Uploads a picked photo, records it, and closes its sheet once the photos have been loaded again. */
export function useEnvioDeFoto(recarregar: () => Promise<Foto[] | undefined>) {
  const {saveProjetoDeVidaFoto} = useMainApi();
  const {postFotoProjetoDeVida} = useAvaApi();
  const {setMensagem} = useSharedMensagemModalProvider();
  const isOnTop = useOnTop();
  const sheet = useRef<BottomSheetRef>(null);
  const [lugar, setLugar] = useState<LugarDaFoto>();
  const [arquivos, setArquivos] = useState<ArquivoFoto[]>([]);
  const atuais = useRef(arquivos);
  const aoFechar = useRef<() => void>(undefined);

  const updateArquivosState = (novos: ArquivoFoto[], enviar?: () => void) => {
    atuais.current = [...novos];
    setArquivos(atuais.current);
    enviar?.();
  };
  const tellIfAway = useTellIfAway();
  const avisarFalha = () => {
    if (!tellIfAway('ATENÇÃO!', FALHA))
      setMensagem({flExibir: true, flBottomSheet: true, dsTitulo: 'ATENÇÃO!', dsMensagem: FALHA});
  };

  const onAdicionarFotoPress = (escolhido: LugarDaFoto) => {
    // Opened while it closes, it first forgets the place before.
    sheet.current?.open();
    setLugar(escolhido);
  };
  const onBottomSheetClose = () => {
    updateArquivosState([]);
    setLugar(undefined);
    aoFechar.current?.();
    aoFechar.current = undefined;
  };

  /** The uploaded file becomes the photo of its place. */
  const registrar = async (nome: string, {foto, tipo}: LugarDaFoto, isEsperado: () => boolean) => {
    const isCurrent = naSessao();
    const {ok} = await postFotoProjetoDeVida({
      ID_PLANO_DE_ESTUDO_FOTOS: foto?.ID_PLANO_DE_ESTUDO_FOTOS ?? undefined,
      NM_ARQUIVO: nome,
      TP_FOTO: tipo,
    });
    if (!isCurrent()) return;
    const fotos = await recarregar();
    // It may be recorded although the answer got lost.
    const flSalva = ok || fotos?.some(({NM_ARQUIVO}) => NM_ARQUIVO === nome);
    if (isEsperado()) {
      // The message would go away together with the sheet.
      if (!flSalva) aoFechar.current = avisarFalha;
      sheet.current?.close();
    } else if (!flSalva && isCurrent()) avisarFalha();
  };

  const apiUploadArquivo = async (
    fields: FormData,
    config: CallConfig,
    _posicao: number,
    destino: LugarDaFoto | undefined,
    arquivo: ArquivoFoto,
  ) => {
    const isCurrent = naSessao();
    // Not once the student has closed the sheet or dropped the file.
    const isEsperado = () => isCurrent() && isOnTop() && atuais.current.includes(arquivo);
    const {ok, data} = await saveProjetoDeVidaFoto({fields, config});
    if (!destino || !isEsperado()) return;
    if (!ok || !data?.file?.name) {
      updateArquivosState([]);
      avisarFalha();
      return;
    }
    arquivo.uploaded = data.file;
    updateArquivosState(atuais.current);
    await registrar(data.file.name, destino, isEsperado);
  };

  return {
    sheet,
    onAdicionarFotoPress,
    onBottomSheetClose,
    anexo: {arquivos, updateArquivosState, apiUploadArquivo, customProps: lugar},
  };
}
