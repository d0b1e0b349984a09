/*
 * Gives the logged-in user's avatar its photo, its loading and error flags, and the handlers that
 * replace the photo from camera or gallery. Each pick goes through `upload` to `send`, which
 * closes the options sheet whether it works or not. After a success the module's `newPhotos` value
 * changes, and each mounted user of this hook fetches the photo again. A photo recovered after the
 * app was ended takes the same path.
 */
import {useEffect, useEffectEvent, useRef} from 'react';

import {createValue} from '@/core/basics/createValue';
import {answerOr} from '@/core/basics/quietly';
import {checkCameraPermission, NO_CAMERA_PERMISSION} from '@/core/device/permissionUtil';
import {useLoad} from '@/core/hooks/useLoad';
import {useSendAndTell} from '@/core/hooks/useSendAndTell';
import {type CroppedPhoto, croppedPhoto} from '@/core/platform/files/croppedPhoto';
import {useUserUtil} from '@/core/profile/useUserUtil';
import {useGlobalContextService} from '@/core/session/GlobalContextProvider';
import {useSharedMensagemModalProvider} from '../messages/useSharedMensagemModalProvider';
import type {BottomSheetRef} from '../sheets/BottomSheetModal';
import {useSharedAvatarUsuarioLogadoService} from './useSharedAvatarUsuarioLogadoService';

// Until then the server still returns the old photo.
const NEW_PHOTO_DELAY_MS = 2000;
const FAILURE = 'Não foi possível atualizar a foto. Por favor, tente novamente.';

/**
 * Lives outside the hook, so that an upload made in one avatar also refreshes the others on
 * screen. Listeners react to the change and don't read the count.
 */
const newPhotos = createValue({count: 0});

export function useSharedAvatarUsuarioLogadoComponentState() {
  const {userDetail} = useGlobalContextService();
  const {siglasNomeUsuario} = useUserUtil();
  const {notify} = useSharedMensagemModalProvider();
  const {buscarFoto, uploadFoto} = useSharedAvatarUsuarioLogadoService();
  const bottomSheetFotoPerfilRef = useRef<BottomSheetRef>(null);

  const cdUsuario = userDetail?.cdUsuario;
  // Without a `cdUsuario` nothing is requested, and the load ends as a failure.
  const {data, flFetching, hasFailed, fetch} = useLoad(
    async () => (cdUsuario ? buscarFoto(cdUsuario) : {ok: false}),
    {key: cdUsuario},
  );

  // For another user `useLoad` fetches the photo by itself, because `key` has changed.
  const previous = useRef(userDetail);
  // On the first run both sides are the same object, so nothing is fetched twice. A new
  // `userDetail` object with the same `cdUsuario` does fetch, since the photo may differ.
  useEffect(() => {
    const isSameUser = previous.current?.cdUsuario === userDetail?.cdUsuario;
    if (isSameUser && previous.current !== userDetail) void fetch();
    previous.current = userDetail;
  }, [userDetail, fetch]);
  useEffect(() => newPhotos.listen(() => void fetch()), [fetch]);

  const closeOptions = () => bottomSheetFotoPerfilRef.current?.close();
  const {send, flEnviando} = useSendAndTell({
    // Null means that the phone has failed to bring a photo.
    send: async (photo: CroppedPhoto | null) => ({
      ok: await answerOr(false, () => (photo ? uploadFoto(photo) : false)),
    }),
    ifSent() {
      closeOptions();
      // The timer isn't tied to this component: it changes the module's value, so other avatars
      // still refresh if this one has gone by then.
      setTimeout(() => newPhotos.change(({count}) => ({count: count + 1})), NEW_PHOTO_DELAY_MS);
      // No list contains the photo, so none has to load again at once.
      return {isShown: true};
    },
    ifFailed() {
      closeOptions();
      return {message: ['ATENÇÃO!', FAILURE], show: notify};
    },
  });

  // `undefined` means that no photo was chosen, and ends here without a message. `null` stands for
  // an error in `choose` and must go on to `send`, which turns it into the failure message.
  const upload = async (choose: () => Promise<CroppedPhoto | undefined>) => {
    const photo = await answerOr(null, choose);
    if (photo !== undefined) await send(photo);
  };

  // The phone may have ended the app while the student took the photo.
  const uploadRecovered = useEffectEvent((owner: string) => upload(() => croppedPhoto.recover(owner)));
  // The owner text must stay equal to the one given to `fromCamera` below, since the photo is
  // asked for by it. `uploadRecovered` is an effect event, so a new render alone doesn't start
  // another recovery.
  useEffect(() => {
    if (cdUsuario) void uploadRecovered(`perfil ${cdUsuario}`);
  }, [cdUsuario]);

  return {
    dadosFoto: typeof data === 'string' && data ? data : undefined,
    flBuscandoFotoPerfil: flFetching,
    flErroFotoPerfil: hasFailed,
    siglaNmUsuario: siglasNomeUsuario(userDetail?.nmUsuario ?? ''),
    userDetail,
    bottomSheetFotoPerfilRef,
    flEnviando,
    onAbrirCamera: async () => {
      if (await checkCameraPermission()) await upload(() => croppedPhoto.fromCamera(`perfil ${cdUsuario}`));
      else notify('ATENÇÃO!', NO_CAMERA_PERMISSION);
    },
    onEscolherFoto: () => upload(croppedPhoto.fromGallery),
  };
}
