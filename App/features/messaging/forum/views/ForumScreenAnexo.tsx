/*
 * Lists the topic's own attachments under a heading, or draws nothing when there are none.
 */
import {memo} from 'react';
import {View} from 'react-native';

import type {AnexoForum, Topico} from '@/api/main/forumTypes';
import {isRecord, recordsOf} from '@/core/basics/recordsOf';
import {SharedTextoH6Component} from '@/shared/texts/SharedTextoH6Component';
import {LinhaAnexo} from './LinhaAnexo';

export const ForumScreenAnexo = memo(function ForumScreenAnexo({
  topicoAnexo,
}: {
  topicoAnexo: Topico['topicoAnexoList'];
}) {
  // `LinhaAnexo` reads the file name from `idCentralArquivo` directly, so an entry without that
  // record is dropped first.
  const anexos = recordsOf<AnexoForum>(topicoAnexo).filter(({idCentralArquivo}) =>
    isRecord(idCentralArquivo),
  );
  if (!anexos.length) return null;
  return (
    <View>
      <SharedTextoH6Component accessibilityRole="header">ANEXOS</SharedTextoH6Component>
      {anexos.map(anexo => (
        <LinhaAnexo key={anexo.id} anexo={anexo} flDoTopico />
      ))}
    </View>
  );
});
