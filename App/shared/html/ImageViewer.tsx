/*
 * Shows one picture over the whole screen, where it can be zoomed. The viewer keeps no state of
 * its own for being open: the back button, a swipe down and the close button each call `onClose`,
 * and the parent then has to remove it.
 */
import {Image, type ImageSourcePropType, StyleSheet, useWindowDimensions, View} from 'react-native';
import {IconButton} from 'react-native-paper';
import {ResumableZoom} from 'react-native-zoom-toolkit';

import {useSafeareaService} from '@/core/device/useSafeareaService';
import {Colors} from '@/theme/Colors';
import {OverlayWindow} from '../sheets/OverlayWindow';

interface Props {
  source: ImageSourcePropType;
  onClose: () => void;
}

/**
 * It is the default export because `lazy` takes the component from there.
 */
export default function ImageViewer({source, onClose}: Props) {
  // The picture gets the window's size and is fitted into it, so it follows a rotation.
  const {width, height} = useWindowDimensions();
  // Keeps the close button clear of a notch: an inset of 44 puts it 52 from the top.
  const {top, right} = useSafeareaService();
  return (
    <OverlayWindow animationType="fade" onBack={onClose}>
      <View style={styles.ground}>
        <ResumableZoom onSwipe={direction => direction === 'down' && onClose()}>
          <Image
            source={source}
            resizeMode="contain"
            accessibilityLabel="Imagem ampliada"
            style={{width, height}}
          />
        </ResumableZoom>
        <IconButton
          icon="close"
          accessibilityLabel="Fechar"
          iconColor={Colors.white}
          containerColor={Colors.blackOpacity50}
          size={24}
          style={[styles.close, {top: 8 + top, right: 8 + right}]}
          onPress={onClose}
        />
      </View>
    </OverlayWindow>
  );
}

const styles = StyleSheet.create({
  // For drawings that consist of black lines on a transparent background.
  ground: {flex: 1, backgroundColor: Colors.white},
  close: {position: 'absolute', width: 48, height: 48, margin: 0},
});
