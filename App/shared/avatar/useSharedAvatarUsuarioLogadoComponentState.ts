import {useEffect, useEffectEvent, useRef} from 'react';

import {createValue} from '@/core/basics/createValue';
import {checkCameraPermission, NO_CAMERA_PERMISSION} from '@/core/device/permissionUtil';
import {useHoldScreen} from '@/core/hooks/useHoldScreen';
import {useLoad} from '@/core/hooks/useLoad';
import {useSend} from '@/core/hooks/useSend';
import {type CroppedPhoto, croppedPhoto} from '@/core/platform/files/croppedPhoto';
import {formFile} from '@/core/platform/files/formFile';
import {useUserUtil} from '@/core/profile/useUserUtil';
import {useGlobalContextService} from '@/core/session/GlobalContextProvider';
import {useSharedMensagemModalProvider} from '../messages/useSharedMensagemModalProvider';
import type {BottomSheetRef} from '../sheets/BottomSheetModal';
import {useSharedAvatarUsuarioLogadoService} from './useSharedAvatarUsuarioLogadoService';

// How long the app waits after an upload before it fetches the photo again. Until then the server still returns the
// old photo.
const NEW_PHOTO_DELAY_MS = 2000;

/**
 * Counts the uploaded photos. Each change makes all mounted avatars fetch the photo again, also those on screens that
 * the visible screen covers.
 */
const newPhotos = createValue({count: 0});

export function useSharedAvatarUsuarioLogadoComponentState() {
  const {userDetail} = useGlobalContextService();
  const {siglasNomeUsuario} = useUserUtil();
  const {notify} = useSharedMensagemModalProvider();
  const {buscarFoto, uploadFoto} = useSharedAvatarUsuarioLogadoService();
  const bottomSheetFotoPerfilRef = useRef<BottomSheetRef>(null);

  const cdUsuario = userDetail?.cdUsuario;
  const {data, flFetching, hasFailed, fetch} = useLoad(
    async () => (cdUsuario ? buscarFoto(cdUsuario) : {ok: false}),
    {key: cdUsuario},
  );

  // Fetches the photo again when the data of the same user have been loaded anew. If another user has signed in,
  // `useLoad` fetches the photo by itself, because `key` has changed.
  const previous = useRef(userDetail);
  useEffect(() => {
    const isSameUser = previous.current?.cdUsuario === userDetail?.cdUsuario;
    if (isSameUser && previous.current !== userDetail) fetch();
    previous.current = userDetail;
  }, [userDetail, fetch]);
  useEffect(() => newPhotos.listen(() => void fetch()), [fetch]);

  const {send, flEnviando} = useSend(async ({uri, mimeType}: CroppedPhoto) => {
    const fields = new FormData();
    fields.append('file', await formFile({uri, name: 'foto-perfil.jpg', type: mimeType}));
    return uploadFoto(fields);
  });
  const tellIfAway = useHoldScreen(flEnviando);

  const tell = (dsMensagem: string) => {
    if (!tellIfAway('ATENÇÃO!', dsMensagem)) notify('ATENÇÃO!', dsMensagem);
  };

  const fail = () => {
    bottomSheetFotoPerfilRef.current?.close();
    tell('Não foi possível atualizar a foto. Por favor, tente novamente.');
  };

  const upload = async (photo?: CroppedPhoto) => {
    if (!photo) return;
    const isUploaded = await send(photo);
    if (isUploaded === false) return fail();
    bottomSheetFotoPerfilRef.current?.close();
    if (isUploaded) setTimeout(() => newPhotos.change(({count}) => ({count: count + 1})), NEW_PHOTO_DELAY_MS);
  };

  // The phone may have closed the app while the student took a photo. The photo is then uploaded here, after the
  // app's next start.
  const uploadRecovered = useEffectEvent((owner: string) =>
    croppedPhoto.recover(owner).then(upload).catch(fail),
  );
  useEffect(() => {
    if (cdUsuario) void uploadRecovered(`perfil ${cdUsuario}`);
  }, [cdUsuario]);

  const onEscolherFoto = () => croppedPhoto.fromGallery().then(upload).catch(fail);

  const onAbrirCamera = () =>
    croppedPhoto
      .fromCamera(`perfil ${cdUsuario}`)
      .then(upload)
      .catch(async () => {
        if (await checkCameraPermission()) fail();
        else tell(NO_CAMERA_PERMISSION);
      });

  return {
    dadosFoto: typeof data === 'string' && data ? data : undefined,
    flBuscandoFotoPerfil: flFetching,
    flErroFotoPerfil: hasFailed,
    siglaNmUsuario: siglasNomeUsuario(userDetail?.nmUsuario ?? ''),
    userDetail,
    bottomSheetFotoPerfilRef,
    flEnviando,
    onAbrirCamera,
    onEscolherFoto,
  };
}
