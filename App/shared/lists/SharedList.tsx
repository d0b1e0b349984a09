/*
 * Draws a long list whose header, empty area, footer and pull-down gesture all follow one
 * `LoadState`. Without rows, `LoadedContent` shows the placeholder, the failure or the empty text.
 * With rows, a failure moves to the header and the state of the next page stands in the footer.
 * Pulling down calls `fetch`, and reaching the end calls `fetchMore`.
 */
import {FlashList} from '@shopify/flash-list';
import type {ComponentProps, ReactElement} from 'react';
import {StyleSheet, View} from 'react-native';

import {Metrics} from '@/theme/Metrics';
import {type ContentLook, EmptyContent, LoadedContent} from '../screens/LoadedContent';
import {LoadFailure} from '../screens/LoadFailure';
import {hasContent, type LoadState} from '../screens/LoadState';
import {useMenuSpace} from '../screens/menuSpace';
import {readableWidth} from '../screens/readableWidth';
import {ListCell} from './ListCell';
import {NextPage} from './NextPage';
import {SharedListagemPlaceHolderComponent} from './SharedListagemPlaceHolderComponent';
import {SharedRefreshControl} from './SharedRefreshControl';

type FlashListProps<T> = ComponentProps<typeof FlashList<T>>;

interface Props<T>
  extends ContentLook, Pick<FlashListProps<T>, 'onScroll' | 'onScrollBeginDrag' | 'onEndReachedThreshold'> {
  load: LoadState<readonly T[]>;
  /**
   * A filtered view of `load.data`, which is drawn whole if this is left out.
   */
  rows?: readonly T[];
  renderRow: (item: T, index: number) => ReactElement | null;
  /**
   * Without it the index is the key, so rows get other keys when one is inserted before them.
   */
  keyOf?: (item: T, index: number) => string;
  header?: ReactElement;
  footer?: ReactElement;
}

/** Scrolls by itself, so it must not stand within another scrolling component. */
export function SharedList<T>({
  load,
  rows = load.data ?? [],
  renderRow,
  keyOf,
  header,
  footer,
  onScroll,
  onScrollBeginDrag,
  onEndReachedThreshold,
  placeholder = <SharedListagemPlaceHolderComponent qtItens={9} />,
  empty,
  ...texts
}: Props<T>) {
  // Overrides the bottom side of the padding in `styles.list`.
  const paddingBottom = Metrics.doubleBaseMargin + useMenuSpace();
  // The header reports a failure only above rows, because otherwise the empty area does so
  // already. If data has come but `rows` is empty, as with a filter that matches nothing,
  // `EmptyContent` is drawn. The refresh spinner needs content too, so the first load shows only
  // the placeholder.
  return (
    <FlashList
      CellRendererComponent={ListCell}
      data={rows}
      renderItem={({item, index}) => <View style={readableWidth}>{renderRow(item, index)}</View>}
      keyExtractor={keyOf ?? ((_, index) => String(index))}
      ListHeaderComponent={
        <View style={readableWidth}>
          {header}
          {rows.length > 0 && <LoadFailure load={load} {...texts} />}
        </View>
      }
      ListEmptyComponent={
        <View style={readableWidth}>
          <LoadedContent load={load} placeholder={placeholder} empty={empty} {...texts}>
            {() => <EmptyContent empty={empty} />}
          </LoadedContent>
        </View>
      }
      ListFooterComponent={
        <View style={readableWidth}>
          <NextPage load={load} {...texts} />
          {footer}
        </View>
      }
      refreshControl={
        <SharedRefreshControl
          refreshing={load.flFetching && hasContent(load.data)}
          onRefresh={() => void load.fetch()}
        />
      }
      // After a failure the list would repeat the request for as long as its end is in view.
      onEndReached={() => {
        if (!load.hasFetchMoreFailed) void load.fetchMore?.();
      }}
      onEndReachedThreshold={onEndReachedThreshold}
      onScroll={onScroll}
      onScrollBeginDrag={onScrollBeginDrag}
      contentContainerStyle={[styles.list, {paddingBottom}]}
      keyboardShouldPersistTaps="handled"
    />
  );
}

const styles = StyleSheet.create({list: {padding: Metrics.doubleBaseMargin}});
