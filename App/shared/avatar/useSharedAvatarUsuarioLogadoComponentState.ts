import {useEffect, useEffectEvent, useRef} from 'react';

import {checkCameraPermission, SEM_PERMISSAO_CAMERA} from '../../core/device/permissionUtil';
import {createValue} from '../../core/hooks/createValue';
import {useHoldScreen} from '../../core/hooks/useHoldScreen';
import {useLoad} from '../../core/hooks/useLoad';
import {useSend} from '../../core/hooks/useSend';
import {type CroppedPhoto, croppedPhoto} from '../../core/platform/files/croppedPhoto';
import {formFile} from '../../core/platform/files/formFile';
import {useUserUtil} from '../../core/profile/useUserUtil';
import {useGlobalContextService} from '../../core/session/GlobalContextProvider';
import {useSharedMensagemModalProvider} from '../messages/useSharedMensagemModalProvider';
import type {BottomSheetRef} from '../sheets/BottomSheetModal';
import {useSharedAvatarUsuarioLogadoService} from './useSharedAvatarUsuarioLogadoService';

// The back end needs a moment before it hands out the new picture.
const ESPERA_NOVA_FOTO_MS = 2000;

/** Rises with each new photo: the app bar shows it, too, on the screens that lie below. */
const novasFotos = createValue({quantas: 0});

export function useSharedAvatarUsuarioLogadoComponentState() {
  const {userDetail} = useGlobalContextService();
  const {siglasNomeUsuario} = useUserUtil();
  const {avisar} = useSharedMensagemModalProvider();
  const {buscarFoto, uploadFoto} = useSharedAvatarUsuarioLogadoService();
  const bottomSheetFotoPerfilRef = useRef<BottomSheetRef>(null);

  const cdUsuario = userDetail?.cdUsuario;
  const {data, flFetching, flFalhou, fetch} = useLoad(
    async () => (cdUsuario ? buscarFoto(cdUsuario) : {ok: false}),
    {key: cdUsuario},
  );

  // Another user is another load; a new record of the same one is fetched again.
  const anterior = useRef(userDetail);
  useEffect(() => {
    const flMesmoUsuario = anterior.current?.cdUsuario === userDetail?.cdUsuario;
    if (flMesmoUsuario && anterior.current !== userDetail) fetch();
    anterior.current = userDetail;
  }, [userDetail, fetch]);
  useEffect(() => novasFotos.listen(() => void fetch()), [fetch]);

  const {send, flEnviando} = useSend(async ({uri, mimeType}: CroppedPhoto) => {
    const fields = new FormData();
    fields.append('file', await formFile({uri, name: 'foto-perfil.jpg', type: mimeType}));
    return uploadFoto(fields);
  });
  const tellIfAway = useHoldScreen(flEnviando);

  const contar = (dsMensagem: string) => {
    if (!tellIfAway('ATENÇÃO!', dsMensagem)) avisar('ATENÇÃO!', dsMensagem);
  };

  const falhar = () => {
    bottomSheetFotoPerfilRef.current?.close();
    contar('Não foi possível atualizar a foto. Por favor, tente novamente.');
  };

  const enviar = async (foto?: CroppedPhoto) => {
    if (!foto) return;
    const flEnviada = await send(foto);
    if (flEnviada === false) return falhar();
    bottomSheetFotoPerfilRef.current?.close();
    if (flEnviada)
      setTimeout(() => novasFotos.change(({quantas}) => ({quantas: quantas + 1})), ESPERA_NOVA_FOTO_MS);
  };

  // The phone may have ended the app behind the camera.
  const enviarPerdida = useEffectEvent((dono: string) =>
    croppedPhoto.recover(dono).then(enviar).catch(falhar),
  );
  useEffect(() => {
    if (cdUsuario) void enviarPerdida(`perfil ${cdUsuario}`);
  }, [cdUsuario]);

  const onEscolherFoto = () => croppedPhoto.fromGallery().then(enviar).catch(falhar);

  const onAbrirCamera = () =>
    croppedPhoto
      .fromCamera(`perfil ${cdUsuario}`)
      .then(enviar)
      .catch(async () => {
        if (await checkCameraPermission()) falhar();
        else contar(SEM_PERMISSAO_CAMERA);
      });

  return {
    dadosFoto: typeof data === 'string' && data ? data : undefined,
    flBuscandoFotoPerfil: flFetching,
    flErroFotoPerfil: flFalhou,
    siglaNmUsuario: siglasNomeUsuario(userDetail?.nmUsuario ?? ''),
    userDetail,
    bottomSheetFotoPerfilRef,
    flEnviando,
    onAbrirCamera,
    onEscolherFoto,
  };
}
