/*
 * Takes a chosen photo through its two requests: the file upload, then the registration of the
 * uploaded name under its place in the course. Opening the sheet sets the place, and closing it
 * clears the files and the place. After each wait the code checks whether the session, the screen
 * and the chosen file are still the same, because that decides if it goes on and where a failure
 * is told.
 */
import {useRef, useState} from 'react';

import {avaApi} from '@/api/ava/AvaApi';
import type {ArquivoEnviado} from '@/api/main/anexosTypes';
import {mainApi} from '@/api/main/MainApi';
import {useOnTop} from '@/core/hooks/useOnTop';
import {useTellIfAway} from '@/core/hooks/useTellIfAway';
import type {CallConfig} from '@/core/http/types';
import {captureSession} from '@/core/session/captureSession';
import type {ArquivoAnexo} from '@/shared/attachments/ArquivoAnexo';
import {useSharedMensagemModalProvider} from '@/shared/messages/useSharedMensagemModalProvider';
import type {BottomSheetRef} from '@/shared/sheets/SharedBottomSheetComponent';
import type {Foto} from './buscarFotos';

export interface LugarDaFoto {
  /** The one that the new photo replaces. */
  foto?: Foto;
  /** "1" is the start of the course, "2" its end. */
  tipo: string;
}

const FALHA = 'Ops! Tivemos um problema ao fazer o upload do arquivo.';

type ArquivoFoto = ArquivoAnexo<ArquivoEnviado>;

export function useEnvioDeFoto(recarregar: () => Promise<Foto[] | undefined>) {
  const {saveProjetoDeVidaFoto} = mainApi();
  const {postFotoProjetoDeVida} = avaApi();
  const {setMensagem} = useSharedMensagemModalProvider();
  const isOnTop = useOnTop();
  const sheet = useRef<BottomSheetRef>(null);
  const [lugar, setLugar] = useState<LugarDaFoto>();
  const [arquivos, setArquivos] = useState<ArquivoFoto[]>([]);
  // Mirrors `arquivos`, so that an upload started in an earlier render can still see the present
  // list.
  const atuais = useRef(arquivos);
  // Runs once at the next closing of the sheet.
  const aoFechar = useRef<() => void>(undefined);

  const updateArquivosState = (novos: ArquivoFoto[], enviar?: () => void) => {
    // The copy makes React render even when only a file inside the list was changed. The ref is
    // set before `enviar` runs, so an upload started there already finds its file in it.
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
    // Before the choice is stored: if the sheet is still closing, `open` first runs `onBottomSheetClose`.
    sheet.current?.open();
    setLugar(escolhido);
  };
  const onBottomSheetClose = () => {
    updateArquivosState([]);
    setLugar(undefined);
    aoFechar.current?.();
    aoFechar.current = undefined;
  };

  const registrar = async (nome: string, {foto, tipo}: LugarDaFoto, isEsperado: () => boolean) => {
    const isCurrent = captureSession();
    // With the id of an existing photo the new one replaces it; without one the field is
    // undefined.
    const {ok} = await postFotoProjetoDeVida({
      ID_PLANO_DE_ESTUDO_FOTOS: foto?.ID_PLANO_DE_ESTUDO_FOTOS ?? undefined,
      NM_ARQUIVO: nome,
      TP_FOTO: tipo,
    });
    if (!isCurrent()) return;
    const fotos = await recarregar();
    // The server may have saved the photo although its answer got lost.
    const flSalva = ok || fotos?.some(({NM_ARQUIVO}) => NM_ARQUIVO === nome);
    // False if the student has closed the sheet or left the screen meanwhile. Then nothing is left
    // to close, and a failure is told at once.
    if (isEsperado()) {
      // Only once the sheet has closed, because the message would disappear with it.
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
    const isCurrent = captureSession();
    // Closing the sheet empties the list, so the file is no longer found. The test is by identity:
    // the file must be changed in place, never swapped for a copy.
    const isEsperado = () => isCurrent() && isOnTop() && atuais.current.includes(arquivo);
    const {ok, data} = await saveProjetoDeVidaFoto({fields, config});
    // A photo whose sheet was closed during the upload is not registered.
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
