/*
 * Embeds a Vimeo video in a web view of fixed height.
 */
import {View} from 'react-native';

import {path, raw} from '@/core/http/path';
import {EnvironmentConfig} from '@/core/settings/EnvironmentConfig';
import {CustomWebView} from '@/shared/web/CustomWebView';
import {moderateScale} from '@/theme/moderateScale';

const player = raw(EnvironmentConfig.urlEmbedVimeo);
/**
 * The query turns off the title, the author's name and the portrait that the Vimeo player would
 * lay over the video.
 */
const montarLink = (idVideo: string) =>
  path`${player}${idVideo}?title=0&byline=0&portrait=0&responsive=1`.text;

interface Props {
  /** The video's number on Vimeo. */
  idVideo: string | null | undefined;
  height?: number;
}

export function VideoDaTrilha({idVideo, height = moderateScale(150)}: Props) {
  // Callers pass their link unchecked, so a missing one has to leave no empty box behind.
  if (!idVideo) return null;
  return (
    <View style={{height}}>
      <CustomWebView source={{uri: montarLink(idVideo)}} />
    </View>
  );
}
