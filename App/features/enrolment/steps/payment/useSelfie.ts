/*
 * Keeps the selfie of the applicant from the camera until it is sent. A photo arrives either from
 * a fresh shot or from one recovered when the step opens, and both end in the same state. Sending
 * goes through `useEnvioDaEtapa`, with a form assembled from the photo and the ids of the
 * enrolment.
 */
import {useEffect, useState} from 'react';

import {answerOr} from '@/core/basics/quietly';
import {NO_CAMERA_PERMISSION, requestSinglePermission} from '@/core/device/permissionUtil';
import {useSend} from '@/core/hooks/useSend';
import {formFile} from '@/core/platform/files/formFile';
import {type FrontPhoto, frontPhoto} from '@/core/platform/files/frontPhoto';
import {Permissions} from '@/core/platform/phone/permissionTypes';
import {EnvironmentConfig} from '@/core/settings/EnvironmentConfig';
import {useSharedMensagemModalProvider} from '@/shared/messages/useSharedMensagemModalProvider';
import type {PropsDaEtapa} from '../../timeline/EtapaTimelineCaptacao';
import {useEnvioDaEtapa} from '../uploads/useEnvioDaEtapa';

/** During a campaign, a photo with an identity document takes the place of the first fee. */
export function useSelfie(props: PropsDaEtapa) {
  const {cdCandidato, cdConcurso} = props.inscricao;
  const [selfie, setSelfie] = useState<FrontPhoto>();
  const {notify} = useSharedMensagemModalProvider();
  const {flEnviando, perguntarEEnviar} = useEnvioDaEtapa('selfie', props);
  // Passed to both `take` and `recover`, so the two must use the same key. Containing the
  // candidate's number, it also keeps the photo of one applicant from turning up for another.
  const dono = `selfie ${cdCandidato}`;

  // The phone may have ended the app while the camera was open.
  useEffect(
    () => void answerOr(undefined, () => frontPhoto.recover(dono)).then(foto => foto && setSelfie(foto)),
    [dono],
  );

  const {send: tirarSelfie} = useSend(async () => {
    // Anything but "granted" ends here with a message, before the camera is opened.
    if ((await requestSinglePermission(Permissions.camera)) !== 'granted')
      return notify('ATENÇÃO!', NO_CAMERA_PERMISSION);
    try {
      // When no photo comes back, the state is left alone, so an earlier selfie stays.
      const foto = await frontPhoto.take(dono);
      if (foto) setSelfie(foto);
    } catch {
      // Up to Android 9 the camera fails if the app has no permission for files.
      notify(
        'ATENÇÃO!',
        'Não foi possível tirar a foto. Verifique as permissões do Norvel e tente novamente.',
      );
    }
  });

  // Text fields need strings: without the fallback, a missing `cdConcurso` would be sent as the
  // word "undefined". The file is named after the candidate, as in "selfie_candidato_1" for
  // candidate 1.
  const montarFormulario = async ({uri, mimeType}: FrontPhoto) => {
    const form = new FormData();
    form.append('Token', EnvironmentConfig.tokenUploadTroteDoBem);
    form.append('candidato', String(cdCandidato));
    form.append('concurso', String(cdConcurso ?? ''));
    form.append('descricao', 'campanha trote do bem');
    const name = `selfie_candidato_${cdCandidato}`;
    form.append('fileUpload[]', await formFile({uri, name, type: mimeType}));
    return form;
  };

  return {
    selfie,
    onDescartarSelfie: () => setSelfie(undefined),
    onTirarSelfiePress: () => void tirarSelfie(),
    flEnviandoSelfie: flEnviando,
    // Ignored without a photo. The form is built from the photo held when the button was rendered.
    onEnviarPress: () =>
      selfie && perguntarEEnviar('Deseja enviar a selfie?', () => montarFormulario(selfie)),
  };
}

export type EstadoDaSelfie = ReturnType<typeof useSelfie>;
