/*
 * Puts any content component into a bottom sheet and adds what sheets share: size, colours, a
 * close button, scrolling, messages and toasts. The caller opens and closes it through `ref`; the
 * content gets the same control as `rbSheetRef`, and `toastRef` for toasts that appear over the
 * sheet. `BottomSheetModal` renders nothing while closed, so the content is mounted anew at each
 * opening and loses its own state in between.
 */
import {type ComponentType, type Ref, useImperativeHandle, useRef} from 'react';
import {ScrollView, StyleSheet, useWindowDimensions, View} from 'react-native';
import {IconButton} from 'react-native-paper';

import {device} from '@/core/platform/phone/device';
import {useTemaService} from '@/theme/useTemaService';
import {useSharedMensagemModalProvider} from '../messages/useSharedMensagemModalProvider';
import type {ToastHostRef, ToastRef} from '../toasts/toast';
import {ToastHost} from '../toasts/ToastHost';
import {ToastUtil} from '../toasts/ToastUtil';
import {BottomSheetModal, type BottomSheetRef} from './BottomSheetModal';
import {SheetToasts} from './SheetToasts';
import type {SheetAnimation} from './useSheetMotion';

export type {BottomSheetRef};

/**
 * Handed to each content component in addition to its own properties. Both refs can be empty, so
 * read `current` only at the time of use.
 */
export interface BottomSheetContentProps {
  toastRef: ToastRef;
  rbSheetRef: React.RefObject<BottomSheetRef | null>;
}

/** Whoever passes such an object has to set `flBorderRadius`, too, or the sheet gets square corners. */
export interface BottomSheetBehavior {
  /** Called after the sheet has closed, whoever closed it. */
  onClose?: () => void;
  closeOnDragDown?: boolean;
  /**
   * Whether a press outside the sheet closes it.
   */
  flBackdropFechar?: boolean;
  flBorderRadius?: boolean;
  animationType?: SheetAnimation;
  flExibirBotaoFechar?: boolean;
  padding?: number;
  /**
   * Background colour; without it the theme's is used.
   */
  fundo?: string;
}

interface SharedBottomSheetComponentProps<Props extends object> {
  ref?: Ref<BottomSheetRef>;
  /**
   * `NoInfer` makes `componentProps` alone determine `Props`, so that a mismatch is reported
   * instead of widening the type.
   */
  component: ComponentType<NoInfer<Props> & BottomSheetContentProps>;
  componentProps?: Props;
  bottomSheetProps?: BottomSheetBehavior;
  /** A part of the screen's height, from 0 to 1. */
  maxHeight?: number;
  /** For content with tabs, which would otherwise move whenever another one is chosen. */
  hasFixedHeight?: boolean;
  /** False for content that scrolls by itself, such as a long list. */
  canScroll?: boolean;
  /**
   * Runs at each layout of the content area, the first one included.
   */
  onResize?: () => void;
}

/**
 * Worked out once, when the module loads.
 */
const DEFAULT_MAX_HEIGHT = device.facts().isTablet ? 0.85 : 0.9;

export function SharedBottomSheetComponent<Props extends object>({
  ref,
  component: Content,
  componentProps,
  bottomSheetProps = {flBorderRadius: true},
  maxHeight = DEFAULT_MAX_HEIGHT,
  hasFixedHeight = false,
  canScroll = true,
  onResize,
}: SharedBottomSheetComponentProps<Props>) {
  const {colors} = useTemaService();
  const {renderModalMensagemParaBottomSheet} = useSharedMensagemModalProvider();
  const sheet = useRef<BottomSheetRef>(null);
  const toastRef = useRef<ToastHostRef>(null);
  // Forwards to the inner ref, which this component needs itself for the close button and the
  // content.
  useImperativeHandle(ref, () => ({
    open: () => sheet.current?.open(),
    close: () => sheet.current?.close(),
  }));

  const {onClose, closeOnDragDown, flBackdropFechar, animationType, padding, fundo} = bottomSheetProps;
  const radius = bottomSheetProps.flBorderRadius ? 10 : 0;
  // Follows the window when it rotates: 800 high with a share of 0.9 gives 720. This is a limit,
  // and low content makes a lower sheet, unless `hasFixedHeight` sets it as the height too.
  const height = useWindowDimensions().height * maxHeight;
  const container = {
    maxHeight: height,
    height: hasFixedHeight ? height : undefined,
    borderTopLeftRadius: radius,
    borderTopRightRadius: radius,
    backgroundColor: fundo ?? colors.background,
    padding,
  };
  // The refs come after the spread, so `componentProps` can't replace them. The cast is needed
  // because `componentProps` may be missing, in which case the spread adds nothing.
  const content = <Content {...(componentProps as Props)} toastRef={toastRef} rbSheetRef={sheet} />;

  return (
    <BottomSheetModal
      ref={sheet}
      onClose={onClose}
      closeOnDragDown={closeOnDragDown}
      closeOnPressOutside={flBackdropFechar}
      animationType={animationType}
      containerStyle={container}
      overlay={<ToastHost ref={toastRef} renderTypes={ToastUtil.renderTypes} />}>
      {bottomSheetProps.flExibirBotaoFechar && (
        <IconButton
          icon="close"
          iconColor={colors.onSurface}
          accessibilityLabel="Fechar"
          onPress={() => sheet.current?.close()}
          style={styles.close}
        />
      )}
      {canScroll ? (
        <ScrollView keyboardShouldPersistTaps="handled" onLayout={onResize} style={styles.content}>
          {content}
        </ScrollView>
      ) : (
        <View onLayout={onResize} style={styles.content}>
          {content}
        </View>
      )}
      {renderModalMensagemParaBottomSheet}
      <SheetToasts host={toastRef} />
    </BottomSheetModal>
  );
}

/**
 * The content takes only the height it needs and shrinks at the sheet's limit, which is what makes
 * the `ScrollView` scroll.
 */
const styles = StyleSheet.create({
  close: {alignSelf: 'flex-end'},
  content: {flexGrow: 0, flexShrink: 1},
});
