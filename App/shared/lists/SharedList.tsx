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
  /**
   * The list and the state of its load. Pulling the list down loads it again. If it loads page by page, the next page
   * is loaded when the student scrolls to the end.
   */
  load: LoadState<readonly T[]>;
  /** The rows that are shown, if the screen filters the list. By default all of them. */
  rows?: readonly T[];
  renderRow: (item: T, index: number) => ReactElement | null;
  /** Returns a key that identifies a row. If it is missing, a row is identified by its position. */
  keyOf?: (item: T, index: number) => string;
  header?: ReactElement;
  footer?: ReactElement;
}

/**
 * A long list that fills a screen and renders only the rows in view. It scrolls by itself, so it must not stand
 * within another scrolling component. It also shows the state of its load:
 *
 * 1. During the first load the list shows `placeholder`.
 * 2. If a load fails, it shows a message with a button that loads again. Rows that are already there stay below the
 *    message.
 * 3. If there are no rows, it shows `empty`.
 */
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
  const paddingBottom = Metrics.doubleBaseMargin + useMenuSpace();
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
      // If the next page couldn't be loaded, only the button below the list loads it again. Otherwise the list would
      // repeat the request for as long as its end is in view.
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
