/*
 * Draws the outline of a form while it loads: four fields, a tall one and a narrower, centred
 * block at the bottom.
 */
import {StyleSheet} from 'react-native';

import {DARK_SHINE} from './darkShine';
import {LoadingArea} from './LoadingArea';
import {LoadingBlock} from './LoadingBlock';

const FIELD = {left: 0, width: '100%', height: 40} as const;
/**
 * `top` is also the React key, so no two blocks may share one.
 */
const BLOCKS = [
  {...FIELD, top: 0},
  {...FIELD, top: 44},
  {...FIELD, top: 88},
  {...FIELD, top: 132},
  {...FIELD, top: 176, height: 200},
  {...FIELD, top: 450, left: '10%', width: '80%'},
] as const;

export function SharedFormularioPlaceholderComponent() {
  return (
    <LoadingArea style={styles.area}>
      {BLOCKS.map(block => (
        <LoadingBlock key={block.top} {...DARK_SHINE} style={[styles.block, block]} />
      ))}
    </LoadingArea>
  );
}

/**
 * The last block ends at 450 + 40 = 490, hence the minimum height.
 */
const styles = StyleSheet.create({
  area: {height: '100%', minHeight: 490},
  block: {position: 'absolute', borderRadius: 5},
});
